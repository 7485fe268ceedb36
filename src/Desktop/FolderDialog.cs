using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The system's window for choosing a folder.</summary>
static unsafe class FolderDialog
{
    sealed record Question(Application Game, Action<string?> Chosen);

    /// <summary>Returns at once. The answer comes in a later frame.</summary>
    public static void Ask(SDL_Window* window, string start, Action<string?> chosen)
    {
        var question = GCHandle.Alloc(new Question(Application.Current, chosen));
        SDL_ShowOpenFolderDialog(&Answer, GCHandle.ToIntPtr(question), window, start, false);
    }

    /// <summary>May be called on any thread. After an error there is no list, and without a choice it is empty.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Answer(nint data, byte** folders, int filter)
    {
        var handle = GCHandle.FromIntPtr(data);
        var question = (Question)handle.Target!;
        handle.Free();
        var folder = folders == null ? null : Marshal.PtrToStringUTF8((nint)folders[0]) ?? "";
        question.Game.Post(() => question.Chosen(folder));
    }
}
