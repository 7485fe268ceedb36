namespace Game;

/// <summary>A copy of a save that was read whole. Whatever is wrong with it shows before anything is replaced.</summary>
public sealed class SavedCopy
{
    const int HeroesNamed = 4;

    public readonly DataCreatePlayer Device;
    readonly DataAccount account;
    readonly Dictionary<int, DataPlayer> heroes = [];
    readonly ShortDataOthers others;

    /// <summary>Records of single features, as their own computer wrote them. This one may not know them.</summary>
    readonly Dictionary<string, string> features;

    sealed class AnyRecord;

    /// <exception cref="FormatException">What is wrong with it, as a key of a text.</exception>
    public SavedCopy(string packed)
    {
        var entries = Unpack(packed).listDataSaving.DistinctBy(static entry => entry.key).ToDictionary(static entry => entry.key, static entry => entry.value);
        others = Take<ShortDataOthers>(entries, UtilityGame.Session);
        if (others.ve > UtilityGame.ConvertVersionToNumber(UtilityGame.GetVersion())) throw new FormatException("restore_copy_newer");
        Device = Take<DataCreatePlayer>(entries, UtilityGame.DataCreatePlayerObscured);
        // Today's copy was made elsewhere: this computer may make its own.
        Device.timeBackupData = null;
        if (Device.rewardedListSpend.Count == 0) Device.rewardedListSpend = others.la;
        account = Take<DataAccount>(entries, UtilityGame.DataAccountObscured);
        foreach (var slot in Device.listPlayerCreated)
            heroes[slot.indexCreate] = Take<DataPlayer>(entries, UtilityGame.DataPlayerObscured + slot.indexCreate);
        if (heroes.Count == 0) throw IsDamaged;
        features = entries.Where(static entry => entry.Key.StartsWith(DataAccount.OwnRecords, StringComparison.Ordinal)).ToDictionary();
        foreach (var text in features.Values) Read<AnyRecord>(text, RecordKind.Full);
        foreach (var key in entries.Keys.Except(features.Keys)) Log.Warning($"{key} is no record of an account and is left out.");
    }

    /// <summary>By which the computer that made it knows it.</summary>
    public string Mark => others.cm;

    /// <summary>Who comes with it, as the player reads it.</summary>
    public string Heroes => string.Join(", ", Device.listPlayerCreated.Take(HeroesNamed)
        .Select(static hero => $"{Names.AsWritten(hero.Name)} ({NumberText.Level(hero.LvPlayer)})"))
        + (Device.listPlayerCreated.Count > HeroesNamed ? " …" : "");

    public const string Damaged = "restore_copy_damaged";

    static FormatException IsDamaged => new(Damaged);

    static AllDataSaving Unpack(string packed)
    {
        try
        {
            return Read<AllDataSaving>(StringCompressor.DecompressString(packed), RecordKind.Full);
        }
        catch (Exception error) when (error is FormatException or InvalidDataException)
        {
            Log.Warning($"The copy can't be unpacked: {error.Message}");
            throw IsDamaged;
        }
    }

    static T Take<T>(Dictionary<string, string> entries, string key) where T : class =>
        entries.Remove(key, out var text) ? Read<T>(text, RecordKind.Short) : throw IsDamaged;

    /// <summary>Nothing in it may be of another shape.</summary>
    static T Read<T>(string text, RecordKind kind) where T : class
    {
        var isWhole = true;
        return Records.TryRead<T>(text, out var record, kind, _ => isWhole = false) && isWhole ? record : throw IsDamaged;
    }

    /// <summary>Into a store that is empty.</summary>
    public void Write()
    {
        Preferences.SetRecord(UtilityGame.DataCreatePlayerObscured, Device);
        Preferences.SetRecord(UtilityGame.DataAccountObscured, account);
        foreach (var (slot, hero) in heroes) Preferences.SetRecord(UtilityGame.DataPlayerObscured + slot, hero);
        foreach (var (key, text) in features) Preferences.Set(key, text);
        others.GetData();
    }
}
