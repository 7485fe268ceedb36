namespace Engine;

/// A private field that copies and JSON texts keep, as they keep public ones.
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute : Attribute;
