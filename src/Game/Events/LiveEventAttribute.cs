namespace Game;

/// <summary>This property is a live event that can run: nobody enters it anywhere else.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class LiveEventAttribute : System.Attribute;
