namespace Game;

/// <summary>Knows which live events run now. An event needs both: a time on the schedule, and content to show.</summary>
public sealed partial class ServerModuleEvent
{
    public IEventSchedule schedule = new ServerSchedule();

    /// <summary>Events whose content can run. Nothing until the content was checked.</summary>
    public HashSet<LimitedEventType>? playable;

    List<EventData> listEventData = [];

    /// <summary>Asks for the schedule. Without a good answer the last one stays.</summary>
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

    /// <summary>The time of the event, or `fallback` when it isn't planned.</summary>
    public TimeEvent? GetTimeStartEvent(LimitedEventType kind, TimeEvent? fallback) =>
        First(kind) is { } time ? new() { timeStart = time.ts, timeEnd = time.te } : fallback;

    /// <summary>The number of the pack that the event has this time. 0 when there aren't so many.</summary>
    public int GetIdEvent(LimitedEventType kind, int count) => First(kind)?.did is { } pack && pack < count ? pack : 0;

    EventTimeData? First(LimitedEventType kind) => listEventData.Find(planned => planned.eid == (int)kind)?.dt.FirstOrDefault();
}
