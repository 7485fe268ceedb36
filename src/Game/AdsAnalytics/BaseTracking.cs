namespace Game;

/// Analytics. No service hears of the player; developers read along in the log.
public class BaseTracking : SingletonMonoDontDestroy<BaseTracking>
{
    /// Writes every event down.
    public bool isLogged;

    public virtual void Init() { }

    public void TabToPlay() => LogEvent("tab_to_play");

    public void StartSession(int count) => LogEvent("af_session", count);

    public void TutorialEvent(string eventName) => LogEvent(eventName);

    void LogEvent(string eventName, object? value = null)
    {
        if (isLogged) Log.Info($"Tracked: {eventName} {value}");
    }
}
