namespace Game;

/// <summary>Saves that had to make room for another one, the latest first. They stay on this computer, and a window brings them back.</summary>
public sealed class HeroesBefore
{
    public const string Key = "HeroesBefore";
    public const int Most = 4;

    public List<SetAside> saves = [];

    public static bool Any => Preferences.Has(Key) && Now.saves.Count > 0;

    public static HeroesBefore Now => Records.TryRead<HeroesBefore>(Preferences.Text(Key), out var known) ? known : new();

    public static void Add(SetAside save) => Write([save, .. Now.saves.Take(Most - 1)]);

    public static void Remove(SetAside save) => Write([.. Now.saves.Where(other => other.packed != save.packed)]);

    static void Write(List<SetAside> saves) => Preferences.SetRecord(Key, new HeroesBefore { saves = saves });
}

/// <summary>A copy as it was packed, with what its profile needs to go on.</summary>
public sealed class SetAside
{
    public string packed = "", secret = "";

    /// <summary>The number of the last copy that its computer knew.</summary>
    public int version;

    /// <summary>Nothing when it is damaged.</summary>
    public SavedCopy? Read()
    {
        try { return new(packed); }
        catch (FormatException) { return null; }
    }
}
