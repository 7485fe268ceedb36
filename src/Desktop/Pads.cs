/*
 * Turns SDL's gamepad events into the named buttons, sticks and triggers of the game's input.
 * After Open has started SDL's part for pads, Take receives the events and keeps a Pad, with its
 * handle and last axis values, for each one that could be opened. Presses from different pads go
 * into the same input, while Lean chooses one pad's value for an axis. The pad last pressed is in
 * hand, which matters when it is unplugged.
 */
using System.Collections.Immutable;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Game pads, plugged in at any time.</summary>
sealed unsafe class Pads(Application game)
{
    /// <summary>
    /// SDL's highest axis value, so full right or down gives 1. The other end, -32768, comes out
    /// slightly beyond -1.
    /// </summary>
    const float FullWay = 32767;

    /// <summary>
    /// Must keep the order of SDL_GamepadAxis, as Lean uses the axis as an index.
    /// </summary>
    static readonly ImmutableArray<string> axes = ["PadLeftX", "PadLeftY", "PadRightX", "PadRightY", "PadLeftTrigger", "PadRightTrigger"];

    public static IEnumerable<string> Names => Enum.GetValues<SDL_GamepadButton>().Select(NameOf).Concat(axes);

    sealed class Pad(SDL_Gamepad* handle)
    {
        public readonly SDL_Gamepad* Handle = handle;

        /// <summary>How far each stick and trigger is moved.</summary>
        public readonly float[] Leaning = new float[(int)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_COUNT];
    }

    readonly Dictionary<SDL_JoystickID, Pad> open = [];
    Pad? inHand;

    /// <summary>Called when the game is on screen, as looking for pads takes a while.</summary>
    public void Open() => SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);

    public void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            // The guard itself opens the pad. If that fails, nothing is stored, and the pad's
            // presses and movements are passed over below.
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED when SDL_OpenGamepad(e.gdevice.which) is var added && added != null:
                open[e.gdevice.which] = new(added);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED when open.Remove(e.gdevice.which, out var pad):
                SDL_CloseGamepad(pad.Handle);
                // Unplugging a spare pad, or any pad while another device is in use, doesn't
                // disturb the game.
                if (pad == inHand && game.Input.Device == Device.Pad) game.LoseFocus();
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN when open.TryGetValue(e.gbutton.which, out var pad):
                inHand = pad;
                // Set before the press is reported, so whatever reacts to it finds this pad's
                // letters.
                game.Input.PadLetters = LettersOf(pad.Handle);
                game.Input.ButtonDown(NameOf((SDL_GamepadButton)e.gbutton.button));
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP: game.Input.ButtonUp(NameOf((SDL_GamepadButton)e.gbutton.button)); break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION when open.TryGetValue(e.gaxis.which, out var pad):
                pad.Leaning[e.gaxis.axis] = e.gaxis.value / FullWay;
                Lean((SDL_GamepadAxis)e.gaxis.axis);
                break;
        }
    }

    /// <summary>
    /// Judged by the label of the lower button alone; an A or an unknown label there counts as
    /// usual.
    /// </summary>
    static PadLetters LettersOf(SDL_Gamepad* pad) => SDL_GetGamepadButtonLabel(pad, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH) switch
    {
        SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_B => PadLetters.Swapped,
        SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_CROSS => PadLetters.Shapes,
        _ => PadLetters.Usual,
    };

    /// <summary>Of several pads the one that is moved furthest counts, as others may tremble on the table.</summary>
    void Lean(SDL_GamepadAxis axis)
    {
        // Sizes are compared but the sign is kept: of 0.02 and -0.8 it takes -0.8. With no pad
        // open it stays 0.
        var value = 0f;
        foreach (var pad in open.Values)
            if (Math.Abs(pad.Leaning[(int)axis]) > Math.Abs(value)) value = pad.Leaning[(int)axis];
        // SDL numbers the sticks' axes 0 to 3 and the triggers 4 and 5, so this comparison parts
        // them.
        if (axis < SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER) game.Input.Stick(axes[(int)axis], value);
        else game.Input.Trigger(axes[(int)axis], value);
    }

    /// <summary>
    /// Names and Take both use this, so listed and reported names agree. Other buttons go by
    /// number: SDL's guide button, 5, becomes "Pad5".
    /// </summary>
    static string NameOf(SDL_GamepadButton button) => button switch
    {
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH => "PadSouth",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST => "PadEast",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_WEST => "PadWest",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_NORTH => "PadNorth",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_BACK => "PadBack",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_START => "PadStart",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_SHOULDER => "PadLeftShoulder",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER => "PadRightShoulder",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_LEFT => "PadLeft",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT => "PadRight",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP => "PadUp",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_DOWN => "PadDown",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_STICK => "PadLeftStick",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_STICK => "PadRightStick",
        _ => $"Pad{(int)button}",
    };
}
