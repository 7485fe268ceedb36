namespace Engine;

/// <summary>Puts a method into the developer console: a static one, or one of a component, which is made on first use.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CommandAttribute : Attribute;
