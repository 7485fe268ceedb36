namespace Game;

/// <summary>One thing for the bags, sold for money or for a currency of the game.</summary>
public abstract class BagOffer(TableRow row, Item reward, string moneyColumn)
{
    public readonly int id = row.Int("id");
    public readonly Item reward = reward;

    /// <summary>The price in a currency of the game, where it isn't sold for money.</summary>
    public readonly Item price = row.Text("price") == "" ? new() : row.Read("price", ResourcesUtil.Price);

    /// <summary>In US dollars.</summary>
    public readonly float money_price = row.Float(moneyColumn, missing: 0);

    readonly string StoreID = row.Text("idStoreAndroid");

    /// <summary>The kind of offer, for analytics.</summary>
    protected abstract string Source { get; }

    /// <summary>What a buyer gets. If it is a surprise, it is drawn now.</summary>
    ItemGroup Goods => AccessoriesHelper.Drawn(new() { allItem = [reward] });

    /// <summary>Begins with the amount when there are several.</summary>
    string Name
    {
        get
        {
            var name = AccessoriesHelper.GetItemData(reward.type, reward.id)?.NameLocalize
                ?? UtilityGame.GetLocalizeFromType(reward.type, reward.id);
            return reward.value > 1 ? $"{reward.value} {name}" : name;
        }
    }

    /// <summary>Nothing when it isn't sold for money.</summary>
    public Product? Product =>
        StoreID == "" ? null : new(StoreID, () => Name, money_price, () => Goods, Source, $"{id}") { Bought = Bought };

    /// <summary>Marks it as bought, in the same save as price and goods, and tells the player what came.</summary>
    protected abstract void Bought(ItemGroup goods);

    public void Buy()
    {
        var ledger = Ledger;
        if (!Bag.CanUse([reward])) return;
        if (ledger.Inventory.IsFullSlot(reward.type))
            ledger.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, reward.type));
        else if (Product is { } product) product.Buy();
        else Purchase.Ask(Localize.Text("buy_ask", Name), price, BuyForPrice);
    }

    void BuyForPrice()
    {
        var goods = Goods;
        Purchase.Try(price, goods, ItemSources.ShopGem + Source, $"{id}", () => Bought(goods));
    }
}
