namespace Engine;

/// <summary>One state of a motion. Keys are a time and a value; between them everything flows.</summary>
public sealed class MotionState
{
    [Stored] string name = "";
    [Stored] float length;
    [Stored] bool loop;
    [Stored] List<MotionLine> lines = [];
    [Stored] List<MotionCall> calls = [];

    MotionState() { }

    public MotionState(string name, float length, bool loop = false) =>
        (this.name, this.length, this.loop) = (name, length, loop && length > 0);

    public string Name => name;

    /// <summary>Away from where it stands, in its own units.</summary>
    public MotionState Move(SceneObject target, params (float Time, float X, float Y)[] keys) =>
        With(new MovedLine
        {
            Target = target,
            X = Flow([.. keys.Select(k => (k.Time, k.X))]),
            Y = Flow([.. keys.Select(k => (k.Time, k.Y))]),
        });

    /// <summary>Times its own scale.</summary>
    public MotionState Scale(SceneObject target, params (float Time, float Scale)[] keys) =>
        With(new ScaledLine { Target = target, Scale = Flow(keys) });

    /// <summary>Away from how it lies, in degrees, counter-clockwise.</summary>
    public MotionState Turn(SceneObject target, params (float Time, float Degrees)[] keys) =>
        With(new TurnedLine { Target = target, Turn = Flow(keys) });

    /// <summary>Times its own alpha.</summary>
    public MotionState Fade(Drawable target, params (float Time, float Alpha)[] keys) =>
        With(new FadedLine { Target = target, Alpha = Flow(keys) });

    /// <summary>How much of it is there.</summary>
    public MotionState Fill(Picture target, params (float Time, float Share)[] keys) =>
        With(new FilledLine { Target = target, Share = Flow(keys) });

    /// <summary>From one colour to another.</summary>
    public MotionState Tint(Drawable target, Colour from, Colour to, params (float Time, float Share)[] keys) =>
        With(new TintedLine { Target = target, From = from, To = to, Share = Flow(keys) });

    /// <summary>One picture after another; the last one stays.</summary>
    public MotionState Frames(Picture target, float aSecond, params string[] sprites) =>
        With(new FramedLine { Target = target, ASecond = aSecond, Sprites = sprites });

    public MotionState Call(float time, Action method)
    {
        calls.Insert(calls.FindLastIndex(c => c.Time <= time) + 1, new() { Time = time, Method = method });
        return this;
    }

    MotionState With(MotionLine line)
    {
        lines.Add(line);
        return this;
    }

    Course Flow((float Time, float Value)[] keys) =>
        new(0, [.. keys.Select(k => new Point(k.Time, k.Value, Ease.Smooth))], loop ? length : 0);

    internal void Start()
    {
        foreach (var line in lines) line.Start();
        Show(0);
    }

    internal void Show(double time)
    {
        var at = (float)(loop ? time % length : Math.Min(time, length));
        foreach (var line in lines) line.Show(at);
    }

    internal bool HasEnded(double time) => !loop && time >= length;

    internal void Undo()
    {
        foreach (var line in lines) line.Undo();
    }

    /// <summary>The call of this number, counted through all passes, if it is due by then.</summary>
    internal Action? DueCall(int number, double time)
    {
        if (calls.Count == 0 || !loop && number >= calls.Count) return null;
        var call = calls[number % calls.Count];
        return number / calls.Count * length + call.Time <= time ? call.Method : null;
    }
}

sealed class MotionCall
{
    public float Time;
    public Action Method = null!;
}
