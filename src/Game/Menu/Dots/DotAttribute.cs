namespace Game;

/// <summary>
/// The way to this window has a dot while the method says so. It stands beside the rules of its feature, so the dot comes with them.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class DotAttribute(TypeWindowInMainMenu window) : System.Attribute
{
    public TypeWindowInMainMenu Window => window;
}
