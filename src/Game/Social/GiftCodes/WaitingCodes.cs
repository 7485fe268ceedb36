using System.Globalization;

namespace Game;

/// <summary>
/// Gifts of codes that wait for a hero in the menu: what he is given in a fight would be lost with its end. The service counts a code
/// as used with its answer, so they are saved at once.
/// </summary>
public static class WaitingCodes
{
    const string Key = "GiftCodeWaits ";

    public static bool AreNeeded => Hub.sceneMainMenu == null || !Ledger.IsInitedDataCharacter;

    /// <param name="hero">Nobody but the hero of this slot may get it: levels would throw back a stronger one.</param>
    public static void Add(string code, string data, int? hero) => Preferences.Set(Key + code, hero + data);

    /// <summary>Hands them out in the menu, where there is a hero.</summary>
    public static void HandOver()
    {
        foreach (var key in Preferences.Keys(Key))
        {
            var text = Preferences.Text(key);
            var start = text.IndexOf('{');
            if (int.TryParse(text[..start], CultureInfo.InvariantCulture, out var hero) && hero != Hub.selectedSlotId) continue;
            Preferences.Delete(key);
            ControlUIGiftCode.ReceiveLate(text[start..], key[Key.Length..]);
        }
    }
}
