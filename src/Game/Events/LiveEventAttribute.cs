namespace Game;

/// <summary>Marks a property that returns a live event. `LimitedEvents` finds it by this.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class LiveEventAttribute : System.Attribute;
