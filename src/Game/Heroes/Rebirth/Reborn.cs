namespace Game;

/// <summary>Celebrates the new hero: his title, his way from the highest level back to the first, and the road before him.</summary>
public sealed class Reborn : BasePopup
{
    public SkinPlayer hero = null!;
    public Label title = null!, levelBefore = null!, levelAfter = null!;

    /// <summary>His face, where the road begins.</summary>
    public Picture face = null!;

    public void Show(int levelBefore)
    {
        var slot = Hub.currentDataPlayer!;
        title.Text = Localize.Text(ObjectDataManager.Instance.rebirthData.GetRebirthLeveData(slot.rebirthLevel).title);
        this.levelBefore.Text = $"{levelBefore}";
        levelAfter.Text = $"{slot.Level + 1}";
        face.Sprite = UtilityGame.GetSpriteHeroName(Hub.selectedHeroId);
        Open();
        hero.Dress();
    }
}
