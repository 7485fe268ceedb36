namespace Game;

/// The root of the main menu.
public sealed partial class SceneMainMenu : Component
{
    sealed class Arrival
    {
        public float Age;
    }

    /// The menu's age in seconds when the server told its time.
    public static ref float timeGetServerTime => ref Application.State<Arrival>().Age;

    /// The server's time in UTC, running on since it was told.
    public static DateTime CurrentTimeServerNowTimeZoneZero =>
        UtilityGame.currentTimeServerTimeZoneZero.AddSeconds(Scenes.Age - timeGetServerTime);
}
