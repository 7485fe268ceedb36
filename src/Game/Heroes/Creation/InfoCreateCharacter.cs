namespace Game;

/// <summary>Name and story of a kind of hero.</summary>
public sealed class InfoCreateCharacter : Component
{
    public Label nameCharacter = null!, descriptCharacter = null!;

    public void LoadInfoHero(Hero hero) =>
        (nameCharacter.Text, descriptCharacter.Text) = (hero.Name, Localize.Text(hero.Description));

    public void Reload(int heroId) => LoadInfoHero(ObjectDataManager.Instance.GetHero(heroId));

    /// <summary>For heroes who can be had: on trial they are farther than they begin.</summary>
    public void ReloadNew(int heroId)
    {
        Reload(heroId);
        nameCharacter.Text += $"  {NumberText.Level(0)}";
    }
}
