using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>One running game. Everything that lasts for the process hangs on it.</summary>
public sealed partial class Application : IDisposable
{
    [ThreadStatic] static Application? current;

    /// <summary>Follows the work that the game sends to other threads.</summary>
    static readonly AsyncLocal<Application?> sender = new();

    readonly Dictionary<Type, object> states = [];
    readonly ConcurrentQueue<Action> posted = new();

    /// <summary>The game that runs on this thread.</summary>
    public static Application Current =>
        current ?? throw new InvalidOperationException("No game runs on this thread.");

    public static bool IsRunning => current != null;

    /// <summary>The game that this thread runs or works for.</summary>
    internal static Application? Served => current ?? sender.Value;

    /// <summary>Until this call Skia draws as for the oldest processors. No thread may be drawing meanwhile.</summary>
    static Application() => SKGraphics.Init();

    public readonly Clock Clock = new();
    public readonly Log Log = new();
    public readonly Input Input = new();
    public readonly Host Host;
    public readonly Preferences Preferences;
    internal readonly Life Life = new();
    internal readonly Routines Routines = new();
    internal readonly TimedCalls TimedCalls = new();
    internal readonly Notice<float> EachFrame = new(), EachStep = new();

    /// <summary>`last` is what an earlier run without a file kept.</summary>
    public Application(Host host, Preferences? last = null)
    {
        TakeThread();
        Host = host;
        Input.Taps = State<Touches>();
        Preferences = host.SaveFile == "" ? new(last) : new(host.SaveFile, host.Version);
    }

    void TakeThread()
    {
        if (current != this) current = sender.Value = this;
    }

    /// <summary>The one object of type T of the running game, made on first use.</summary>
    public static T State<T>() where T : class, new()
    {
        var states = Current.states;
        if (states.TryGetValue(typeof(T), out var state)) return (T)state;
        var made = new T();
        states[typeof(T)] = made;
        return made;
    }

    /// <summary>Brings work from other threads back: the call is made at the start of the next frame.</summary>
    public void Post(Action call) => posted.Enqueue(call);

    /// <summary>Told true when the window is minimised, which stops the frames, and false when it is back.</summary>
    public readonly Notice<bool> Paused = new();

    /// <summary>Told true when the keyboard goes to another window or the pad is gone, and false when the keyboard is back. The game runs on.</summary>
    public readonly Notice<bool> FocusLost = new();

    /// <summary>What was held down is released.</summary>
    public void LoseFocus()
    {
        Input.FocusLost();
        FocusLost.Send(true);
    }

    public bool Quitting { get; private set; }

    /// <summary>Ends the game after this frame.</summary>
    public void Quit() => Quitting = true;

    public void Dispose()
    {
        TakeThread();
        Quitting = true;
        State<Scenes>().EndAll();
        Preferences.Dispose();
        State<Web>().Dispose();
        // There is no other frame for it, and who listens may ask for the time.
        Log.TellWritten();
        current = sender.Value = null;
    }
}
