namespace Game;

/// <summary>Holds back the saving of the device's record while one change takes several steps: `using (SaveGuard.Hold())`.</summary>
public struct SaveGuard : IDisposable
{
    sealed class Held
    {
        public int Guards;
        public Action? Missed;
    }

    readonly Held held;
    bool ended;

    SaveGuard(Held held) => this.held = held;

    static Held Now => Application.State<Held>();

    public static bool IsOpen => Now.Guards == 0;

    public static SaveGuard Hold()
    {
        // Reading makes it a text: a save that was asked for before has nothing of what comes now.
        if (IsOpen) Preferences.Has(UtilityGame.DataCreatePlayerObscured);
        Now.Guards++;
        return new(Now);
    }

    /// <summary>Saves now, or once when the last guard has ended.</summary>
    public static void Save(Action save)
    {
        if (IsOpen) save();
        else Now.Missed = save;
    }

    public void Dispose()
    {
        if (ended) return;
        ended = true;
        if (--held.Guards > 0) return;
        var save = held.Missed;
        held.Missed = null;
        save?.Invoke();
    }
}

public static partial class UtilityGame
{
    /// <summary>False while the device's record may not be saved.</summary>
    public static bool isUtilitySave => SaveGuard.IsOpen;
}
