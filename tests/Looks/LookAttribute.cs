/// <summary>A static method without parameters that draws one picture: it returns an image, or a game whose frame is drawn.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class LookAttribute(string name) : System.Attribute
{
    public string Name => name;
}
