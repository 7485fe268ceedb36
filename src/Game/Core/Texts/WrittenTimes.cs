using System.Globalization;

namespace Game;

public static partial class UtilityGame
{
    /// <summary>How servers, the event file and records write a time.</summary>
    internal const string CompactTime = "yyyyMMddHHmmss";

    /// <summary>Hours in total, minutes, seconds: 26:03:04.</summary>
    public static string TimeSpanToString(TimeSpan time) => $"{(long)time.TotalHours:D2}:{time.Minutes:D2}:{time.Seconds:D2}";

    /// <summary>The same for seconds, without whole days.</summary>
    public static string ConvertIntTimeToString(int seconds) =>
        $"{seconds % 86400 / 3600:D2}:{seconds % 3600 / 60:D2}:{seconds % 60:D2}";

    /// <summary>A best time: whole minutes and the seconds left over.</summary>
    public static Vector2 ConvertTime(int seconds) => new(seconds / 60, seconds % 60);

    public static int ConvertSecond(float minutes, float seconds) => (int)(seconds + minutes * 60);

    /// <summary>Reads 20181224235959.</summary>
    /// <exception cref="FormatException">The text doesn't begin with 14 digits that are a time.</exception>
    public static DateTime ConvertStringTime(string text) =>
        DateTime.ParseExact(text.AsSpan(0, Math.Min(text.Length, CompactTime.Length)), CompactTime, CultureInfo.InvariantCulture);

    public static string ConvertTimeToString(DateTime time) => time.ToString(CompactTime, CultureInfo.InvariantCulture);

    /// <summary>The day of an internet date (Mon, 24 Dec 2018 23:59:59 GMT); now when there is none.</summary>
    public static DateTime GetTimeFromString(string text) =>
        text.Split(' ') is [_, var day, var month, var year, ..]
        && DateTime.TryParse($"{year}-{month}-{day}", CultureInfo.InvariantCulture, out var date)
            ? date
            : Clock.Utc;
}
