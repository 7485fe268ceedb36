namespace Game;

/// <summary>The rewards of an event for a wheel: free coins for each tier of members, and prizes for many turns.</summary>
public sealed class EventWheelData
{
    /// <summary>The tiers, the lowest first.</summary>
    [EventTable("Turns", Written = "listFreeTurnData id type freeTurn")]
    public List<EventWheelFreeTurnData> listFreeTurnData = [];

    [EventTable("Prizes", Written = "listRollPrizeData id=# roll reward_+=listItems type")]
    public List<EventWheelRollPrize> listRollPrizeData = [];

    public int FreeTurns(TypePremiumUser tier) => listFreeTurnData.Find(row => row.type == tier)?.freeTurn ?? 0;
}

public sealed class EventWheelFreeTurnData(TableRow row)
{
    public readonly TypePremiumUser type = row.Enum<TypePremiumUser>("type");
    public readonly int freeTurn = row.Int("freeTurn");
}

/// <summary>The prize for so many turns.</summary>
public sealed class EventWheelRollPrize(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int roll = row.Int("roll");

    /// <summary>The chest that has to be opened, in the event that counts chests.</summary>
    public readonly int type = row.Int("type", missing: 0);
}
