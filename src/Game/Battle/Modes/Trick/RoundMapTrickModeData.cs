namespace Game;

/// <summary>From which lands the monsters of a round come.</summary>
[Table("TrickMode/RoundMapTrickModeData")]
public sealed class RoundMapTrickModeData : ITable
{
    /// <summary>By round; they count from 1, so the first row is never asked.</summary>
    public List<ItemRoundMapTrickModeData> data = [];

    /// <summary>Beyond the table it is the last row.</summary>
    public ItemRoundMapTrickModeData Of(int round) => data[Math.Min(round, data.Count - 1)];

    void ITable.Load(TableTexts texts) => data = CSVReader.Read(texts.Main).ConvertAll(row =>
        new ItemRoundMapTrickModeData(row.Int("round"), row.Read("rate", cell => cell.Split('~').Select(int.Parse).ToList())));
}

/// <param name="rate">One a land, in percent: running sums.</param>
public sealed record ItemRoundMapTrickModeData(int round, List<int> rate)
{
    /// <summary>The land of a draw from 0 to 99.</summary>
    public int MapOf(int draw) => rate.FindIndex(sum => sum > draw);
}
