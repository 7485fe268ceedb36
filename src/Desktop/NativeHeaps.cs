using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>What Linux's C library takes from the system for Skia and others: by itself it hardly gives any of it back.</summary>
static partial class NativeHeaps
{
    const int MostHeaps = -8, Enough = 2;

    /// <summary>Else each thread that ever asked has one, and most stay half empty.</summary>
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
