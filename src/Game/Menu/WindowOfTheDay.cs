namespace Game;

/// <summary>Apart from the daily gifts only one window a day may open by itself: the first that asks.</summary>
public static class WindowOfTheDay
{
    const string Key = "WindowOfTheDay";

    /// <summary>True when this window may open now.</summary>
    /// <param name="again">The answer for a window that has already had its turn today.</param>
    public static bool Take(TypeWindowInMainMenu window, bool again = false)
    {
        var (taken, wanted) = (Preferences.Text(Key), $"{Today.OfServer:yyyyMMdd} {window}");
        if (taken == wanted) return again;
        if (taken.StartsWith($"{Today.OfServer:yyyyMMdd}", StringComparison.Ordinal)) return false;
        Preferences.Set(Key, wanted);
        return true;
    }
}
