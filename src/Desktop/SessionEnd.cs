using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Windows sends no signal when it shuts down: it tells each window, and ends the program as soon as that has answered.</summary>
static unsafe partial class SessionEnd
{
    const int Procedure = -4;
    const uint Ends = 0x16;

    static nint usual;

    /// <summary>Runs on the window's thread, between two frames. It has about five seconds.</summary>
    public static Action Leave { get; set; } = static () => { };

    public static void Hear(SDL_Window* window)
    {
        if (!OperatingSystem.IsWindows()) return;
        var handle = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);
        usual = SetWindowLong(handle, Procedure, (nint)(delegate* unmanaged[Stdcall]<nint, uint, nint, nint, nint>)&Take);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    static nint Take(nint window, uint message, nint isEnding, nint reason)
    {
        if (message == Ends && isEnding != 0) Leave();
        return CallWindowProc(usual, window, message, isEnding, reason);
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLong(nint window, int what, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint word, nint more);
}
