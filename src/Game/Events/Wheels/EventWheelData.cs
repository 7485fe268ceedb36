namespace Game;

/// <summary>What the keeper of a wheel gives: coins by premium tier, and something for many turns.</summary>
public sealed class EventWheelData
{
    /// <summary>By tier, from the lowest on.</summary>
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

/// <summary>For so many turns.</summary>
public sealed class EventWheelRollPrize(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int roll = row.Int("roll");

    /// <summary>The chest to be opened, where that counts.</summary>
    public readonly int type = row.Int("type", missing: 0);
}
