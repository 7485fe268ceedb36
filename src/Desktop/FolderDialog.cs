using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The system's own window for folders.</summary>
static unsafe class FolderDialog
{
    sealed record Question(Application Game, Action<string?> Chosen);

    /// <summary>The answer comes in a later frame.</summary>
    public static void Ask(SDL_Window* window, string start, Action<string?> chosen)
    {
        var question = GCHandle.Alloc(new Question(Application.Current, chosen));
        SDL_ShowOpenFolderDialog(&Answer, GCHandle.ToIntPtr(question), window, start, false);
    }

    /// <summary>On any thread: an error has no list, and who leaves it an empty one.</summary>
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
