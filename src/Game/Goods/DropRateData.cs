/*
 * Reads a monster's drops from a table row and turns their weights into rising rates. The row has
 * one of two shapes: a dropRate cell that lists items with their weights, or a column for each
 * item id. Either way the list is complete before Accumulate runs over it, once.
 */
using System.Globalization;

namespace Game;

/// <summary>What a monster may leave of one kind, on one difficulty.</summary>
public sealed class DropRateData
{
    public int monsterID;
    /// <summary>The rates rise to 1.</summary>
    public List<DropItemRange> dropRate = [];

    public DropRateData() { }

    public DropRateData(TableRow row)
    {
        monsterID = row.Int("monsterID");
        if (row.ContainsKey("dropRate"))
        {
            dropRate = row.Read("dropRate", cell => cell.Trim().Split('~').Select(piece => new DropItemRange(piece)).ToList());
            // Has to follow the filling of dropRate, because Limit looks up there the items whose
            // counts it sets.
            Limit("count_min", (item, count) => item.minNumber = count);
            Limit("count_max", (item, count) => item.maxNumber = count);
        }
        else
        {
            for (var item = 0; item <= row.Int("endIndex"); item++)
            {
                // The column's name is the item's id, from 0 up to and including endIndex. An id
                // without a column counts as weight 0 and is left out.
                var weight = row.Float(item.ToString(CultureInfo.InvariantCulture), missing: 0);
                if (weight != 0) dropRate.Add(new() { idItem = item, rate = weight });
            }
        }
        Accumulate();

        void Limit(string column, Action<DropItemRange, int> set)
        {
            foreach (var piece in row.Text(column).Split('~', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            {
                var fields = new TextFields(piece);
                set(GetDropItem(fields.Number()) ?? throw row.Bad(column, "the item isn't among those that drop"), fields.Number());
            }
        }
    }

    public DropItemRange? GetDropItem(int id) => dropRate.Find(item => item.idItem == id);

    void Accumulate()
    {
        // Weights 1 and 3 have the total 4 and become 0.25 and 1. Running it again would spoil
        // them: 0.25 and 1 would become 0.2 and 1.
        var (total, sum) = (dropRate.Sum(item => item.rate), 0f);
        foreach (var item in dropRate) item.rate = sum += item.rate / total;
    }
}

public sealed class DropItemRange : RateItem
{
    /// <summary>How many drop at once, both ends included.</summary>
    public int minNumber = 1, maxNumber = 1;

    public DropItemRange() { }

    /// <summary>id:weight</summary>
    public DropItemRange(string text) : base(text) { }
}
