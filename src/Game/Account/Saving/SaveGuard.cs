namespace Game;

/// Holds back the saving of the device's record while one change takes several steps: `using (SaveGuard.Hold())`.
public sealed class SaveGuard : IDisposable
{
    int holders;
    Action? missed;

    static SaveGuard Now => Application.State<SaveGuard>();

    public static bool IsOpen => Now.holders == 0;

    public static SaveGuard Hold()
    {
        var guard = Now;
        guard.holders++;
        return guard;
    }

    /// Saves now, or once when the last holder is done.
    public static void Save(Action save)
    {
        if (IsOpen) save();
        else Now.missed = save;
    }

    public void Dispose()
    {
        if (--holders > 0) return;
        var save = missed;
        missed = null;
        save?.Invoke();
    }
}

public static partial class UtilityGame
{
    /// False while the device's record may not be saved.
    public static bool isUtilitySave => SaveGuard.IsOpen;
}
