using System.Reflection;

namespace Game;

/// <summary>All reasons for dots in the menu, by the window that each leads to.</summary>
public static class Dots
{
    public static ILookup<TypeWindowInMainMenu, Func<bool>> Reasons => Shared.Get(typeof(Dots), static () => Find());

    static ILookup<TypeWindowInMainMenu, Func<bool>> Find()
    {
        const BindingFlags any = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var reasons =
            from type in typeof(Dots).Assembly.GetTypes()
            from method in type.GetMethods(any)
            from dot in method.GetCustomAttributes<DotAttribute>()
            select (dot.Window, IsOn: method.CreateDelegate<Func<bool>>());
        return reasons.ToLookup(static reason => reason.Window, static reason => reason.IsOn);
    }
}
