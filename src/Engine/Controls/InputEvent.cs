/*
 * Queued events, whose kind decides which fields count.
 */
namespace Engine;

enum InputKind
{
    KeyDown, KeyUp, ButtonDown, ButtonUp, Stick, Trigger, Text,
    PointerDown, PointerMoved, PointerUp, PointerLost, Wheel, FocusLost,
    /// <summary>
    /// Here the name is that of a control or axis itself, so Bindings isn't asked.
    /// </summary>
    Press, Release, Hold, Lean,
}

/// <summary>Something that happened since the last frame.</summary>
readonly record struct InputEvent(InputKind Kind, string Name = "", long Finger = 0, float X = 0, float Y = 0);
