namespace Game;

/// <summary>Calls after a delay. They end with their host, or with the handle they return.</summary>
public static partial class Extensions
{
    /// <summary>In game time: a paused game holds it.</summary>
    public static Routine StartDelayMethod(this Component host, float seconds, Action? action) =>
        host.Run(Delay(seconds, action));

    public static Routine StartDelayMethodRealTime(this Component host, float seconds, Action? action) =>
        host.Run(DelayReal(seconds, action));

    public static IEnumerator<Wait> Delay(float seconds, Action? action)
    {
        yield return Wait.Seconds(seconds);
        Call(action);
    }

    /// <summary>Without a delay the action runs at once.</summary>
    public static IEnumerator<Wait> DelayReal(float seconds, Action? action)
    {
        if (seconds > 0) yield return Wait.RealSeconds(seconds);
        Call(action);
    }

    static void Call(Action? action)
    {
        if (action == null) Log.Info("Call back is destroyed");
        else action();
    }
}
