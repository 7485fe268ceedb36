using System.Reflection;

namespace Game;

/// <summary>All reasons for dots in the menu, by the window that each leads to.</summary>
public static class Dots
{
    public static ILookup<TypeWindowInMainMenu, Func<bool>> Reasons => Shared.Get(typeof(Dots), static () => Find());

    static ILookup<TypeWindowInMainMenu, Func<bool>> Find()
    {
        var reasons =
            from method in Marked.With<DotAttribute>(typeof(Dots).Assembly)
            from dot in method.GetCustomAttributes<DotAttribute>()
            select (dot.Window, IsOn: method.CreateDelegate<Func<bool>>());
        return reasons.ToLookup(static reason => reason.Window, static reason => reason.IsOn);
    }
}
