namespace Game;

/// <summary>Draws what the night shop has.</summary>
public static class Shelf
{
    public const int Places = 10;

    static List<BlackMarketData> Offers => DesignTables.Of<DataBlackMarket>().rows;

    static DataBlackMarketUser User => Hub.dataAccount!.dataBlackMarket;

    public static bool IsFreeByTime => User.NextFree <= Today.Now;

    /// <summary>What the next shelves of the day cost this player, in order.</summary>
    static List<Item> Prices =>
        DesignTables.Of<DataResetMarkets>().rows.Find(static row => (int)row.levelMember == ObjectDataManager.Instance.MyPremium.id)?.resetPrices ?? [];

    public static int Left => Prices.Count - User.numberResetOnday;

    /// <summary>The price of the next shelf. Nothing when no more are sold today.</summary>
    public static Item? NextPrice => Prices.ElementAtOrDefault(User.numberResetOnday);

    public static void Renew() => User.Fill(GetRandomItem(User.itemsIdCurrent));

    /// <summary>Fills the shelf anew: for nothing when a free one is due, else for gems. False when the player can't pay.</summary>
    public static bool Change()
    {
        if (!IsFreeByTime)
            return NextPrice is { } price && Purchase.Try(price, ItemSources.ResetBlackMarket, $"{User.numberResetOnday}", static () =>
            {
                User.numberResetOnday++;
                Renew();
            });
        User.timeReset = UtilityGame.ConvertTimeToString(Today.Now);
        Renew();
        return true;
    }

    /// <summary>Each place is drawn by itself, so an offer may come twice. What stood on the old shelf comes less often.</summary>
    public static List<int> GetRandomItem(List<int> before)
    {
        var total = Offers.Sum(offer => offer.RateAfter(before));
        return [.. Enumerable.Range(0, Places).Select(_ => Draw(before, RandNumber.Random(0, total)))];
    }

    /// <summary>Replaces offers that the table doesn't have any more.</summary>
    public static void Replace(List<int> shelf)
    {
        for (var place = 0; place < shelf.Count; place++)
            if (!Offers.Exists(offer => offer.id == shelf[place])) shelf[place] = GetRandomItem(shelf)[place];
    }

    /// <summary>For a gift code: puts offers for money on the shelf. What was sold stays sold.</summary>
    public static void GetRandomItemReview(List<int> shelf)
    {
        // The player has never opened the shop.
        if (shelf.Count == 0) shelf.AddRange(GetRandomItem(shelf));
        var forMoney = Offers.FindAll(offer => offer.Product != null);
        var first = RandNumber.Random(0, Places);
        for (var place = 0; place < shelf.Count && first + place < forMoney.Count; place++) shelf[place] = forMoney[first + place].id;
    }

    static int Draw(List<int> before, float roll)
    {
        var offers = Offers.FindAll(offer => offer.RateAfter(before) > 0);
        foreach (var offer in offers)
            if ((roll -= offer.RateAfter(before)) <= 0) return offer.id;
        return offers[^1].id;
    }
}
