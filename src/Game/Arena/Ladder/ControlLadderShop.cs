/*
 * Shows the hero's ladder points and rank, and pairs each place in the shop with the table entry
 * of the same index. The event for changed points refreshes that number alone; the goods are
 * filled when the shop is shown or `FillData` is called.
 */
namespace Game;

/// <summary>The ladder's own shop.</summary>
public sealed class ControlLadderShop : Component
{
    public ControlUILadder ladder = null!;

    /// <summary>In the order of the table.</summary>
    public List<LadderShopItem> goods = [];

    /// <summary>What the player has to spend, and his rank.</summary>
    public Label ladderPoint = null!, rank = null!;

    protected override void OnCreated() => this.When(EventID.ChangeLadderPoint, FillLadderPoint);

    void FillLadderPoint() => ladderPoint.Text = UtilityGame.ConvertKMT(Ledger.GetResourceLadderPoint);

    protected override void OnShown()
    {
        FillLadderPoint();
        rank.Text = ObjectDataManager.Instance.rankladderData.GetLadderRankByRank(ladder.MyRank).rankName;
        FillData();
        if (goods.Find(item => item.buttonBuy.On) is { } first) Focus.GoTo(first.buttonBuy);
    }

    public void FillData()
    {
        var data = ObjectDataManager.Instance.laddershopData.listDataLadderShop;
        // Places beyond the end of the table get the default value instead of an error.
        for (var place = 0; place < goods.Count; place++) goods[place].FillData(data.ElementAtOrDefault(place), ladder.MyRank);
    }
}
