namespace Game;

/// <summary>Gems for less money.</summary>
[Short("ias=isAutoShow t=timeEvent")]
public sealed class UserDataEventSaleGem : EventRecord
{
    /// <summary>The window may still open by itself, once.</summary>
    public bool isAutoShow = true;
}

/// <summary>More gems for the same money.</summary>
[Short("ias=isAutoShow t=timeEvent")]
public sealed class UserDataEventBonusGem : EventRecord
{
    public bool isAutoShow = true;
}
