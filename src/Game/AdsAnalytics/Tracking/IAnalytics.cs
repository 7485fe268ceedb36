namespace Game;

/// <summary>Who hears what players do. The game names no player to him, and keeps no key of his.</summary>
public interface IAnalytics
{
    /// <summary>Tells, from any thread, whether he will listen.</summary>
    void Prepare(Action<bool> ready);

    void Send(string eventName, params ReadOnlySpan<Tracked> values);

    void SetProperty(string name, string value);
}

/// <summary>A named value of an event: a text or a number.</summary>
public readonly record struct Tracked(string Name, object Value);
