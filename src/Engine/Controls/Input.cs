namespace Engine;

/// <summary>
/// Where keyboard, mouse, fingers and pads come in. May be called at any time between two frames;
/// the next frame takes everything over, in order.
/// </summary>
public sealed partial class Input
{
    /// <summary>The finger number of the mouse; fingers on a screen have others.</summary>
    public const long Mouse = 0;

    /// <summary>How the names of a pad's buttons begin.</summary>
    internal const string PadKeys = "Pad";

    readonly Queue<InputEvent> events = new();

    internal void Add(InputEvent happened) => events.Enqueue(happened);

    /// <summary>Names without blanks: "A", "1", "Left", "Return", "KeypadEnter". Repeats of a held key may come too.</summary>
    public void KeyDown(string key) => Add(new(InputKind.KeyDown, key));
    public void KeyUp(string key) => Add(new(InputKind.KeyUp, key));
    public void TextTyped(string text) => Add(new(InputKind.Text, text));

    /// <summary>Buttons of pads and the mouse's other buttons: "PadSouth", "MouseRight".</summary>
    public void ButtonDown(string button) => Add(new(InputKind.ButtonDown, button));
    public void ButtonUp(string button) => Add(new(InputKind.ButtonUp, button));

    /// <summary>One way of a stick, -1 to 1: "PadLeftX".</summary>
    public void Stick(string stick, float value) => Add(new(InputKind.Stick, stick, X: value));

    /// <summary>0 to 1; a button from its middle on: "PadRightTrigger".</summary>
    public void Trigger(string trigger, float value) => Add(new(InputKind.Trigger, trigger, X: value));

    /// <summary>A finger or the mouse's left button, in units of the interface.</summary>
    public void PointerDown(long finger, float x, float y) => Add(new(InputKind.PointerDown, "", finger, x, y));
    public void PointerMoved(long finger, float x, float y) => Add(new(InputKind.PointerMoved, "", finger, x, y));
    public void PointerUp(long finger, float x, float y) => Add(new(InputKind.PointerUp, "", finger, x, y));

    /// <summary>The system took the finger away: no tap.</summary>
    public void PointerLost(long finger) => Add(new(InputKind.PointerLost, "", finger));

    public void Wheel(float steps) => Add(new(InputKind.Wheel, X: steps));

    /// <summary>The keyboard or the pad is gone: everything held is released.</summary>
    public void FocusLost() => Add(new(InputKind.FocusLost));
}
