namespace LocalServer;

/// <summary>The server's time, its weeks, and the ladder's seasons: each week has three, of two, two and three days.</summary>
static class Calendar
{
    /// <summary>The Monday from which weeks and seasons are counted.</summary>
    static readonly DateTime First = new(2024, 1, 1);

    const int DaysAWeek = 7, DaysASeason = 2, SeasonsAWeek = 3;

    /// <summary>If the last known time lies further ahead than this, the clock was wrong then.</summary>
    static readonly TimeSpan Doubtful = TimeSpan.FromHours(1);

    /// <summary>The time in UTC. It doesn't go back when a clock is only corrected.</summary>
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

    /// <summary>The number of the arena's week, from 1.</summary>
    public static int Week => Days / DaysAWeek + 1;

    public static DateTime StartOfWeek(int week) => First.AddDays((week - 1) * DaysAWeek);

    /// <summary>How much of the week is over, from 0 to 1.</summary>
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

    /// <summary>How much of the season is over, from 0 to 1.</summary>
    public static double Passed => Math.Clamp((Now - Start(Season)) / (Start(Season + 1) - Start(Season)), 0, 1);
}

/// <summary>The last time that the server has told.</summary>
sealed class LastTime
{
    public string ti = "";
}
