namespace Game;

/// <summary>Costumes for the hero who is played: first those that he doesn't have. The costume window puts them on.</summary>
public sealed class TabSkinController : ContentTabShop
{
    public CostumeShelf skinsItem = null!;

    protected override void Init() => this.When(EventID.BuySkinSuccess, LoadData);

    protected override void OnShown() => LoadData();

    void LoadData()
    {
        var all = ObjectDataManager.Instance.GetListSkinData(GameManager.Instance.selectedHeroId);
        skinsItem.Show([.. all.Where(skin => skin.IsForSale || skin.IsOwned).Order()]);
    }
}
