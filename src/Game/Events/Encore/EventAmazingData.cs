namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>By pack: what earns points, and what they buy.</summary>
    [EventTable("Amazing", Written = "listEventAmazingPack/packList id amount amountMax maxDay=max")]
    public List<List<EventAmazingData>> listEventAmazingPack = [];

    [EventTable("AmazingReward", Written = "listEventAmazingPackReward/packList id max score reward_+=reward")]
    public List<List<EventAmazingRewardsData>> listEventAmazingPackReward = [];
}

/// <summary>The deeds that earn points. Their numbers stand in saves.</summary>
public enum TypeAmazingEvent { None = -1, Daily, Iap, Online, Skip, Gem, CoinNormal, CoinVip, DiamondKey, LegendKey }

/// <summary>The points for one kind of deed.</summary>
public sealed class EventAmazingData(TableRow row)
{
    public readonly TypeAmazingEvent id = (TypeAmazingEvent)row.Int("id");

    /// <summary>Points for each time. With `amountMax` they are drawn: from `amount` to just below that.</summary>
    public readonly int amount = row.Int("amount"), amountMax = row.Int("amountMax");

    /// <summary>The most points a day; 0 is no limit.</summary>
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

/// <summary>Something that points buy.</summary>
public sealed class EventAmazingRewardsData(TableRow row) : EventRow(row, row.Int("id"))
{
    /// <summary>How often it can be taken; 0 is no limit.</summary>
    public readonly int max = row.Int("max");

    public readonly int score = row.Int("score");
}
