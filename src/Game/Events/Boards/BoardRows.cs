namespace Game;

/// <summary>A prize that a board holds once.</summary>
public class BoardPrize(TableRow row) : EventRow(row, row.Int("id"))
{
    /// <summary>Its weight among those that are left.</summary>
    public readonly float rate = row.Float("rate");

    /// <summary>The first turns of a board, so many, can't bring it.</summary>
    public readonly int lockTurn = row.Int("lock", missing: 0);
}

/// <summary>What a turn costs, or a new board.</summary>
public sealed class BoardPrice(TableRow row)
{
    public readonly int id = row.Int("id");

    /// <summary>Nothing where money is asked for.</summary>
    public readonly Item price = row.Text("price") == "" ? new() : row.Read("price", static cell => new Item(cell));

    /// <summary>In US dollars.</summary>
    public readonly float money_price = row.Float("money_price", missing: 0);

    public readonly string StoreID = row.Text("idStoreAndroid", missing: "");

    /// <summary>So many new boards cost this.</summary>
    public readonly int count = row.Int("count", missing: 1);
}
