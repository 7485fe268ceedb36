namespace Game;

/// <summary>All costumes of the hero who is played. The costume window puts them on.</summary>
public sealed class TabSkinController : ContentTabShop
{
    public CostumeShelf skinsItem = null!;

    protected override void Init() => this.RegisterListener(EventID.BuySkinSuccess, (_, _) => LoadData());

    protected override void OnShown() => LoadData();

    void LoadData() => skinsItem.ShowAllOf(GameManager.Instance.selectedHeroId);
}
