/*
 * Simulates a gamepad through SDL's virtual joystick, driven by commands of the console. Plug
 * attaches and opens it or takes it away, depending on whether pad is null; Press and Lean then
 * change the state of the opened pad.
 */
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>A pad that is moved by commands of the developer console, for developers without one.</summary>
sealed unsafe class PracticePad : Component
{
    const int Axes = (int)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_COUNT, Buttons = (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_COUNT;

    SDL_JoystickID id;
    SDL_Joystick* pad;

    [Command("plugs in a pad that isn't there, or pulls it out")]
    void Plug()
    {
        if (pad != null)
        {
            SDL_CloseJoystick(pad);
            SDL_DetachVirtualJoystick(id);
            pad = null;
            return;
        }
        // SDL recognises the layout of this struct by the size in its version field.
        var kind = new SDL_VirtualJoystickDesc
        {
            version = (uint)sizeof(SDL_VirtualJoystickDesc), type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD, naxes = Axes, nbuttons = Buttons,
        };
        id = SDL_AttachVirtualJoystick(&kind);
        pad = SDL_OpenJoystick(id);
        Log.Info(pad == null ? $"No pad: {SDL_GetError()}" : "Plugged in.");
    }

    [Command("presses a button of that pad: south, east, dpad_left, start …")]
    IEnumerator<Wait> Press(string button, float seconds = 0.1f)
    {
        // "dpad_left" becomes SDL_GAMEPAD_BUTTON_dpad_left, which matches in any case. An unknown
        // name throws here, before a button is down.
        var number = (int)Enum.Parse<SDL_GamepadButton>("SDL_GAMEPAD_BUTTON_" + button, ignoreCase: true);
        Set(number, true);
        yield return Wait.RealSeconds(seconds);
        Set(number, false);
    }

    void Set(int button, bool down) => SDL_SetJoystickVirtualButton(pad, button, down);

    [Command("leans its left stick, -1 to 1, until told otherwise")]
    void Lean(float x, float y = 0)
    {
        // The cast cuts off the fraction: 0.5 gives 16383, and 1 gives 32767. A positive y leans
        // the stick down.
        SDL_SetJoystickVirtualAxis(pad, 0, (short)(x * short.MaxValue));
        SDL_SetJoystickVirtualAxis(pad, 1, (short)(y * short.MaxValue));
    }
}
