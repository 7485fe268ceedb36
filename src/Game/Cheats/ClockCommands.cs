namespace Game;

/// <summary>How often pictures come, and when the week ends.</summary>
static class ClockCommands
{
    const int Slowest = 30, Step = 10;

    /// <summary>Until the game ends, or he chooses another pace himself.</summary>
    [Command("shows 40, 50 or 30 pictures a second, in turn; the player's setting stays")]
    static int SetFrameRate()
    {
        UtilityGame.SetFrameRate((Application.Current.Host.FrameRate + Step) % Slowest + Slowest);
        return Application.Current.Host.FrameRate;
    }

    /// <summary>Midnight before the next Monday.</summary>
    [Command("tells when the server's week ends")]
    static string TimeEndOfWeekZoneZero()
    {
        var today = Today.Now.Date;
        return $"{today.AddDays(today.DayOfWeek == DayOfWeek.Sunday ? 1 : 8 - (int)today.DayOfWeek):yyyy-MM-dd HH:mm}";
    }
}
