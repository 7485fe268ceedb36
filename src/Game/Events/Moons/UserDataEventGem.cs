namespace Game;

/// <summary>Marks of the half moon's market.</summary>
[Short("ias=isAutoShow t=timeEvent")]
public sealed class UserDataEventSaleGem : EventRecord
{
    /// <summary>The window may still open by itself, once.</summary>
    public bool isAutoShow = true;
}

/// <summary>Marks of the full moon's market.</summary>
[Short("ias=isAutoShow t=timeEvent")]
public sealed class UserDataEventBonusGem : EventRecord
{
    public bool isAutoShow = true;
}
