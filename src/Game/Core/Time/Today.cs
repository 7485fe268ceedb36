namespace Game;

/// <summary>The present day. It depends on whose midnight counts.</summary>
public static class Today
{
    /// <summary>The player's own midnight: for what he may do a few times a day.</summary>
    public static DateTime Here => Clock.Local.Date;

    /// <summary>The server's, in UTC: for gifts, turns, offers and events. It turns when the menu asks for the time.</summary>
    public static DateTime OfServer => UtilityGame.currentTimeServerTimeZoneZero.Date;

    /// <summary>Until the server's midnight; nothing once it has passed.</summary>
    public static TimeSpan Left =>
        OfServer.AddDays(1) - SceneMainMenu.CurrentTimeServerNowTimeZoneZero is var left && left > TimeSpan.Zero ? left : default;
}
