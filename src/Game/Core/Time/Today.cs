namespace Game;

/// <summary>The game's one clock, and the present day. That depends on whose midnight counts.</summary>
public static class Today
{
    sealed class Known
    {
        /// <summary>Of the server's clock, before the machine's: so it runs on through all scenes, and while the machine sleeps.</summary>
        public TimeSpan Ahead;
        public DateTime Day = Clock.Utc.Date;
    }

    static Known State => Application.State<Known>();

    /// <summary>The server's time in UTC. Until it was told, the machine's own.</summary>
    public static DateTime Now => new(Math.Clamp(Clock.Utc.Ticks + State.Ahead.Ticks, 0, DateTime.MaxValue.Ticks));

    /// <summary>The player's own midnight: for what he may do a few times a day.</summary>
    public static DateTime Here => Clock.Local.Date;

    /// <summary>The server's, in UTC: for gifts, turns, offers and events. It turns when the player comes to the menu, and in the midst of a fight.</summary>
    public static DateTime OfServer => State.Day;

    /// <summary>The server's time, but never past the day that has begun: who sits in a window at midnight ends in the old day.</summary>
    public static DateTime Latest => Now.Date > OfServer ? OfServer.AddDays(1).AddSeconds(-1) : Now;

    /// <summary>Until the server's midnight; nothing once it has passed.</summary>
    public static TimeSpan Left => OfServer.AddDays(1) - Now is var left && left > TimeSpan.Zero ? left : default;

    /// <summary>The server has told its time.</summary>
    public static void Set(DateTime now) => State.Ahead = now - Clock.Utc;

    /// <summary>The day that the calendar says is the present one.</summary>
    public static void Begin() => State.Day = Now.Date;
}
