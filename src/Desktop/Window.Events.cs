using Game;
using SDL;
using static SDL.SDL3;

namespace Desktop;

sealed unsafe partial class Window
{
    const float LineHeight = 40;
    const string Wide = UtilityGame.KeyWindowWidth, High = UtilityGame.KeyWindowHeight, Whole = UtilityGame.KeyWindowMaximised;

    /// <summary>Where the system was told that text is typed.</summary>
    Vector2 caret;

    /// <summary>The next event. The window has followed it already.</summary>
    public bool Next(Application game, out SDL_Event happened)
    {
        fixed (SDL_Event* e = &happened)
            if (!SDL_PollEvent(e)) return false;
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT when !Preferences.Unsaved || Agrees(About.Unsaved, "Stay", "Leave anyway"):
                game.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: Rest(game, true); break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED: Rest(game, false); break;
            case SDL_EventType.SDL_EVENT_DISPLAY_REMOVED: BringBack(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESIZED: KeepSize(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                LiesAside = false;
                game.FocusLost.Send(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                LiesAside = true;
                game.LoseFocus();
                break;
        }
        return true;
    }

    /// <summary>Brings the window back when its screen was taken away, as not every system does that.</summary>
    void BringBack()
    {
        int x, y, width, height;
        SDL_GetWindowPosition(handle, &x, &y);
        SDL_GetWindowSize(handle, &width, &height);
        var nearest = SDL_GetDisplayForWindow(handle);
        SDL_Rect screen, window = new() { x = x, y = y, w = width, h = height }, seen;
        if (SDL_GetDisplayBounds(nearest, &screen) && !SDL_GetRectIntersection(&screen, &window, &seen)) Centre();
    }

    void Centre()
    {
        var middle = (int)SDL_WINDOWPOS_CENTERED_DISPLAY(SDL_GetDisplayForWindow(handle));
        SDL_SetWindowPosition(handle, middle, middle);
    }

    void Rest(Application game, bool minimised)
    {
        if (Minimised == minimised) return;
        Minimised = minimised;
        game.Paused.Send(minimised);
        game.Preferences.Flush();       // no frame will do it
    }

    public void ChooseFolder(string start, Action<string?> chosen) => FolderDialog.Ask(handle, start, chosen);

    /// <summary>Saved for the next start.</summary>
    public bool FullScreen
    {
        get => (SDL_GetWindowFlags(handle) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set
        {
            SDL_SetWindowFullscreen(handle, value);
            Preferences.Set(UtilityGame.KeyFullScreen, value ? 1 : 0);
        }
    }

    /// <summary>The size and the mode in which the player left the window.</summary>
    public void Restore()
    {
        var (width, height) = (Preferences.Whole(Wide), Preferences.Whole(High));
        SDL_Rect free;
        if (width > 0 && height > 0 && SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(handle), &free))
        {
            SDL_SetWindowSize(handle, Math.Min(width, free.w), Math.Min(height, (int)(free.h * Share)));
            // It would grow to the right and down only, beyond the screen.
            Centre();
        }
        if (Preferences.Whole(Whole) != 0) SDL_MaximizeWindow(handle);
        if (Preferences.Whole(UtilityGame.KeyFullScreen) != 0) FullScreen = true;
    }

    /// <summary>Full screen and a maximised window have sizes of their own.</summary>
    void KeepSize()
    {
        var mode = SDL_GetWindowFlags(handle);
        if ((mode & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0) return;
        var isWhole = (mode & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0;
        Preferences.Set(Whole, isWhole ? 1 : 0);
        if (isWhole) return;
        int width, height;
        SDL_GetWindowSize(handle, &width, &height);
        Preferences.Set(Wide, width);
        Preferences.Set(High, height);
    }

    /// <summary>Switches the system's help for typing on and off. It appears beside the caret.</summary>
    void TakeText(ITextReader? reader)
    {
        if (reader != null != SDL_TextInputActive(handle))
        {
            if (reader != null) SDL_StartTextInput(handle);
            else SDL_StopTextInput(handle);
        }
        if (reader == null || reader.CaretPlace == caret) return;
        caret = reader.CaretPlace;
        var view = View;
        var corner = view.ToWindow(caret + new Vector2(0, LineHeight / 2)) / PixelDensity;
        var line = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = 1, h = (int)(LineHeight * view.Scale / PixelDensity) };
        SDL_SetTextInputArea(handle, &line, 0);
    }

    /// <summary>How many pixels the window has for each of its own units.</summary>
    public float PixelDensity => SDL_GetWindowPixelDensity(handle);
}
