namespace Engine;

/// <summary>A private field that copies and JSON texts keep, as they keep public ones.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute : Attribute;
