using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>The C library keeps a heap for each thread that ever asked, and most of them stay half empty.</summary>
static partial class NativeHeaps
{
    const int MostHeaps = -8, Enough = 2;

    public static void KeepFew()
    {
        if (!OperatingSystem.IsLinux()) return;
        try { Set(MostHeaps, Enough); }
        catch (EntryPointNotFoundException) { }     // another C library
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int what, int value);
}
