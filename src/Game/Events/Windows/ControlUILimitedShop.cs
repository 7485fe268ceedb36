namespace Game;

/// <summary>The fair: markets that come for a weekend, in the guests' frame.</summary>
public sealed class ControlUILimitedShop : ControlUILimitedEvent;
