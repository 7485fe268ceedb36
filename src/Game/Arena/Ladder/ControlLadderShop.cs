namespace Game;

/// <summary>The ladder's own shop.</summary>
public sealed class ControlLadderShop : Component
{
    public ControlUILadder ladder = null!;

    /// <summary>In the order of the table.</summary>
    public List<LadderShopItem> goods = [];

    protected override void OnShown()
    {
        FillData();
        if (goods.Find(item => item.buttonBuy.On) is { } first) Focus.GoTo(first.buttonBuy);
    }

    public void FillData()
    {
        var data = ObjectDataManager.Instance.ladderShopData.listDataLadderShop;
        for (var place = 0; place < goods.Count; place++) goods[place].FillData(data.ElementAtOrDefault(place), ladder.MyRank);
    }
}
