namespace Engine;

/// <summary>A game without a window, as fast as the processor allows: how battles are tested.</summary>
public sealed class Headless : IDisposable
{
    const double LongestWait = 600;

    public Application Application { get; private set; }
    readonly StillHost host;
    readonly int seed;
    readonly List<string> failures = [], expected = [];

    Headless(StillHost host, int seed)
    {
        this.host = host;
        this.seed = seed;
        Application = Begin(null);
    }

    Application Begin(Preferences? last)
    {
        var application = new Application(host, last);
        Dice.Seed(seed);
        Log.Written.Add(entry =>
        {
            if (entry.Level == LogLevel.Exception && !expected.Exists(entry.Text.Contains))
                failures.Add(entry.Text + "\n" + entry.Trace);
        });
        return application;
    }

    /// <summary>Empty preferences, a fixed calendar, no network.</summary>
    public static Headless Start(int seed = 1, params IAssetSource[] content) => new(new StillHost { Content = content }, seed);

    /// <summary>The same, but its requests leave the program.</summary>
    public static Headless StartOnline(int seed = 1, params IAssetSource[] content) =>
        new(new StillHost { Content = content, HasNetwork = true }, seed);

    /// <summary>Quits, and starts the game again on the same preferences. The calendar runs on.</summary>
    public void Restart()
    {
        host.Started = host.Utc;
        Dispose();
        Application = Begin(Application.Preferences);
    }

    /// <summary>The game is killed between two frames: what quitting would still save is lost.</summary>
    public void Kill()
    {
        host.Started = host.Utc;
        // What a test has just done belongs to the frame that has ended.
        Application.Preferences.Flush();
        var saved = new Preferences(Application.Preferences);
        Dispose();
        Application = Begin(saved);
    }

    /// <summary>Moves the calendar on, or back; no game time passes.</summary>
    public void Later(TimeSpan time) => host.Started += time;

    /// <summary>The player's own clock is so many hours ahead of UTC.</summary>
    public void Fly(double zone) => host.Zone = TimeSpan.FromHours(zone);

    /// <summary>Changes to a scene and runs its first frame.</summary>
    public void Load(string scene)
    {
        Scenes.Load(scene);
        Frames(1);
    }

    public void Frames(int count)
    {
        for (var i = 0; i < count; i++) Application.Step();
        ThrowFailures();
    }

    public void Run(double seconds) => Frames((int)Math.Round(seconds / Clock.Step));

    /// <summary>Steps until the test holds; too long a wait is a failure.</summary>
    public void RunUntil(Func<bool> test, double seconds = LongestWait)
    {
        for (var left = seconds; !test(); left -= Clock.Step)
        {
            if (left <= 0) throw new TimeoutException($"Nothing came of it within {seconds} s.");
            Frames(1);
        }
    }

    public Image Capture() => Application.Capture();

    /// <summary>Taps on the middle of a widget, as a player would: what lies over it takes the tap.</summary>
    public void Tap(Widget widget)
    {
        Touch(widget);
        LetGo(widget);
        Frames(1);
    }

    public void Touch(Widget widget) => Application.Input.PointerDown(Input.Mouse, widget.Middle.X, widget.Middle.Y);

    public void LetGo(Widget widget) => Application.Input.PointerUp(Input.Mouse, widget.Middle.X, widget.Middle.Y);

    /// <summary>Announces a logged exception, which would fail the test otherwise.</summary>
    public void Expect(string text) => expected.Add(text);

    void ThrowFailures()
    {
        Application.Log.TellWritten();
        if (failures.Count == 0) return;
        var text = string.Join("\n", failures);
        failures.Clear();
        throw new InvalidOperationException(text);
    }

    /// <summary>Quits. What goes wrong then is a failure, too.</summary>
    public void Dispose()
    {
        Application.Dispose();
        ThrowFailures();
    }

    /// <summary>The calendar runs with the game's real time.</summary>
    sealed class StillHost : Host
    {
        public DateTime Started = new(2026, 1, 5, 12, 0, 0, DateTimeKind.Utc);

        public override DateTime Utc => Started.AddSeconds(Clock.Real);
        public TimeSpan Zone;
        public override DateTime Local => DateTime.SpecifyKind(Utc + Zone, DateTimeKind.Local);
    }
}
