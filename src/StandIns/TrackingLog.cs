using Game;

namespace StandIns;

/// <summary>Stands in for analytics. Developers' builds write events into the log, players' builds drop them.</summary>
public sealed class TrackingLog : IAnalytics
{
    public void Prepare(Action<bool> ready) => ready(true);

    public void Send(string eventName, params ReadOnlySpan<Tracked> values) => Log.Info($"Tracked: {Tracked.Line(eventName, values)}");

    public void SetProperty(string name, string value) => Log.Info($"Tracked: {name} is {value}");
}
