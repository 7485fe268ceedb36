namespace Engine;

/// <summary>Changes by itself all the time: a record isn't written for it, but takes it along with any other change, and when the game ends.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TicksAttribute : Attribute;
