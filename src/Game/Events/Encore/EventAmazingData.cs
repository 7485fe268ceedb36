namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>What earns points, and what they buy, by pack.</summary>
    [EventTable("Amazing", Written = "listEventAmazingPack/packList id amount amountMax maxDay=max")]
    public List<List<EventAmazingData>> listEventAmazingPack = [];

    [EventTable("AmazingReward", Written = "listEventAmazingPackReward/packList id max score reward_+=reward")]
    public List<List<EventAmazingRewardsData>> listEventAmazingPackReward = [];
}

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
        TypeAmazingEvent.Daily => PointsFor("daily", amount, amountMax),
        TypeAmazingEvent.Iap => PointsFor("iap", ObjectDataHelper.GetLocalPrice(1), amount),
        TypeAmazingEvent.Online => PointsFor("online", amount, max),
        TypeAmazingEvent.Skip => PointsFor("skip", 1, amount, max),
        TypeAmazingEvent.Gem => PointsFor("gem", 1, amount, max),
        TypeAmazingEvent.CoinNormal => PointsFor("peasant", 1, amount, max),
        TypeAmazingEvent.CoinVip => PointsFor("royal", 1, amount, max),
        TypeAmazingEvent.DiamondKey => PointsFor("diamondkey", 1, amount, max),
        TypeAmazingEvent.LegendKey => PointsFor("legendkey", 1, amount, max),
        _ => "",
    };

    static string PointsFor(string deed, params object[] numbers) => Localize.Text("event_amazing_rule_" + deed, numbers);
}

/// <summary>What points are good for.</summary>
public sealed class EventAmazingRewardsData(TableRow row) : EventRow(row, row.Int("id"))
{
    /// <summary>How often; 0 for no end.</summary>
    public readonly int max = row.Int("max");

    public readonly int score = row.Int("score");
}
