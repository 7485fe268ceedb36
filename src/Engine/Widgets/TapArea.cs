using System.Numerics;

namespace Engine;

/// <summary>Lets the widget on its object take touches: the topmost area gets them and no other.</summary>
public class TapArea : Drawable
{
    const float HoldTime = 0.5f;

    /// <summary>Two presses in so few frames are a double click, and mean one. Who presses more slowly means two.</summary>
    public const int Twice = 18;

    /// <summary>A test of its own for points inside the widget, in its object's space.</summary>
    public Func<Vector2, bool>? Hit;

    /// <summary>While it is shown, a key or pad press of this control is a tap on its middle and nothing else.</summary>
    public string Control = "";

    /// <summary>Left and right move this slider while the keys are here.</summary>
    public Slider? Turns;

    /// <summary>It is chosen already: Enter goes on instead, with what "Confirm" presses.</summary>
    public bool Chosen;

    /// <summary>One of a group with a chosen one: keys that come here choose it.</summary>
    public bool ChosenByKeys;

    /// <summary>A press costs something. Keys come here only when they are led, and go on to what is free.</summary>
    public bool Costs;

    /// <summary>Between it and the frame of the keys. Where others lie close by, a usual one would run across them.</summary>
    public float RoomAbove = Focus.Room, RoomBelow = Focus.Room, RoomBeside = Focus.Room;

    /// <summary>
    /// A finger or the mouse goes down on it; goes up again, wherever it is then; has done both here;
    /// stays down for a while.
    /// </summary>
    public readonly Notice Pressed = new(), Released = new(), Tapped = new(), Held = new();

    /// <summary>The finger that went down on it has moved so far, in units of the interface.</summary>
    public readonly Notice<Vector2> Dragged = new();

    /// <summary>A drag moves over it, wherever it began.</summary>
    public readonly Notice DraggedOver = new();

    /// <summary>The mouse came over it or left it.</summary>
    public readonly Notice<bool> Hovered = new();

    /// <summary>All at a place of the interface, topmost first.</summary>
    public static List<TapArea> Under(Vector2 place) => Touches.Now.Under(place);

    /// <summary>Nothing but the given area lies over its middle.</summary>
    public bool IsFree(TapArea but) =>
        Get<Widget>() is { } widget && Under(widget.Middle).Find(area => area != but) is { } top
        && (top == this || top.Object.IsBelow(Object));

    /// <summary>The finger on it.</summary>
    public Pointer? Finger { get; private set; }

    /// <summary>Where that finger is, in its object's space.</summary>
    public Vector2 TouchPlace => Finger is { } finger ? Own(finger.Place) : default;

    Vector2 Own(Vector2 place) => Vector3.Transform(new(place * Screen.Unit, 0), Object.FromScene).Flat();

    internal bool Contains(Vector2 place) =>
        Get<Widget>() is { } widget && widget.Covers(place) && Hit?.Invoke(Own(place)) != false;

    /// <summary>Whether the touch is a drag for whoever listens, and so no tap.</summary>
    internal bool TakesDrags => Dragged.Any || DraggedOver.Any;

    internal bool Hears(string control) => Control == control || Control == Controls.Any && control == Controls.Confirm;

    internal bool WasHeld { get; private set; }

    internal void Press(Pointer finger)
    {
        Finger = finger;
        WasHeld = false;
        After(HoldTime, TellHeld, real: true);
        Pressed.Send();
    }

    void TellHeld()
    {
        WasHeld = Held.Any;
        Held.Send();
    }

    internal void EndHold() => Cancel(TellHeld);

    internal void Release()
    {
        EndHold();
        Released.Send();
        Finger = null;
    }
}
