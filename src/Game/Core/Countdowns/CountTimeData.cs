namespace Game;

/// <summary>The clock of a countdown.</summary>
public enum TypeCountTime { Server_GMT_0, LocalTime }

/// <summary>One countdown.</summary>
public sealed class CountTimeData(TypeCountTime type, DateTime timeEnd, Action<TimeSpan>? actionPerTime, int timeRepeatCall)
{
    const int EveryTick = -1;

    public TypeCountTime type = type;
    public DateTime timeEnd = timeEnd;
    /// <summary>Seconds between calls; -1 is every tick, 0 never.</summary>
    public int timeToCallAction = timeRepeatCall;
    public Action<TimeSpan>? actionPerTime = actionPerTime;
    /// <summary>Never below zero.</summary>
    public TimeSpan remainingTime;

    /// <summary>Each callback is called, whatever the ones before it do.</summary>
    public void CallAction()
    {
        foreach (var call in Delegate.EnumerateInvocationList(actionPerTime))
            try { call(remainingTime); }
            catch (Exception error) { Log.Exception(error); }
    }

    internal void Refresh()
    {
        var now = type == TypeCountTime.Server_GMT_0 ? Today.Now : Clock.Local;
        remainingTime = timeEnd > now ? timeEnd - now : TimeSpan.Zero;
    }

    internal bool IsDue(int tick) =>
        timeToCallAction == EveryTick || timeToCallAction > 0 && tick % timeToCallAction == 0;
}
