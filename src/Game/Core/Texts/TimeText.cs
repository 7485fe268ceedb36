using System.Globalization;

namespace Game;

/// <summary>Times as players read them.</summary>
public static class TimeText
{
    /// <summary>Whatever ends or comes says so: 02:03:04, with whole days apart 2 d 02:03:04.</summary>
    public static string Left(TimeSpan time) => time.Days > 0
        ? Localize.Text("days_left", time.Days, UtilityGame.TimeSpanToString(time - TimeSpan.FromDays(time.Days)))
        : UtilityGame.TimeSpanToString(time);

    /// <summary>Where there is little room: whole days, 2 d, and only then 02:03:04.</summary>
    public static string Brief(TimeSpan time) =>
        time.Days > 0 ? Localize.Text("days_left", time.Days, "").Trim() : UtilityGame.TimeSpanToString(time);

    /// <summary>Of an offer or an event. One that is open stays until the player leaves it.</summary>
    public static string EndsIn(TimeSpan left) =>
        left > TimeSpan.Zero ? UtilityGame.Format(UtilityGame.EndIn, Left(left)) : Localize.Text("ends_when_left");

    public static string FreeIn(TimeSpan left) => UtilityGame.Format(UtilityGame.FreeIn, Left(left));
    public static string ClaimIn(TimeSpan left) => Localize.Text("claim_in", $"[FFD95E]{Left(left)}[-]");

    /// <summary>Minutes and seconds: 01:15.</summary>
    public static string Short(int seconds) => $"{seconds / 60:D2}:{seconds % 60:D2}";

    /// <summary>The same for a best time. "-" while there is none.</summary>
    public static string Best(int seconds) => seconds > 0 ? Short(seconds) : "-";
    public static string Best(Vector2 time) => Best(UtilityGame.ConvertSecond(time.X, time.Y));

    /// <summary>On the player's clock.</summary>
    public static string DayAndHour(DateTime utc)
    {
        var time = utc + (Clock.Local - Clock.Utc);
        return $"{Writing.Day(time, "d/M/yyyy")} {time.ToString("HH:mm", CultureInfo.InvariantCulture)}";
    }

    /// <summary>As servers, the event file and records write it: 20181224235959.</summary>
    public static bool TryRead(string text, out DateTime time) =>
        DateTime.TryParseExact(text, UtilityGame.CompactTime, CultureInfo.InvariantCulture, DateTimeStyles.None, out time);
}
