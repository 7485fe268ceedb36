/*
 * Opens the records of the account through Preferences.Keep, and deletes a hero's by his slot
 * number; loading a hero first brings a text under the old key to the new one.
 */
namespace Game;

/// <summary>The account on this device: its records save themselves.</summary>
public static partial class UtilityGame
{
    public static DataAccount LoadDataAccount() => Preferences.Keep<DataAccount>(DataAccountObscured);

    public static DataCreatePlayer LoadDataCreatePlayer() => Preferences.Keep<DataCreatePlayer>(DataCreatePlayerObscured);

    public static DataPlayer LoadDataPlayer(int slotId)
    {
        var (key, oldKey) = (DataPlayerObscured + slotId, DataPlayer + slotId);
        // Earlier versions kept it elsewhere.
        if (!Preferences.Has(key) && Preferences.Has(oldKey)) Preferences.Set(key, Preferences.Text(oldKey));
        // Also runs when the new key had a text already, so a stale copy can't be taken over
        // later.
        Preferences.Delete(oldKey);
        return Preferences.Keep<DataPlayer>(key);
    }

    public static void RemoveDataPlayer(int slotId)
    {
        Log.Info($"RemoveDataPlayer: slotIndex:{slotId}");
        Preferences.Delete(DataPlayerObscured + slotId);
    }
}
