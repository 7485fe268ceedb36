namespace Game;

/// <summary>What the keeper of a wheel gives: coins by premium tier, and something for many turns.</summary>
public sealed class EventWheelData
{
    /// <summary>By tier, from the lowest on.</summary>
    public readonly List<EventWheelFreeTurnData> listFreeTurnData = [];
    public readonly List<EventWheelRollPrize> listRollPrizeData = [];

    public EventWheelData() { }

    public EventWheelData(TextAsset freeTurns, TextAsset prizes) => (listFreeTurnData, listRollPrizeData) = (
        CSVReader.ReadRows(freeTurns, row => new EventWheelFreeTurnData(row)),
        CSVReader.ReadRows(prizes, row => new EventWheelRollPrize(row)));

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
