using System.Collections.Concurrent;

namespace Engine;

/// One running game. Everything that lasts for the process hangs on it.
public sealed partial class Application : IDisposable
{
    [ThreadStatic] static Application? current;

    /// Follows the work that the game sends to other threads.
    static readonly AsyncLocal<Application?> sender = new();

    readonly Dictionary<Type, object> states = [];
    readonly ConcurrentQueue<Action> posted = new();

    /// The game that runs on this thread.
    public static Application Current =>
        current ?? throw new InvalidOperationException("No game runs on this thread.");

    public static bool IsRunning => current != null;

    /// The game that this thread runs or works for.
    internal static Application? Served => current ?? sender.Value;

    public readonly Clock Clock = new();
    public readonly Log Log = new();
    public readonly Input Input = new();
    public readonly Host Host;
    public readonly Preferences Preferences;
    internal readonly Life Life = new();
    internal readonly Routines Routines = new();
    internal readonly TimedCalls TimedCalls = new();
    internal readonly Notice<float> EachFrame = new(), EachStep = new();

    /// `last` is what an earlier run without a file kept.
    public Application(Host host, Preferences? last = null)
    {
        TakeThread();
        Host = host;
        Input.Taps = State<Touches>();
        Preferences = host.SaveFile == "" ? new(last) : new(host.SaveFile);
    }

    void TakeThread()
    {
        if (current != this) current = sender.Value = this;
    }

    /// The one object of type T of the running game, made on first use.
    public static T State<T>() where T : class, new()
    {
        var states = Current.states;
        if (states.TryGetValue(typeof(T), out var state)) return (T)state;
        var made = new T();
        states[typeof(T)] = made;
        return made;
    }

    /// Brings work from other threads back: the call is made at the start of the next frame.
    public void Post(Action call) => posted.Enqueue(call);

    /// Told true when the window is minimised, which stops the frames, and false when it is back.
    public readonly Notice<bool> Paused = new();

    /// Told true when the window loses the keyboard, and false when it has it again. The game runs on.
    public readonly Notice<bool> FocusLost = new();

    public bool Quitting { get; private set; }

    /// Ends the game after this frame.
    public void Quit() => Quitting = true;

    public void Dispose()
    {
        TakeThread();
        Quitting = true;
        State<Scenes>().EndAll();
        Preferences.Dispose();
        State<Web>().Dispose();
        current = sender.Value = null;
    }
}
