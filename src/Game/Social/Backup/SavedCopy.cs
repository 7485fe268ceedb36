namespace Game;

/// <summary>A copy that was read completely, so that a damaged one shows before anything is replaced.</summary>
public sealed class SavedCopy
{
    const int HeroesNamed = 4;

    public readonly DataCreatePlayer Device;
    readonly DataAccount account;
    readonly Dictionary<int, DataPlayer> heroes = [];
    readonly ShortDataOthers others;

    /// <summary>Records of single features as text. This version may not know all of them.</summary>
    readonly Dictionary<string, string> features;

    sealed class AnyRecord;

    /// <exception cref="UnusableCopy" />
    public SavedCopy(string packed)
    {
        var entries = Unpack(packed).listDataSaving.DistinctBy(static entry => entry.key).ToDictionary(static entry => entry.key, static entry => entry.value);
        others = Take<ShortDataOthers>(entries, UtilityGame.Session);
        if (others.ve > UtilityGame.ConvertVersionToNumber(UtilityGame.GetVersion())) throw new UnusableCopy("restore_copy_newer");
        Device = Take<DataCreatePlayer>(entries, UtilityGame.DataCreatePlayerObscured);
        // The copy of today was made by another computer, so this one may make its own.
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

    /// <summary>Tells the computer that has made the copy that it is its own.</summary>
    public string Mark => others.cm;

    /// <summary>The names of its heroes, as the player reads them.</summary>
    public string Heroes => NamesOf(Device);

    /// <summary>The strongest first.</summary>
    public static string NamesOf(DataCreatePlayer device, string between = ", ") =>
        string.Join(between, device.listPlayerCreated.OrderByDescending(static hero => hero.LvPlayer).Take(HeroesNamed)
            .Select(static hero => $"{Names.AsWritten(hero.Name)} ({NumberText.Level(hero.LvPlayer)})"))
        + (device.listPlayerCreated.Count > HeroesNamed ? " …" : "");

    /// <summary>Early copies only know the day.</summary>
    public LastPlayed Played => Feature<LastPlayed>()
        ?? new() { ticks = Device.lastTimeLogin is { IsNever: false } login ? login.DateTime.Ticks : 0 };

    public Descent Descent => Feature<Descent>() ?? new();

    T? Feature<T>() where T : class =>
        features.TryGetValue(DataAccount.OwnRecords + typeof(T).Name, out var text) ? Read<T>(text, RecordKind.Full) : null;

    public const string Damaged = "restore_copy_damaged";

    static UnusableCopy IsDamaged => new(Damaged);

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

    /// <summary>Reads a record, and refuses one of another form.</summary>
    static T Read<T>(string text, RecordKind kind) where T : class
    {
        var isWhole = true;
        return Records.TryRead<T>(text, out var record, kind, _ => isWhole = false) && isWhole ? record : throw IsDamaged;
    }

    /// <summary>Writes all records into an empty store.</summary>
    public void Write()
    {
        Preferences.SetRecord(UtilityGame.DataCreatePlayerObscured, Device);
        Preferences.SetRecord(UtilityGame.DataAccountObscured, account);
        foreach (var (slot, hero) in heroes) Preferences.SetRecord(UtilityGame.DataPlayerObscured + slot, hero);
        foreach (var (key, text) in features) Preferences.Set(key, text);
        others.GetData();
    }
}
