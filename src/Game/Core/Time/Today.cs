namespace Game;

/// <summary>The game's one clock, and the present day: the server's, or that of the player's own calendar.</summary>
public static class Today
{
    sealed class Known
    {
        /// <summary>How far the server's clock is ahead of the machine's. Kept instead of a time, it stays right while the machine sleeps.</summary>
        public TimeSpan Ahead;
        public DateTime Day = Clock.Utc.Date;
    }

    /// <summary>No clock is right that shows an earlier day.</summary>
    public static readonly DateTime First = new(2024, 1, 1);

    static Known State => Application.State<Known>();

    /// <summary>The server's time in UTC. Until it was told, the machine's own.</summary>
    public static DateTime Now => new(Math.Clamp(Clock.Utc.Ticks + State.Ahead.Ticks, 0, DateTime.MaxValue.Ticks));

    /// <summary>The day on the player's calendar: for what he may do a few times a day.</summary>
    public static DateTime Here => (Now + (Clock.Local - Clock.Utc)).Date;

    /// <summary>The day on the server's calendar, in UTC: for gifts, turns, offers and events. `Begin` turns it, when the player comes to the menu or in the midst of a fight.</summary>
    public static DateTime OfServer => State.Day;

    /// <summary>The server's time, held at the last second of `OfServer` until the next day has begun: a window that is open at midnight stays in the old day.</summary>
    public static DateTime Latest => Now.Date > OfServer ? OfServer.AddDays(1).AddSeconds(-1) : Now;

    /// <summary>Until the server's midnight; nothing once it has passed.</summary>
    public static TimeSpan Left => Now < OfServer.AddDays(1) ? OfServer.AddDays(1) - Now : default;

    /// <summary>The server has told its time.</summary>
    public static void Set(DateTime now) => State.Ahead = now - Clock.Utc;

    /// <summary>A new day has begun.</summary>
    public static void Begin() => State.Day = Now.Date;
}
