namespace Game;

/// <summary>A service that hears what players do. The game never tells it who a player is.</summary>
public interface IAnalytics
{
    /// <summary>Answers, from any thread, whether the service wants to listen.</summary>
    void Prepare(Action<bool> ready);

    void Send(string eventName, params ReadOnlySpan<Tracked> values);

    void SetProperty(string name, string value);
}

/// <summary>A value of an event: a text or a number.</summary>
public readonly record struct Tracked(string Name, object Value);
