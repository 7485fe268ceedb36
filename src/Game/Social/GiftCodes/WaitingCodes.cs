namespace Game;

/// <summary>Gifts of codes that wait for a hero. The service counts a code as used with its answer, so they are saved at once.</summary>
public static class WaitingCodes
{
    const string Key = "GiftCodeWaits ";

    public static bool AreNeeded => !Ledger.IsInitedDataCharacter;

    public static void Add(string code, string data) => Preferences.Set(Key + code, data);

    /// <summary>Hands them out in the menu, where there is a hero.</summary>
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
