namespace Engine;

/// <summary>Moves a life-cycle hook or a touch among its kind: lower comes first, 0 without it.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OrderAttribute(int order) : Attribute
{
    public int Order => order;
}
