namespace Game;

/// <summary>The account on this device: one text for each record.</summary>
public static partial class UtilityGame
{
    const string Damaged = ".damaged";

    public static DataAccount LoadDataAccount() => Load<DataAccount>(DataAccountObscured) ?? new();

    public static DataCreatePlayer LoadDataCreatePlayer() => Load<DataCreatePlayer>(DataCreatePlayerObscured) ?? new();

    /// <summary>Moves a record from where earlier versions kept it.</summary>
    public static DataPlayer LoadDataPlayer(int slotId)
    {
        if (Load<DataPlayer>(DataPlayerObscured + slotId) is { } found) return found;
        var oldKey = DataPlayer + slotId;
        if (Load<DataPlayer>(oldKey) is not { } old) return new();
        Preferences.SetRecord(DataPlayerObscured + slotId, old);
        Preferences.Delete(oldKey);
        return old;
    }

    public static void SaveDataAccount(DataAccount userData) => Preferences.SetRecord(DataAccountObscured, userData);

    public static void SaveUserData(DataCreatePlayer userData) =>
        SaveGuard.Save(() => Preferences.SetRecord(DataCreatePlayerObscured, userData));

    public static void SaveSlotData(int slotIndex, int slotId)
    {
        if (GameManager.Instance.GetDataPlayer(slotIndex) is { } record) Preferences.SetRecord(DataPlayerObscured + slotId, record);
    }

    public static void SaveSlotData(int slotId, string value) => SaveSlotData(DataPlayerObscured + slotId, value);

    /// <summary>A backup may hold any keys; only those of records are taken.</summary>
    public static void SaveSlotData(string key, string value)
    {
        if (IsRecord(key)) Preferences.Set(key, value);
        else Log.Warning($"{key} is no record of an account and is left out.");
    }

    static bool IsRecord(string key) =>
        key is DataAccountObscured or DataCreatePlayerObscured
        || key.StartsWith(DataPlayerObscured, StringComparison.Ordinal)
            && key[DataPlayerObscured.Length..] is { Length: > 0 } slotId && slotId.All(char.IsAsciiDigit);

    public static void RemoveDataPlayer(int slotId)
    {
        Log.Info($"RemoveDataPlayer: slotIndex:{slotId}");
        Preferences.Delete(DataPlayerObscured + slotId);
    }

    /// <summary>Takes what can be read. A text that is damaged anywhere is kept aside before the next save replaces it.</summary>
    static T? Load<T>(string key) where T : class
    {
        var text = Preferences.Text(key);
        if (text == "") return null;
        var whole = true;
        if (!Records.TryRead<T>(text, out var record, damaged: member =>
            {
                whole = false;
                Log.Error($"{key} is damaged: {member} starts anew.");
            }))
            Log.Error($"{key} can't be read and starts anew.");
        if (!whole || record == null) Preferences.Set(key + Damaged, text);
        if (record == null) Preferences.Delete(key);
        return record;
    }
}
