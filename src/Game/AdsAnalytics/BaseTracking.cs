namespace Game;

/// <summary>Analytics. No service hears of the player; developers read along in the log.</summary>
public class BaseTracking : SingletonMonoDontDestroy<BaseTracking>
{
    /// <summary>Writes every event down.</summary>
    public bool isLogged;

    public virtual void Init() { }

    public void TabToPlay() => LogEvent("tab_to_play");

    public void StartSession(int count) => LogEvent("af_session", count);

    public void TutorialEvent(string eventName) => LogEvent(eventName);

    /// <summary>A stage was won, for the first time or again.</summary>
    public void PlayMap(TypeLevelMap difficulty, int mapId, int stageId, bool first)
    {
        if (first) LogEvent("unlock_map", $"{difficulty} {mapId + 1} {stageId + 1}");
        LogEvent("play_map", $"{difficulty} {(mapId + 1) * 100}{stageId + 1} {first}");
        if (first) LogEvent("unlock_stage", UtilityGame.GetStageId(difficulty, mapId, stageId));
    }

    public void StageStart(int stage) => LogEvent("stage_start", stage);

    public void StageEnd(int stage, bool isWin) => LogEvent(isWin ? "stage_won" : "stage_lost", stage);

    void LogEvent(string eventName, object? value = null)
    {
        if (isLogged) Log.Info($"Tracked: {eventName} {value}");
    }
}
