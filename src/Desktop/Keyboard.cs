using System.Collections.Immutable;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Keys count by their place on the keyboard, so controls lie under the same fingers in all countries.</summary>
sealed class Keyboard(Input input, Window window)
{
    static readonly ImmutableArray<string> names =
        [.. Enumerable.Range(0, (int)SDL_Scancode.SDL_SCANCODE_COUNT).Select(static key => SDL_GetScancodeName((SDL_Scancode)key)?.Replace(" ", "") ?? "")];

    /// <summary>All keys that there are.</summary>
    public static IEnumerable<string> Names => names.Where(static name => name != "");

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
            if (!key.repeat) window.FullScreen = !window.FullScreen;
        }
        else
            input.KeyDown(input.Reader == null ? NameOf(key.scancode) : EditingNameOf(key));
    }

    /// <summary>Copy, paste and the like. These go by letter, not by place.</summary>
    static string EditingNameOf(in SDL_KeyboardEvent key)
    {
        var name = NameOf(key.scancode);
        if (Holds(key, SDL_Keymod.SDL_KMOD_SHIFT) && name is "Left" or "Right" or "Home" or "End") return TextBox.Selecting + name;
        // AltGr counts as both Ctrl and Alt on some machines.
        if (!Holds(key, SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI) || Holds(key, SDL_Keymod.SDL_KMOD_ALT)) return name;
        return key.key switch
        {
            SDL_Keycode.SDLK_A => TextBox.Selecting + "All",
            SDL_Keycode.SDLK_C => "Copy",
            SDL_Keycode.SDLK_X => "Cut",
            SDL_Keycode.SDLK_V => "Paste",
            _ => name,
        };
    }

    static bool Holds(in SDL_KeyboardEvent key, SDL_Keymod any) => (key.mod & any) != 0;

    static string NameOf(SDL_Scancode key) => names[(int)key];
}
