/*
 * Gives the mouse and fingers a fixed set of pointers and passes their events on to the tap layer.
 * Down marks a pointer as in use, Finger says by whom. A press goes to tap areas first; only an
 * untaken one reaches the controls and Untaken.
 */
using System.Numerics;

namespace Engine;

public sealed partial class Input
{
    const int MostFingers = 10;
    const string MouseButton = "MouseLeft";

    readonly Pointer[] pointers = [.. Enumerable.Range(0, MostFingers).Select(n => new Pointer { Number = n })];

    /// <summary>The mouse or the first finger.</summary>
    public Pointer Pointer => pointers[0];

    /// <summary>By number; those that are up stay where they were.</summary>
    public IReadOnlyList<Pointer> Pointers => pointers;

    /// <summary>Told of a press that no tap area took: it may reach something in the world.</summary>
    public readonly Notice<Pointer> Untaken = new();

    /// <summary>
    /// Finger keeps its number after release, so only a pointer that is down may match.
    /// </summary>
    Pointer? Find(long finger)
    {
        foreach (var pointer in pointers)
            if (pointer.Down && pointer.Finger == finger) return pointer;
        return null;
    }

    void Press(long finger, Vector2 place, Controls controls)
    {
        // While all ten are down, the press of another finger is dropped.
        if ((Find(finger) ?? Array.Find(pointers, static p => !p.Down)) is not { } pointer) return;
        pointer.Press(finger, place);
        if (Taps?.Pressed(pointer) == true) return;
        if (finger == Mouse) Press(MouseButton, controls);
        Untaken.Send(pointer);
    }

    void Move(long finger, Vector2 place)
    {
        if (Find(finger) is { } pointer)
        {
            pointer.Move(place);
            Taps?.Moved(pointer);
        }
        else if (finger == Mouse && !Pointer.Down)
        {
            Pointer.Move(place);
            Taps?.Hovered(Pointer);
        }
    }

    void Lift(long finger, Vector2 place, Controls controls)
    {
        // Comes before the search, as the button may still be held after Lose has freed its
        // pointer.
        if (finger == Mouse) Release(MouseButton, controls);
        if (Find(finger) is not { } pointer) return;
        // Moved while still down, so that Travelled counts the last stretch.
        pointer.Move(place);
        pointer.Down = false;
        Taps?.Released(pointer);
    }

    void Lose(Pointer? pointer)
    {
        if (pointer is not { Down: true }) return;
        pointer.Down = false;
        Taps?.Lost(pointer);
    }
}
