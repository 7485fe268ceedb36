using SDL;
using static SDL.SDL3;

namespace Desktop;

/// Keys go by their place on the keyboard, so the usual ones lie under the same fingers everywhere.
sealed unsafe class Keyboard(Input input, Window window)
{
    readonly string?[] names = new string?[(int)SDL_Scancode.SDL_SCANCODE_COUNT];

    public void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_KEY_DOWN: Down(e.key); break;
            case SDL_EventType.SDL_EVENT_KEY_UP: input.KeyUp(NameOf(e.key.scancode)); break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: input.TextTyped(e.text.GetText() ?? ""); break;
        }
    }

    void Down(in SDL_KeyboardEvent key)
    {
        if (key.scancode == SDL_Scancode.SDL_SCANCODE_RETURN && Holds(key, SDL_Keymod.SDL_KMOD_ALT))
        {
            if (!key.repeat) window.ToggleFullScreen();
        }
        else if (input.Reader != null && key.key == SDL_Keycode.SDLK_V && Holds(key, SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI))
            input.TextTyped(SDL_GetClipboardText() ?? "");
        else
            input.KeyDown(NameOf(key.scancode));
    }

    static bool Holds(in SDL_KeyboardEvent key, SDL_Keymod any) => (key.mod & any) != 0;

    string NameOf(SDL_Scancode key) =>
        names[(int)key] ??= SDL_GetScancodeName(key)?.Replace(" ", "") ?? "";
}
