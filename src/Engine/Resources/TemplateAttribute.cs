namespace Engine;

/// A static function without parameters that builds the object behind a resource path.
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}
