using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

/// <summary>A hundred games run side by side in one process, so nothing that changes may be static.</summary>
public class StaticStateTests
{
    /// <summary>The thread's running game, and what is shared because it never changes.</summary>
    static readonly string[] Allowed = ["Application.current", "Shared.kept"];

    [Fact]
    public void No_static_field_can_change()
    {
        var fields =
            from assembly in new[] { typeof(Application), typeof(EventID), typeof(Content.GameContent) }.Select(type => type.Assembly)
            from type in assembly.GetTypes()
            where !type.IsDefined(typeof(CompilerGeneratedAttribute))
            from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            where !field.IsLiteral && (!field.IsInitOnly || CanGrow(field.FieldType))
            select $"{type.Name}.{field.Name}";
        Assert.Equal("", string.Join(", ", fields.Except(Allowed)));
    }

    static bool CanGrow(Type type) =>
        !type.IsArray && type.Namespace is not ("System.Collections.Immutable" or "System.Collections.Frozen")
        && (typeof(IList).IsAssignableFrom(type) || typeof(IDictionary).IsAssignableFrom(type)
            || type.IsGenericType
                && type.GetInterfaces().Any(i => i.IsGenericType && i.GetGenericTypeDefinition() == typeof(ICollection<>)));
}
