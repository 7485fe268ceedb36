namespace Game;

/// <summary>Which goods of the shop still give a bonus for their first purchase.</summary>
[Short("listShortUserDataBuy=listUserDataBuy")]
public sealed class UserDataBuys
{
    const int Rows = 10;

    /// <summary>By the id of the shop's row.</summary>
    public List<UserDataBuy> listUserDataBuy = [.. Enumerable.Range(0, Rows).Select(_ => new UserDataBuy())];
}

[Short("fbg=isFirstBuyGem fbs=isFirstBuySkip")]
public sealed class UserDataBuy
{
    /// <summary>True until the row was bought with money.</summary>
    public bool isFirstBuyGem = true, isFirstBuySkip = true;
}
