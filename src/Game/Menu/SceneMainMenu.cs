namespace Game;

/// The root of the main menu.
public sealed partial class SceneMainMenu : SingletonMono<SceneMainMenu>
{
    /// The menu's age in seconds when the server told its time. 0 until then.
    public float timeGetServerTime;

    /// The server's time in UTC, running on since it was told.
    public static DateTime CurrentTimeServerNowTimeZoneZero =>
        UtilityGame.currentTimeServerTimeZoneZero.AddSeconds(Scenes.Age - (IsNull ? 0 : Instance.timeGetServerTime));
}
