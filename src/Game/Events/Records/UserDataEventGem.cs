namespace Game;

/// Gems for less money.
public sealed class UserDataEventSaleGem
{
    /// The window may still open by itself, once.
    public bool isAutoShow = true;
    public TimeEvent? timeEvent;
}

/// More gems for the same money.
public sealed class UserDataEventBonusGem
{
    public bool isAutoShow = true;
    public TimeEvent? timeEvent;
}
