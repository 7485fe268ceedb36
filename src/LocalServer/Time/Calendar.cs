namespace LocalServer;

/// <summary>The server's time, its weeks, and the ladder's seasons: each week has three, of two, two and three days.</summary>
static class Calendar
{
    /// <summary>A Monday.</summary>
    static readonly DateTime First = new(2024, 1, 1);

    const int DaysAWeek = 7, DaysASeason = 2, SeasonsAWeek = 3;

    /// <summary>A clock that was so far ahead was wrong, and is mended now.</summary>
    static readonly TimeSpan Doubtful = TimeSpan.FromDays(2);

    /// <summary>UTC, and never earlier than it was: a day doesn't come twice.</summary>
    public static DateTime Now
    {
        get
        {
            var now = Clock.Utc;
            if (TimeText.TryRead(Book<LastTime>.Page.ti, out var told) && told > now && told - now < Doubtful) return told;
            Book<LastTime>.Page.ti = Text(now);
            return now;
        }
    }

    public static string Text(DateTime time) => UtilityGame.ConvertTimeToString(time);

    public static int Days => Math.Max(0, (int)(Now - First).TotalDays);

    /// <summary>The arena counts in weeks, from 1 on.</summary>
    public static int Week => Days / DaysAWeek + 1;

    public static DateTime StartOfWeek(int week) => First.AddDays((week - 1) * DaysAWeek);

    /// <summary>How much of the running week is over, from 0 to 1.</summary>
    public static double PassedOfWeek => Math.Clamp((Now - StartOfWeek(Week)).TotalDays / DaysAWeek, 0, 1);

    public static int Season
    {
        get
        {
            var days = Days;
            return days / DaysAWeek * SeasonsAWeek + Math.Min(days % DaysAWeek / DaysASeason, SeasonsAWeek - 1);
        }
    }

    public static DateTime Start(int season) =>
        First.AddDays(season / SeasonsAWeek * DaysAWeek + season % SeasonsAWeek * DaysASeason);

    /// <summary>How much of the running season is over, from 0 to 1.</summary>
    public static double Passed => Math.Clamp((Now - Start(Season)) / (Start(Season + 1) - Start(Season)), 0, 1);
}

/// <summary>The last one that the server has told.</summary>
sealed class LastTime
{
    public string ti = "";
}
