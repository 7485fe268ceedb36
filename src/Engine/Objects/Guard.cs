namespace Engine;

/// <summary>An exception ends only the hook or handler that raised it, and is logged.</summary>
static class Guard
{
    public static void Run<T>(T target, Action<T> call)
    {
        try { call(target); }
        catch (Exception error) { Log.Exception(error); }
    }

    public static void Run<T, A>(T target, A with, Action<T, A> call)
    {
        try { call(target, with); }
        catch (Exception error) { Log.Exception(error); }
    }
}
