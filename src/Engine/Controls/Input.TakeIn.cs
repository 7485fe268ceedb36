namespace Engine;

public sealed partial class Input
{
    /// <summary>A stick that is let go springs past its middle: so far it leads nowhere.</summary>
    const float DeadZone = 0.3f;
    const float TriggerPoint = 0.5f, LeanPoint = 0.5f;
    const string ByCode = "";

    readonly HashSet<string> down = [];

    /// <summary>The sides that sticks lean to while a window takes them.</summary>
    readonly HashSet<string> leaning = [];

    /// <summary>How far they lean. One that is held tells nothing more.</summary>
    readonly Dictionary<string, float> sticks = [];

    /// <summary>Hears of every press first.</summary>
    public ITapLayer? Taps;

    /// <summary>The text box that has the focus.</summary>
    public ITextReader? Reader;

    public Bindings Bindings = new("");

    /// <summary>Takes the next key or button, which works no control then.</summary>
    public Action<string>? NextKey;

    /// <summary>Of the pad that was used last.</summary>
    public PadLetters PadLetters;

    /// <summary>What the player used last. Moving the mouse counts as using it.</summary>
    public Device Device { get; private set; }

    /// <summary>When the player did anything for the last time, in seconds of the clock that always runs.</summary>
    public double LastUse { get; private set; }

    internal void TakeIn()
    {
        var controls = Application.State<Controls>();
        while (events.TryDequeue(out var happened))
            try { Take(happened, controls); }
            catch (Exception error) { Log.Exception(error); }
    }

    void Take(in InputEvent e, Controls controls)
    {
        Device = DeviceOf(e);
        LastUse = Clock.Real;
        switch (e.Kind)
        {
            case InputKind.KeyDown when Reader?.KeyPressed(e.Name) == true: break;
            case InputKind.KeyDown or InputKind.ButtonDown: Press(e.Name, controls); break;
            case InputKind.KeyUp or InputKind.ButtonUp: Release(e.Name, controls); break;
            case InputKind.Text: Reader?.Typed(e.Name); break;
            case InputKind.Stick: Lean(e.Name, e.X, controls); break;
            case InputKind.Trigger when e.X >= TriggerPoint: Press(e.Name, controls); break;
            case InputKind.Trigger: Release(e.Name, controls); break;
            case InputKind.Wheel: Taps?.Scrolled(Pointer, e.X); break;
            case InputKind.PointerDown: Press(e.Finger, new(e.X, e.Y), controls); break;
            case InputKind.PointerMoved: Move(e.Finger, new(e.X, e.Y)); break;
            case InputKind.PointerUp: Lift(e.Finger, new(e.X, e.Y), controls); break;
            case InputKind.PointerLost: Lose(Find(e.Finger)); break;
            case InputKind.FocusLost: ReleaseAll(controls); break;
            case InputKind.Press: controls.GoDown(e.Name, ByCode); break;
            case InputKind.Hold when Taps?.Pressed(e.Name) != true: controls.GoDown(e.Name, ByCode); break;
            case InputKind.Release: controls.GoUp(e.Name, ByCode); break;
            case InputKind.Lean: controls.Lean(e.Name, e.X, ByCode); break;
        }
    }

    Device DeviceOf(in InputEvent e) => e.Kind switch
    {
        // A window's answer to a button of the pad.
        InputKind.Hold when Device == Device.Pad => Device.Pad,
        InputKind.KeyDown or InputKind.Hold => Device.Keys,
        InputKind.ButtonDown => e.Name.StartsWith(PadKeys, StringComparison.Ordinal) ? Device.Pad : Device.Mouse,
        InputKind.Stick when Math.Abs(e.X) > LeanPoint => Device.Pad,
        InputKind.PointerDown => e.Finger == Mouse ? Device.Mouse : Device.Touch,
        InputKind.PointerMoved when e.Finger == Mouse
            && Device != Device.Touch && Pointer.Place != new System.Numerics.Vector2(e.X, e.Y) => Device.Mouse,
        _ => Device,
    };

    /// <summary>Whether a key, button or stick holds this control, also where a window takes it.</summary>
    internal bool Holds(string control) => leaning.Contains(control) || down.Any(key => Bindings.Of(key)?.Contains(control) == true);

    internal void HoldOn(string control, Controls controls)
    {
        foreach (var key in down)
            if (Bindings.Of(key)?.Contains(control) == true) controls.GoDown(control, key);
        // A pad may lie on the table with something on its stick.
        if (Device != Device.Pad) return;
        foreach (var (stick, value) in sticks)
            if (value != 0 && Bindings.Of(stick)?.Contains(control) == true) controls.Lean(control, value, stick);
    }

    void Press(string key, Controls controls)
    {
        if (!down.Add(key)) return;
        if (NextKey is { } take)
        {
            NextKey = null;
            take(key);
            return;
        }
        var names = Bindings.Of(key);
        // Named keys without a control belong to the system, such as those for volume and screenshots.
        if (names == null && key.Length > 1) return;
        foreach (var name in names ?? [])
            if (Taps?.Pressed(name) == true) return;
        if (names?.Contains(Controls.Back) != true && Taps is { TakesKeys: false } && Taps.Pressed(Controls.Any)) return;
        foreach (var name in names ?? []) controls.GoDown(name, key);
    }

    void Release(string key, Controls controls)
    {
        if (down.Remove(key)) controls.UpAll(key);
    }

    void Lean(string stick, float value, Controls controls)
    {
        if (Bindings.Of(stick) is not { } names) return;
        var beyond = sticks[stick] = MathF.CopySign(Math.Max(0, Math.Abs(value) - DeadZone) / (1 - DeadZone), value);
        foreach (var name in names)
        {
            var taken = Taps?.TakesKeys == true;
            if (taken) LeanInWindow(controls.Sides(name), value);
            else leaning.Clear();
            controls.Lean(name, taken ? 0 : beyond, stick);
        }
    }

    /// <summary>A stick that leans far enough is one press.</summary>
    void LeanInWindow((string Low, string High) sides, float value)
    {
        var side = value < 0 ? sides.Low : sides.High;
        leaning.Remove(value < 0 ? sides.High : sides.Low);
        if (Math.Abs(value) < LeanPoint) leaning.Remove(side);
        else if (leaning.Add(side)) Taps!.Pressed(side);
    }

    void ReleaseAll(Controls controls)
    {
        down.Clear();
        leaning.Clear();
        sticks.Clear();
        controls.ReleaseAll();
        foreach (var pointer in pointers) Lose(pointer);
    }
}
