namespace Game;

/// <summary>
/// The button of this window has a dot while the method answers true. The method stands beside the rules of its feature.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class DotAttribute(TypeWindowInMainMenu window) : System.Attribute
{
    public TypeWindowInMainMenu Window => window;
}
