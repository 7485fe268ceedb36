namespace Game;

/// <summary>The best prizes of the Long Night: whom and what one can own only once, and the rarest of the chest.</summary>
public sealed class TabIntroduce : BaseTabContent
{
    public List<UiItemIntroduce> listAllItem = [];

    static IEnumerable<Item> SoldOnce =>
        DynamicDataLoader.Instance.EventData.shopNoelEventData.Select(static (row, place) => new WinterGoods(place, row))
            .Where(static goods => goods.IsSingle).Select(static goods => goods.Row.reward);

    static IEnumerable<Item> RarestOfChest =>
        ObjectDataManager.Instance.accessoriesData.CratesDataDict[LongNight.Key].rateSingle
            .Where(static drop => drop.itemRange.type == TypeResources.Recipes).OrderBy(static drop => drop.rate)
            .Select(static drop => new Item(drop.itemRange.type, drop.itemRange.id, 1));

    public override void Init()
    {
        Show(SoldOnce, listAllItem.Where(static card => card.description == null));
        Show(RarestOfChest, listAllItem.Where(static card => card.description != null));
    }

    static void Show(IEnumerable<Item> prizes, IEnumerable<UiItemIntroduce> cards)
    {
        using var prize = prizes.GetEnumerator();
        foreach (var card in cards)
        {
            card.Object.On = prize.MoveNext();
            if (!card.Object.On) continue;
            card.data = prize.Current;
            card.Init();
        }
    }
}

/// <summary>One of these prizes. A press leads to the page where it is to be had.</summary>
public sealed class UiItemIntroduce : Component
{
    public Item data = new();
    public ItemviewEndGameBase view = null!;

    /// <summary>Heroes and costumes have none.</summary>
    public Label? description;

    /// <summary>Prizes that the stall doesn't sell are won: costumes and companions at the wheel, all else in the chest.</summary>
    UiTabNoel Place =>
        DynamicDataLoader.Instance.EventData.shopNoelEventData.Exists(row => (row.reward.type, row.reward.id) == (data.type, data.id)) ? UiTabNoel.Shop
        : data.type is TypeResources.Skin or TypeResources.PetSupport ? UiTabNoel.Spin
        : UiTabNoel.Chest;

    public void Init()
    {
        view.SetItem(data, isXValue: false, level: 0);
        description?.Text = Localize.Text(AccessoriesHelper.GetItemData(data.type, data.id)?.localize ?? "");
    }

    public void Info() => Menu.controlNoel!.controlUiTab.Focus(Place);
}
