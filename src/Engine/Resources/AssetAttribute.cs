namespace Engine;

/// <summary>Objects of such a class are shared by everyone who holds them; copying a template never copies them.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class AssetAttribute : Attribute;
