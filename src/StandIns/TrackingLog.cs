using Game;

namespace StandIns;

/// <summary>Nothing leaves this machine: developers read along in the log, and players' builds forget it.</summary>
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
