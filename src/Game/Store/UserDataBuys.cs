namespace Game;

/// What the shop still gives a bonus for.
public sealed class UserDataBuys
{
    const int Rows = 10;

    /// By the id of the shop's row.
    public List<UserDataBuy> listUserDataBuy = [.. Enumerable.Range(0, Rows).Select(_ => new UserDataBuy())];
}

public sealed class UserDataBuy
{
    /// Never bought with money.
    public bool isFirstBuyGem = true, isFirstBuySkip = true;
}
