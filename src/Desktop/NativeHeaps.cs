using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Lets Linux's C library return memory that Skia and others have used. By itself it returns hardly any.</summary>
static partial class NativeHeaps
{
    const int MostHeaps = -8, Enough = 2;

    /// <summary>Without this each thread gets a heap of its own, and most stay half empty.</summary>
    public static void KeepFew() => Try(static () => _ = Set(MostHeaps, Enough));

    public static void GiveBack() => Try(static () => _ = Trim(0));

    static void Try(Action call)
    {
        if (!OperatingSystem.IsLinux()) return;
        try { call(); }
        catch (EntryPointNotFoundException) { }     // another C library
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int what, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint keep);
}
