namespace Game;

/// <summary>Costumes for the selected hero, first those that he doesn't have. He puts them on in the costumes' window.</summary>
public sealed class TabSkinController : ContentTabShop
{
    public CostumeShelf skinsItem = null!;

    protected override void Init() => this.When(EventID.BuySkinSuccess, LoadData);

    protected override void OnShown() => LoadData();

    void LoadData()
    {
        var all = ObjectDataManager.Instance.GetListSkinData(Hub.selectedHeroId);
        skinsItem.Show([.. all.Where(skin => skin.IsForSale || skin.IsOwned).Order()]);
    }
}
