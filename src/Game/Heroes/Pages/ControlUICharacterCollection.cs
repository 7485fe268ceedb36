namespace Game;

/// <summary>All kinds of heroes, one a page: a moving figure, and what he can do.</summary>
public sealed class ControlUICharacterCollection : Component
{
    /// <summary>Shown with gear of this level.</summary>
    const int GearLevel = 20;

    /// <summary>In the order in which new heroes are offered; else by their ids.</summary>
    public bool isSorted;

    public SkinPlayer skin = null!;
    public Button backCharacter = null!, nextCharacter = null!;
    public Label nameCharacter = null!;
    public PointSelectItemPackage pointSelect = null!;
    public ControlUISkillCharacter controlUISkillCharacter = null!;

    public int index;

    static Hero[] Heroes => ObjectDataManager.Instance.heroCollection.ListHero;

    int heroIndex => isSorted ? UtilityGame.GetIndexCreateHero(index) : UtilityGame.GetHeroId(index);

    protected override void OnShown()
    {
        index = 0;
        pointSelect.Init(Heroes.Length, index);
        SelectCharacter();
    }

    public void SelectCharacter()
    {
        nameCharacter.Text = Heroes[heroIndex].Name;
        skin.Become(heroIndex);
        skin.UpdateInfoSkin(GearLevel, GearLevel, false, 0);
        controlUISkillCharacter.Init(heroIndex);
        pointSelect.Select(index);
        backCharacter.Object.On = index > 0;
        nextCharacter.Object.On = index < Heroes.Length - 1;
    }

    public void OnClickBack() => Go(index - 1);
    public void OnClickNext() => Go(index + 1);

    public void Go(int page)
    {
        index = Math.Clamp(page, 0, Heroes.Length - 1);
        SelectCharacter();
    }
}
