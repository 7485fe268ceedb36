namespace Game;

/// <summary>Turns of a mode, or coins for a wheel, sold one by one.</summary>
/// <param name="Price">Of one.</param>
/// <param name="Give">Books so many for the player. It runs in the step that pays, and needs no window.</param>
/// <param name="Bought">Refreshes the window in which he bought them.</param>
public sealed record TurnSale(Item Price, int Least, int Most, Action<int> Give, string SourceId, Action Bought)
{
    /// <summary>The key of the words that say how long they are good.</summary>
    public string Until { get; init; } = "";

    /// <summary>Where turns are sold that are gone with the day.</summary>
    public TypeEventScene SoldByDay { get; init; }

    public long Total(int turns) => (long)turns * Price.value;

    public bool CanPay(int turns) =>
        Total(turns) is >= 0 and <= int.MaxValue and var total && Ledger.CheckResource(Price.type, Price.id, total);

    public bool Buy(int turns) => CanPay(turns)
        && Purchase.Try(new(Price.type, Price.id, (int)Total(turns)), ItemSources.ShopGem + "buy_turn", SourceId, () => Give(turns));
}
