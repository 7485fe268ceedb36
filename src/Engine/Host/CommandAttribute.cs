namespace Engine;

/// <summary>Puts a method into the developer console: a static one, or one of a component, which is made on first use.</summary>
/// <param name="does">What the list of commands says of it.</param>
[AttributeUsage(AttributeTargets.Method)]
public class CommandAttribute(string does = "") : Attribute
{
    public string Does => does;

    /// <summary>It can't be taken back: the console asks first.</summary>
    public bool Asks;

    /// <summary>Why it can't run now; "" when it can.</summary>
    public virtual string Obstacle => "";
}
