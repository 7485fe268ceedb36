using SDL;
using static SDL.SDL3;

namespace Desktop;

sealed unsafe partial class Window
{
    /// The next thing that happened, after the window itself has followed it.
    public bool Next(Application game, out SDL_Event happened)
    {
        fixed (SDL_Event* e = &happened)
            if (!SDL_PollEvent(e)) return false;
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT: game.Quit(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: Rest(game, true); break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED: Rest(game, false); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: game.FocusLost.Send(false); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                game.Input.FocusLost();
                game.FocusLost.Send(true);
                break;
        }
        return true;
    }

    void Rest(Application game, bool minimised)
    {
        if (Minimised == minimised) return;
        Minimised = minimised;
        game.Paused.Send(minimised);
        game.Preferences.Flush();       // no frame will do it
    }

    public void ToggleFullScreen() =>
        SDL_SetWindowFullscreen(handle, (SDL_GetWindowFlags(handle) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) == 0);

    /// While text is typed, input methods and screen keyboards help.
    void TakeText(bool wanted)
    {
        if (wanted == SDL_TextInputActive(handle)) return;
        if (wanted) SDL_StartTextInput(handle);
        else SDL_StopTextInput(handle);
    }

    /// From the window's own measure to pixels.
    public float PixelDensity => SDL_GetWindowPixelDensity(handle);
}
