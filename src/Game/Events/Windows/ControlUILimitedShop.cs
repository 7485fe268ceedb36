namespace Game;

/// <summary>The window of the markets that run now.</summary>
public sealed class ControlUILimitedShop : ControlUILimitedEvent;
