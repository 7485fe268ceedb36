/*
 * Calls an action once for each member of an enum; a null action does nothing.
 */
namespace Game;

public static partial class UtilityGame
{
    /// <summary>In ascending order of value.</summary>
    public static void ForEachEnum<T>(Action<T>? action) where T : struct, Enum
    {
        if (action == null) return;
        // GetValues sorts by unsigned value, which would put negative members last without Order.
        foreach (var member in Enum.GetValues<T>().Order()) action(member);
    }
}
