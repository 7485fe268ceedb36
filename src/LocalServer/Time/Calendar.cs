namespace LocalServer;

/// <summary>The server's time, its weeks, and the ladder's seasons: each week has three, of two, two and three days.</summary>
static class Calendar
{
    /// <summary>The Monday from which weeks and seasons are counted.</summary>
    static readonly DateTime First = new(2024, 1, 1);

    const int DaysAWeek = 7, DaysASeason = 2, SeasonsAWeek = 3;

    /// <summary>The time in UTC. It goes on as before while the clock is behind.</summary>
    public static DateTime Now
    {
        get
        {
            var last = Book<LastTime>.Page;
            last.Follow(Clock.Utc);
            return UtilityGame.ConvertStringTime(last.ti);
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

    /// <summary>The last time that was surely right: before that day, or before the last days without a visit. The clock may have run ahead since.</summary>
    public string before = "";

    /// <summary>What the clock showed when it was last found to be behind.</summary>
    public string behind = "";

    /// <summary>Takes the clock's time. While it is behind, the last one runs on; from the second day on, a date that can be is believed all the same.</summary>
    public void Follow(DateTime now)
    {
        var last = Read(ti, now);
        var (sure, seen) = (Read(before, last), Read(behind, now));
        var isBehind = now.Date < last.Date && now.Date < sure.Date;
        if (isBehind && (now < Today.First || now.Date == seen.Date))
        {
            var passed = Math.Clamp((now - seen).Ticks, 0, TimeSpan.TicksPerDay);
            (ti, behind) = (Calendar.Text(last.AddTicks(passed)), Calendar.Text(now));
            return;
        }
        // Days that follow a leap are as doubtful as the leap.
        var hadLeapt = (last.Date - sure.Date).Days > 1;
        if ((now.Date - last.Date).Days > (hadLeapt ? 1 : 0)) before = ti;
        (ti, behind) = (Calendar.Text(now), "");
    }

    static DateTime Read(string text, DateTime other) => TimeText.TryRead(text, out var time) ? time : other;
}
