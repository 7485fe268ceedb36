namespace Engine;

public sealed partial class Input
{
    const float DeadZone = 0.2f, TriggerPoint = 0.5f;
    const string ByCode = "";

    readonly HashSet<string> down = [];

    /// Hears of every press first.
    public ITapLayer? Taps;

    /// The text box that has the focus.
    public ITextReader? Reader;

    public Bindings Bindings = new("");

    /// The last press came from a finger on the screen, not from a key, a mouse or a pad.
    public bool ByTouch { get; private set; }

    internal void TakeIn()
    {
        var controls = Application.State<Controls>();
        while (events.TryDequeue(out var happened))
            try { Take(happened, controls); }
            catch (Exception error) { Log.Exception(error); }
    }

    void Take(in InputEvent e, Controls controls)
    {
        if (e.Kind is InputKind.KeyDown or InputKind.ButtonDown or InputKind.PointerDown)
            ByTouch = e.Kind == InputKind.PointerDown && e.Finger != Mouse;
        switch (e.Kind)
        {
            case InputKind.KeyDown when Reader != null: Reader.KeyPressed(e.Name); break;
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
            case InputKind.Press: controls.Down(e.Name, ByCode); break;
            case InputKind.Hold when Taps?.Pressed(e.Name) != true: controls.Down(e.Name, ByCode); break;
            case InputKind.Release: controls.Up(e.Name, ByCode); break;
            case InputKind.Lean: controls.Lean(e.Name, e.X, ByCode); break;
        }
    }

    void Press(string key, Controls controls)
    {
        if (!down.Add(key) || Bindings.Of(key) is not { } names) return;
        foreach (var name in names)
            if (Taps?.Pressed(name) == true) return;
        foreach (var name in names) controls.Down(name, key);
    }

    void Release(string key, Controls controls)
    {
        if (down.Remove(key)) controls.UpAll(key);
    }

    void Lean(string stick, float value, Controls controls)
    {
        if (Bindings.Of(stick) is not { } names) return;
        var beyond = Math.Max(0, Math.Abs(value) - DeadZone) / (1 - DeadZone);
        foreach (var name in names) controls.Lean(name, MathF.CopySign(beyond, value), stick);
    }

    void ReleaseAll(Controls controls)
    {
        down.Clear();
        controls.ReleaseAll();
        foreach (var pointer in pointers) Lose(pointer);
    }
}
