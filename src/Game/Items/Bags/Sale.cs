using static Game.TypeResourcesValue;

namespace Game;

/// <summary>What the player wants to sell. The price holds from the question to the answer.</summary>
public sealed class Sale
{
    const float NoticeDelay = 0.3f;

    readonly (ItemAccessories Item, int Worth)[] goods;
    readonly TypeResourcesValue currency = Hub.IsEndNoelEvent ? Gold : TypeResourcesValue.EventCoin;

    public Sale(IEnumerable<ItemAccessories> items) => goods = [.. items.Select(item => (item, item.GetGoldSell(item.type)))];

    /// <summary>Some of a stack, or a single piece. It always brings a coin.</summary>
    public Sale(ItemAccessories item, int count) : this([item.IsCanStack ? item.Some(count) : item]) =>
        goods[0].Worth = Math.Max(goods[0].Worth, 1);

    public int Sum => Total(goods);

    public string Price => Currencies.Amount(currency, Sum);

    public string Symbol => currency == Gold ? UtilityGame.GoldSymbol : UtilityGame.EventCoinSymbol;

    public bool HasRarities => goods.Any(part => AccessoriesHelper.GetRarity(part.Item.type, part.Item.idItem) >= RarityType.ELITE);

    /// <summary>Asks first, and tells what the coins of winter are good for. What is rare isn't sold by a hasty Enter.</summary>
    public void Ask(string question, Action sold)
    {
        if (currency != Gold) question += "\n" + ItemInfo.SayingOf(new(currency, Sum));
        if (HasRarities) PopupManager.Instance.OpenLossQuestion(question, Complete);
        else PopupManager.Instance.OpenNotification(question, Complete);

        void Complete()
        {
            if (Exchange() is not { } paid) return;
            var got = UtilityGame.Format(UtilityGame.NotificationGot, $"{UtilityGame.ConvertKMT(paid)}{Symbol}");
            PopupManager.Instance.StartDelayMethodRealTime(NoticeDelay, () => PopupManager.Instance.OpenNotification(got));
            sold();
        }
    }

    /// <summary>Takes what is still there and pays for it; nothing when all of it is gone.</summary>
    int? Exchange()
    {
        if (!Ledger.CanAddResource(TypeResources.Resources, (int)currency, Sum)) return null;
        var sold = Array.FindAll(goods, part => Take(part.Item));
        if (sold.Length == 0) return null;
        Ledger.AddResource(TypeResources.Resources, (int)currency, Total(sold), ItemSources.SellItem, "", isBuy: false);
        return Total(sold);
    }

    static bool Take(ItemAccessories item)
    {
        var there = Ledger.GetItemByIdOnInventory(item.type, item.idOnInventory);
        if (there?.idItem != item.idItem || there.count < item.count || WornJewels.WearerOf(item) >= 0) return false;
        Ledger.SubResource(item.type, item.idOnInventory, item.count, ItemSources.SellItem, "");
        return true;
    }

    static int Total((ItemAccessories Item, int Worth)[] goods) => (int)Math.Min(goods.Sum(part => (long)part.Worth), int.MaxValue);
}
