using System.Collections.Frozen;
using System.Reflection;

namespace Game;

/// <summary>Says what events bring to their listeners. The others bring nothing.</summary>
[AttributeUsage(AttributeTargets.Assembly, AllowMultiple = true)]
public sealed class BringsAttribute(Type type, params EventID[] events) : System.Attribute
{
    public Type Type => type;
    public EventID[] Events => events;
}

/// <summary>What each event brings, gathered from the assembly's `Brings` attributes.</summary>
public static class Payloads
{
    static readonly FrozenDictionary<EventID, Type> Types =
        (from brings in typeof(Payloads).Assembly.GetCustomAttributes<BringsAttribute>()
         from told in brings.Events
         select (told, brings.Type)).ToFrozenDictionary(static pair => pair.told, static pair => pair.Type);

    public static bool Fits(EventID told, object? payload) =>
        payload == null || Types.TryGetValue(told, out var type) && type.IsInstanceOfType(payload);

    /// <summary>Throws when a listener expects another type.</summary>
    internal static void Check(EventID told, Type expected)
    {
        var brought = Types.GetValueOrDefault(told);
        if (!expected.IsAssignableFrom(brought))
            throw new ArgumentException($"{told} brings {brought?.Name ?? "nothing"}, not {expected.Name}.");
    }
}
