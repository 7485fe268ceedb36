namespace Game;

/// <summary>What a turn of the first wheel could cost, by the number of turns.</summary>
public sealed class PeasantWheelCost(TableRow row)
{
    public readonly int time = row.Int("times"), cost = row.Int("cost");

    /// <param name="table">As CSV.</param>
    public static List<PeasantWheelCost> GetDataCost(string table) => [.. CSVReader.Read(table).Select(static row => new PeasantWheelCost(row))];
}
