/*
 * Shows one of the goods in the ladder shop and sells it. FillData keeps the goods and the hero's
 * rank for Buy, which asks the player first and fills the row again after a purchase, so that
 * quantity and button match what is left.
 */
namespace Game;

/// <summary>One of the goods. Some need a higher rank, and each can be bought only a few times.</summary>
public sealed class LadderShopItem : Component
{
    public ItemGiftCode item = null!;
    public Button buttonBuy = null!;
    public Label price = null!, quantity = null!;

    ItemShopLadder? data;
    int rank;

    public void FillData(ItemShopLadder? data, int currentRank)
    {
        (this.data, rank) = (data, currentRank);
        Object.On = data != null;
        if (data == null) return;
        item.SetItem(data.reward, isXValue: true, 0);
        price.Text = UtilityGame.ConvertKMT(data.price.value);
        var isOpen = rank >= data.rankRequired;
        buttonBuy.On = isOpen && data.Left > 0 && !data.IsOwned;
        // Owned goods say so even when the rank is too low; the required rank is named only for
        // goods not yet owned.
        quantity.Text = data.IsOwned ? Localize.Text("you_already_owned")
            : isOpen ? $"{Localize.Text("quantity")} {Math.Max(0, data.Left)}"
            : Localize.Text("you_need_rank_to_unlock",
                ObjectDataManager.Instance.rankladderData.GetLadderRankByRank(data.rankRequired).rankName);
    }

    public void Buy()
    {
        if (data is not { } goods || !goods.CanBuy(rank)) return;
        Purchase.Ask(item.BuyAsk, goods.price, () =>
        {
            // Runs once the purchase goes through; if this refuses, the row stays as it is and no
            // gift is told.
            if (!goods.Buy(rank)) return;
            FillData(goods, rank);
            Gift.Tell(new() { allItem = [goods.reward] }, "ladder_shop");
        });
    }
}
