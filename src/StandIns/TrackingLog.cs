using Game;

namespace StandIns;

/// <summary>Stands in for analytics. Developers' builds write events into the log, players' builds drop them.</summary>
public sealed class TrackingLog : IAnalytics
{
    public void Prepare(Action<bool> ready) => ready(true);

    public void Send(string eventName, params ReadOnlySpan<Tracked> values)
    {
        var line = $"Tracked: {eventName}";
        foreach (var (name, value) in values) line += $" {name}={value}";
        Log.Info(line);
    }

    public void SetProperty(string name, string value) => Log.Info($"Tracked: {name} is {value}");
}
