namespace Game;

/// What the chest item of its id may hold.
public sealed class ChestItemRate
{
    public int id;
    /// The rates rise to 1: the first one that reaches the roll is drawn.
    public List<ItemRangeAndRate> itemAndRate = [];

    public ChestItemRate() { }

    public ChestItemRate(int id, IReadOnlyList<TableRow> rows)
    {
        this.id = id;
        var (total, sum) = (rows.Sum(row => row.Float("rate")), 0f);
        foreach (var row in rows) itemAndRate.Add(new(row.Read("reward", text => new ItemRange(text)), sum += row.Float("rate") / total));
    }
}
