namespace Game;

/// <summary>Knows which live events run now. An event needs both: a time on the schedule, and content to show.</summary>
public sealed partial class ServerModuleEvent
{
    public IEventSchedule schedule = new ServerSchedule();

    /// <summary>Kinds that are built and whose content is sound. Nothing before somebody has looked.</summary>
    public HashSet<LimitedEventType>? playable;

    List<EventData> listEventData = [];

    /// <summary>What is told without success leaves the last schedule as it is.</summary>
    public void GetCurrentEvent(Action<int> callback) => schedule.Ask((code, events) =>
    {
        if (code == Answer.Good) listEventData = events.FindAll(IsSound);
        callback(code);
    });

    static bool IsSound(EventData planned)
    {
        if (planned.IsSound) return true;
        Log.Warning($"The schedule of event {planned.eid} can't be read: it doesn't run.");
        return false;
    }

    public bool IsEnable(LimitedEventType kind) =>
        playable?.Contains(kind) == true
        && GetTimeStartEvent(kind, null) is { } time
        && time.isInTime(Today.Latest);

    /// <summary>The fallback when it isn't planned.</summary>
    public TimeEvent? GetTimeStartEvent(LimitedEventType kind, TimeEvent? fallback) =>
        First(kind) is { } time ? new() { timeStart = time.ts, timeEnd = time.te } : fallback;

    /// <summary>Which content it has this time; the first one when there aren't so many.</summary>
    public int GetIdEvent(LimitedEventType kind, int count) => First(kind)?.did is { } pack && pack < count ? pack : 0;

    EventTimeData? First(LimitedEventType kind) => listEventData.Find(planned => planned.eid == (int)kind)?.dt.FirstOrDefault();
}
