namespace Engine;

/// <summary>
/// Changes by itself all the time: a record takes it along with any other change, and is written for it alone once a minute
/// and when the game ends.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TicksAttribute : Attribute;
