namespace Game;

/// <summary>A service that needs nothing from its scene: where none is placed, the first who asks makes one.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class MakesItselfAttribute : System.Attribute;
