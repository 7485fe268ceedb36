namespace Game;

/// <summary>Saves that had to make room for another one, the latest first. They stay on this computer, and a window brings them back.</summary>
public sealed class HeroesBefore
{
    public const string Key = "HeroesBefore";

    /// <summary>Of saves with evenings that may exist nowhere else.</summary>
    const int Most = 40;

    /// <summary>Of those whose deeds live on in another one.</summary>
    const int MostOutlived = 4;

    public List<SetAside> saves = [];

    public static bool Any => Preferences.Has(Key) && Now.saves.Count > 0;

    public static HeroesBefore Now => Records.TryRead<HeroesBefore>(Preferences.Text(Key), out var known) ? known : new();

    /// <param name="heirs">The descent of the heroes who stay.</param>
    public static void Add(SetAside save, Descent heirs)
    {
        List<Descent> lasting = [heirs];
        var (kept, alone, outlived) = (new List<SetAside>(), 0, 0);
        foreach (var one in Now.saves.Prepend(save))
        {
            var descent = one.Read()?.Descent ?? new();
            var livesOn = lasting.Exists(other => other.Holds(descent));
            if (!livesOn) lasting.Add(descent);
            if (livesOn ? outlived++ < MostOutlived : alone++ < Most) kept.Add(one);
        }
        Write(kept);
    }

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
