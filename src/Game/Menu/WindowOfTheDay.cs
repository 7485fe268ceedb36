namespace Game;

/// <summary>Beside the gifts of the day one window may open by itself, whoever has something to say.</summary>
public static class WindowOfTheDay
{
    const string Key = "WindowOfTheDay";

    /// <summary>Whoever gets true opens his now.</summary>
    /// <param name="again">The player wants to hear more of it: only what others have opened today stands in its way.</param>
    public static bool Take(TypeWindowInMainMenu window, bool again = false)
    {
        var (taken, wanted) = (Preferences.Text(Key), $"{Today.OfServer:yyyyMMdd} {window}");
        if (taken == wanted) return again;
        if (taken.StartsWith($"{Today.OfServer:yyyyMMdd}", StringComparison.Ordinal)) return false;
        Preferences.Set(Key, wanted);
        return true;
    }
}
