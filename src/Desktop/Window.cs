using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The window that the game plays in.</summary>
sealed unsafe partial class Window : IDisposable
{
    const SDL_WindowFlags Kind = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
    const int SmallestWidth = 480, SmallestHeight = 270;

    /// <summary>How much of the screen's height the window takes, without title bar and frame.</summary>
    const float Share = 0.93f;

    SDL_Window* handle;
    IWindowCanvas canvas;

    Window()
    {
        if (GlCanvas.MayWork) handle = Make(FirstSize(), SDL_WindowFlags.SDL_WINDOW_OPENGL);
        FindCanvas();
    }

    static SDL_Window* Make((int Width, int Height) size, SDL_WindowFlags more = 0)
    {
        GlCanvas.Prepare();
        var made = SDL_CreateWindow(About.Title, size.Width, size.Height, Kind | more);
        SDL_SetWindowMinimumSize(made, SmallestWidth, SmallestHeight);
        SessionEnd.Hear(made);
        return made;
    }

    /// <summary>Takes the graphics card if possible. The processor needs another kind of window.</summary>
    [MemberNotNull(nameof(canvas))]
    void FindCanvas()
    {
        canvas = null!;
        if (handle != null) canvas = GlCanvas.On(handle)!;
        if (canvas != null) return;
        var size = FirstSize();
        if (handle != null)
        {
            SDL_GetWindowSize(handle, &size.Width, &size.Height);
            SDL_DestroyWindow(handle);
        }
        // Otherwise SDL would use the same OpenGL that has just failed.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        handle = Make(size);
        canvas = new SoftwareCanvas(handle);
        DrawsSlowly = true;
    }

    /// <summary>Nothing without a display.</summary>
    public static Window? Open()
    {
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        return SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) ? new() : null;
    }

    /// <summary>There is no graphics card, so the processor draws.</summary>
    public bool DrawsSlowly { get; private set; }

    public bool Minimised { get; private set; }

    /// <summary>The player works in another window.</summary>
    public bool LiesAside { get; private set; }

    /// <summary>Pixels for one unit of the interface.</summary>
    public float Density => View.Scale / (DrawsSlowly ? SoftwareCanvas.Coarseness : 1);

    /// <summary>Each picture waits until the screen takes it.</summary>
    public bool LeadsPictures => canvas is GlCanvas { IsLed: true };

    /// <summary>How many frames a second the screen can show.</summary>
    public double Rate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(handle));
            return DrawsSlowly || mode == null || mode->refresh_rate < 1 ? Pace.Usual : mode->refresh_rate;
        }
    }

    /// <summary>How many pictures it has shown.</summary>
    public long Pictures { get; private set; }

    /// <summary>The part of the window that the picture takes, in pixels.</summary>
    public Viewport View
    {
        get
        {
            var (width, height) = Pixels;
            return Viewport.In(width, height);
        }
    }

    public (int Width, int Height) Pixels
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(handle, &width, &height);
            return (width, height);
        }
    }

    public void Show(Application game)
    {
        if (canvas is GlCanvas { IsLost: true })
        {
            Log.Warning("The graphics card began anew.");
            canvas.Dispose();
            FindCanvas();
        }
        TakeText(game.Input.Reader);
        var (width, height) = Pixels;
        var picture = canvas.Begin(width, height);
        picture.Clear();
        game.Draw(picture, width, height);
        canvas.Show();
        Pictures++;
    }

    public void AskForAttention() => SDL_FlashWindow(handle, SDL_FlashOperation.SDL_FLASH_BRIEFLY);

    public void Hide() => SDL_HideWindow(handle);

    /// <summary>Hides the window and says in a box why the game ends. May be called from any thread, as macOS allows windows only on the first one.</summary>
    public void Excuse(string reason, string? details = null)
    {
        var text = details == null ? reason : $"{reason}\n\n{details}";
        Console.Error.WriteLine(text);
        var show = GCHandle.Alloc(() =>
        {
            SDL_HideWindow(handle);
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, About.Title, text, null);
        });
        SDL_RunOnMainThread(&Run, GCHandle.ToIntPtr(show), true);
        show.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Run(nint call) => ((Action)GCHandle.FromIntPtr(call).Target!)();

    /// <summary>Asks in a box of the system, over whatever the game shows. Enter and Escape say no. Where there can't be a box, the answer is yes.</summary>
    bool Agrees(string question, string no, string yes)
    {
        var texts = Array.ConvertAll([About.Title, question, no, yes], Marshal.StringToCoTaskMemUTF8);
        const SDL_MessageBoxButtonFlags both = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT
            | SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_ESCAPEKEY_DEFAULT;
        var buttons = stackalloc SDL_MessageBoxButtonData[]
        {
            new() { buttonID = 0, text = (byte*)texts[2], flags = both },
            new() { buttonID = 1, text = (byte*)texts[3] },
        };
        var box = new SDL_MessageBoxData
        {
            window = handle,
            title = (byte*)texts[0],
            message = (byte*)texts[1],
            numbuttons = 2,
            buttons = buttons,
        };
        var answer = 0;
        var asked = SDL_ShowMessageBox(&box, &answer);
        Array.ForEach(texts, Marshal.FreeCoTaskMem);
        return !asked || answer == 1;
    }

    /// <summary>The size for which the game was designed, or a smaller one when the screen is smaller.</summary>
    static (int Width, int Height) FirstSize()
    {
        var display = SDL_GetPrimaryDisplay();
        var scale = Math.Max(1, SDL_GetDisplayContentScale(display));
        SDL_Rect free;
        if (SDL_GetDisplayUsableBounds(display, &free))
            scale = Math.Min(scale, Share * Math.Min(free.w / Viewport.UnitsWide, free.h / Viewport.UnitsHigh));
        return ((int)(Viewport.UnitsWide * scale), (int)(Viewport.UnitsHigh * scale));
    }

    public void Dispose()
    {
        canvas.Dispose();
        SDL_DestroyWindow(handle);
        SDL_Quit();
    }
}
