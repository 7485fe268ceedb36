namespace Game;

/// <summary>The service counts a code as used when it answers. What it brings waits on the disk until there is a hero to give it to.</summary>
public static class WaitingCodes
{
    const string Key = "GiftCodeWaits ";

    public static bool AreNeeded => !Ledger.IsInitedDataCharacter;

    public static void Add(string code, string data) => Preferences.Set(Key + code, data);

    /// <summary>In the menu, where a hero is played again.</summary>
    public static void HandOver()
    {
        foreach (var key in Preferences.Keys(Key))
        {
            var data = Preferences.Text(key);
            Preferences.Delete(key);
            ControlUIGiftCode.ReceiveLate(data, key[Key.Length..]);
        }
    }
}
