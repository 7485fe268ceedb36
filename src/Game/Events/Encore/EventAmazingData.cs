namespace Game;

/// <summary>What earns points. Players have the numbers on disk.</summary>
public enum TypeAmazingEvent { None = -1, Daily, Iap, Online, Skip, Gem, CoinNormal, CoinVip, DiamondKey, LegendKey }

/// <summary>The points for one kind of deed.</summary>
public sealed class EventAmazingData(TableRow row)
{
    public readonly TypeAmazingEvent id = (TypeAmazingEvent)row.Int("id");

    /// <summary>For each time. With a second number, something from the first to just below it.</summary>
    public readonly int amount = row.Int("amount"), amountMax = row.Int("amountMax");

    /// <summary>On one day; 0 for no end.</summary>
    public readonly int max = row.Int("maxDay");

    public int Draw() => amountMax >= 1 ? Dice.Between(amount, amountMax) : amount;

    public string Rule => id switch
    {
        TypeAmazingEvent.Daily => UtilityGame.PointsFor("daily", amount, amountMax),
        TypeAmazingEvent.Iap => UtilityGame.PointsFor("iap", ObjectDataHelper.GetLocalPrice(1), amount),
        TypeAmazingEvent.Online => UtilityGame.PointsFor("online", amount, max),
        TypeAmazingEvent.Skip => UtilityGame.PointsFor("skip", 1, amount, max),
        TypeAmazingEvent.Gem => UtilityGame.PointsFor("gem", 1, amount, max),
        TypeAmazingEvent.CoinNormal => UtilityGame.PointsFor("peasant", 1, amount, max),
        TypeAmazingEvent.CoinVip => UtilityGame.PointsFor("royal", 1, amount, max),
        TypeAmazingEvent.DiamondKey => UtilityGame.PointsFor("diamondkey", 1, amount, max),
        TypeAmazingEvent.LegendKey => UtilityGame.PointsFor("legendkey", 1, amount, max),
        _ => "",
    };
}

/// <summary>What points are good for.</summary>
public sealed class EventAmazingRewardsData(TableRow row) : EventRow(row, row.Int("id"))
{
    /// <summary>How often; 0 for no end.</summary>
    public readonly int max = row.Int("max");

    public readonly int score = row.Int("score");
}
