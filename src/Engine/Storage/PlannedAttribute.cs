namespace Engine;

/// <summary>What such a record holds may lie ahead: <see cref="Preferences.Living{T}" /> leaves it out.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class PlannedAttribute : Attribute;
