namespace Game;

/// <summary>
/// A saved moment, a <see cref="TimeInGame" /> or 14 digits under a key, tells when something has happened. One that lies ahead was stamped
/// by a clock that ran ahead. Records whose moments are planned are marked so: <see cref="PlannedAttribute" />.
/// </summary>
public static class Moments
{
    /// <summary>Whatever lies ahead has happened `then`.</summary>
    public static void Correct(DateTime then)
    {
        // Some are stamped by the machine's clock, which may be ahead of the server's, or by the player's own calendar.
        var latest = new DateTime(Math.Max(Today.Now.Ticks, Clock.Utc.Ticks) + Math.Max(0, (Clock.Local - Clock.Utc).Ticks));
        foreach (var time in Preferences.Living<TimeInGame>())
            if (!time.IsNever && time.DateTime > latest) time.SetTime(then);
        foreach (var key in Preferences.Texts)
            if (TimeText.TryRead(Preferences.Text(key), out var time) && time > latest) Preferences.Set(key, UtilityGame.ConvertTimeToString(then));
    }
}
