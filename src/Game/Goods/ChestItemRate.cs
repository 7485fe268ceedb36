namespace Game;

/// <summary>What the chest item of its id may hold.</summary>
public sealed class ChestItemRate
{
    public int id;
    /// <summary>The rates rise to 1: the first one that reaches the roll is drawn.</summary>
    public List<ItemRangeAndRate> itemAndRate = [];

    public ChestItemRate() { }

    public ChestItemRate(int id, IReadOnlyList<TableRow> rows)
    {
        this.id = id;
        var (total, sum) = (rows.Sum(row => row.Float("rate")), 0f);
        foreach (var row in rows) itemAndRate.Add(new(row.Read("reward", text => new ItemRange(text)), sum += row.Float("rate") / total));
    }
}
