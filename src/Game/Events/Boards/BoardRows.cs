namespace Game;

/// <summary>A prize that a board holds once.</summary>
public class BoardPrize(TableRow row) : EventRow(row, row.Int("id"))
{
    /// <summary>Its weight in the draw among the prizes that are left.</summary>
    public readonly float rate = row.Float("rate");

    /// <summary>How many turns of a board must pass before it can be won.</summary>
    public readonly int lockTurn = row.Int("lock", missing: 0);
}

/// <summary>The price of a turn, or of a new board.</summary>
public sealed class BoardPrice(TableRow row)
{
    public readonly int id = row.Int("id");

    /// <summary>Empty when it is sold for money.</summary>
    public readonly Item price = row.Text("price") == "" ? new() : row.Read("price", ResourcesUtil.Price);

    /// <summary>In US dollars.</summary>
    public readonly float money_price = row.Float("money_price", missing: 0);

    public readonly string StoreID = row.Text("idStoreAndroid", missing: "");

    /// <summary>How many new boards cost this much.</summary>
    public readonly int count = row.Int("count", missing: 1);

    /// <summary>It has a price, even if that is nothing.</summary>
    public bool IsSound => price.type != TypeResources.None || StoreID != "";
}
