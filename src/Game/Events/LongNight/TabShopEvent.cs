namespace Game;

/// <summary>The winter stall: what the coins buy.</summary>
public sealed class TabShopEvent : BaseTabContent
{
    /// <summary>Holds all goods, in the order of the table.</summary>
    public Grid grid = null!;

    readonly List<ItemUIShopEvent> rows = [];

    static List<EventShopData> Goods => DynamicDataLoader.Instance.EventData.shopNoelEventData;

    public override void Init()
    {
        var row = Assets.Get<ItemUIShopEvent>("UI/Items/EventGoods")!;
        foreach (var _ in Goods) rows.Add(SceneObject.Make(row, grid.Object));
        foreach (var goods in rows) goods.SoldOut = LeadKeys;
    }

    /// <summary>Filled anew each time, as some goods depend on the selected hero and on what the player has.</summary>
    protected override void OnShown()
    {
        foreach (var (place, row) in rows.Index()) row.Init(place, Goods[place]);
        LeadKeys();
    }

    void LeadKeys()
    {
        if (rows.Find(static row => row.buyButton.Object.On) is { } first) Focus.GoTo(first.buyButton);
    }
}
