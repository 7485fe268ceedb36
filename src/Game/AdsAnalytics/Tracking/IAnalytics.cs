namespace Game;

/// <summary>A service that hears what players do. The game never tells it who a player is.</summary>
public interface IAnalytics
{
    /// <summary>Answers, from any thread, whether the service wants to listen.</summary>
    void Prepare(Action<bool> ready);

    void Send(string eventName, params ReadOnlySpan<Tracked> values);

    void SetProperty(string name, string value);

    /// <summary>Whether it may gather anything. It may, until it is told otherwise.</summary>
    void Collect(bool isAllowed) { }
}

/// <summary>A value of an event: a text or a number.</summary>
public readonly record struct Tracked(string Name, object Value)
{
    /// <summary>For logs.</summary>
    public static string Line(string eventName, ReadOnlySpan<Tracked> values)
    {
        var line = eventName;
        foreach (var (name, value) in values) line += $" {name}={value}";
        return line;
    }
}
