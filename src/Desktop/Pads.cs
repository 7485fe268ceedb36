using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Game pads, plugged in at any time.</summary>
sealed unsafe class Pads(Application game)
{
    const float FullWay = 32767;

    readonly Dictionary<SDL_JoystickID, nint> open = [];

    /// <summary>How far each stick of each pad leans: one that lies on the table trembles, too.</summary>
    readonly Dictionary<(SDL_JoystickID Pad, SDL_GamepadAxis Axis), float> leaning = [];

    readonly Input input = game.Input;

    /// <summary>Looking for pads takes its time, so it waits until the game is on screen.</summary>
    public void Open() => SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);

    public void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED: open[e.gdevice.which] = (nint)SDL_OpenGamepad(e.gdevice.which); break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED when open.Remove(e.gdevice.which, out var pad):
                SDL_CloseGamepad((SDL_Gamepad*)pad);
                if (input.Device == Device.Pad) game.FocusLost.Send(true);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN:
                input.PadLabels = LabelsOf(SDL_GetGamepadType((SDL_Gamepad*)open.GetValueOrDefault(e.gbutton.which)));
                input.ButtonDown(NameOf((SDL_GamepadButton)e.gbutton.button));
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP: input.ButtonUp(NameOf((SDL_GamepadButton)e.gbutton.button)); break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION:
                var axis = (SDL_GamepadAxis)e.gaxis.axis;
                leaning[(e.gaxis.which, axis)] = e.gaxis.value / FullWay;
                Lean(axis, leaning.Where(stick => stick.Key.Axis == axis).MaxBy(static stick => Math.Abs(stick.Value)).Value);
                break;
        }
    }

    /// <summary>South, east, west and north.</summary>
    static string LabelsOf(SDL_GamepadType type) => type switch
    {
        SDL_GamepadType.SDL_GAMEPAD_TYPE_PS3 or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS4 or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS5 => "×○□△",
        SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_PRO => "BAYX",
        _ => "ABXY",
    };

    void Lean(SDL_GamepadAxis axis, float value)
    {
        switch (axis)
        {
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX: input.Stick("PadLeftX", value); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY: input.Stick("PadLeftY", value); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTX: input.Stick("PadRightX", value); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY: input.Stick("PadRightY", value); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER: input.Trigger("PadLeftTrigger", value); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER: input.Trigger("PadRightTrigger", value); break;
        }
    }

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
        _ => "PadOther",
    };
}
