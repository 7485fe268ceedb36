/*
 * Lets testers raise the experience or gold of all heroes for a time. Each command gives Limit its
 * expiry key and a setter; Limit stores the end, runs the setter and saves the player. A ratio
 * below 1 becomes 1.
 */
namespace Game;

public partial class GameManager
{
    [TesterCommand("lets all heroes gain so many times the experience for so many days")]
    string SetRatioExp(int ratio, int expiryDay) =>
        Limit(UtilityGame.ExpiryDateLimitedExpRatio, expiryDay, () => dataCreatePlayer!.LimitedRatioExp = Math.Max(ratio, 1));

    [TesterCommand("lets all heroes find so many times the gold for so many days")]
    string SetRatioGold(int ratio, int expiryDay) =>
        Limit(UtilityGame.ExpiryDateLimitedGoldRatio, expiryDay, () => dataCreatePlayer!.LimitedRatioGold = Math.Max(ratio, 1));

    /// <summary>What holds for good stays as it is: it could never be taken back.</summary>
    string Limit(string expiryKey, int days, Action set)
    {
        // Days are held between 1 and 365: 0 gives one day, 1000 gives 365.
        var end = Clock.Local.AddDays(Math.Clamp(days, 1, 365));
        Preferences.SetRecord(expiryKey, new TimeInGame(end));
        set();
        SaveDataPlayerCreated();
        return $"Until {end:yyyy-MM-dd HH:mm}";
    }
}
