namespace Engine;

/// <summary>What the player asks of the game, by name, whatever device he uses.</summary>
public sealed partial class Controls
{
    /// <summary>Works while all others are locked.</summary>
    public const string Back = "Back";

    /// <summary>Presses the button that a window suggests.</summary>
    public const string Confirm = "Confirm";

    /// <summary>For a tap area that every key and button presses, as long as no window is open and they don't lead back.</summary>
    public const string Any = "Any";

    /// <summary>Lead through windows.</summary>
    public const string Left = "Horizontal-", Right = "Horizontal+", Up = "Vertical-", Down = "Vertical+";

    /// <summary>The tab after the chosen one and the one before; and out of the window.</summary>
    public const string Next = "Next", Previous = "Previous", Leave = "Leave";

    readonly OrderedDictionary<string, Control> controls = [];
    readonly Dictionary<string, ControlAxis> axes = [];
    bool locked;

    static Controls Now => Application.State<Controls>();

    public static bool Held(string name) => Now.Find(name).Held;

    /// <summary>In the frame of the press only.</summary>
    public static bool Pressed(string name) => Now.Find(name).Pressed;

    /// <summary>The frame of the last press.</summary>
    public static long PressedAt(string name) => Now.Find(name).PressedAt;

    /// <summary>Held, or pressed so few frames ago: what came a little early still counts.</summary>
    public static bool Asked(string name, int frames)
    {
        var control = Now.Find(name);
        return !control.Spent && (control.Held || control.PressedAt >= 0 && Clock.Frame - control.PressedAt <= frames);
    }

    /// <summary>What was asked for has begun: `Asked` answers no until the next press.</summary>
    public static void Spend(string name) => Now.Find(name).Spent = true;

    /// <summary>-1 to 1. Its sides are controls too: "Horizontal-" and "Horizontal+".</summary>
    public static float Axis(string name) => Now.FindAxis(name).Value;

    /// <summary>The same; of an axis that rests, the side that was pressed last, if that was so few frames ago.</summary>
    public static float Axis(string name, int frames) => Now.FindAxis(name).Within(frames);

    /// <summary>A key or stick that leads there, and was moved while nobody listened, counts from now on.</summary>
    public static void GoOn(string axis)
    {
        var (low, high) = Now.Sides(axis);
        foreach (var control in (string[])[low, high, axis]) Application.Current.Input.HoldOn(control, Now);
    }

    /// <summary>Told with the control's name; a leaning stick presses the side it leans to.</summary>
    public static Notice<string> WentDown => Now.wentDown;
    readonly Notice<string> wentDown = new();

    public static Notice<string> WentUp => Now.wentUp;
    readonly Notice<string> wentUp = new();

    /// <summary>Silences every control but "Back" and releases what is held. Tap areas that name a control still hear it.</summary>
    public static bool Locked
    {
        get => Now.locked;
        set
        {
            if (value && !Now.locked) Now.ReleaseAll(except: Back);
            Now.locked = value;
        }
    }

    Control Find(string name)
    {
        if (!controls.TryGetValue(name, out var control)) controls[name] = control = new(name);
        return control;
    }

    ControlAxis FindAxis(string name)
    {
        if (!axes.TryGetValue(name, out var axis)) axes[name] = axis = new(Find(name + "-"), Find(name + "+"));
        return axis;
    }

    internal (string Low, string High) Sides(string axis)
    {
        var found = FindAxis(axis);
        return (found.Low.Name, found.High.Name);
    }

    bool Silent(string name) => locked && name != Back;

    internal void GoDown(string name, string holder)
    {
        if (!Silent(name) && Find(name).Hold(holder)) wentDown.Send(name);
    }

    internal void GoUp(string name, string holder)
    {
        if (Find(name).Release(holder)) wentUp.Send(name);
    }

    /// <summary>Ends what a key or button holds, however it was bound when it went down.</summary>
    internal void UpAll(string holder)
    {
        for (var i = 0; i < controls.Count; i++) GoUp(controls.GetAt(i).Key, holder);
    }

    internal void Lean(string name, float value, string holder)
    {
        if (Silent(name)) return;
        var axis = FindAxis(name);
        axis.Lean = Math.Clamp(value, -1, 1);
        if (value <= 0) GoUp(axis.High.Name, holder);
        if (value >= 0) GoUp(axis.Low.Name, holder);
        if (value != 0) GoDown(value > 0 ? axis.High.Name : axis.Low.Name, holder);
    }

    internal void ReleaseAll(string except = "")
    {
        foreach (var axis in axes.Values) axis.Lean = 0;
        for (var i = 0; i < controls.Count; i++)
        {
            var control = controls.GetAt(i).Value;
            if (control.Name != except && control.ReleaseAll()) wentUp.Send(control.Name);
        }
    }
}
