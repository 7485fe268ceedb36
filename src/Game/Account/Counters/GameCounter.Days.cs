/*
 * Keeps daily counters, premium purchases and times of play in `Preferences`, each under its own
 * key. The counters are fetched by key at each use and changed in place, while the times are
 * stored as text and the premium level as a whole number. `ResetGameCounter` clears feats and
 * friends' counts; premium purchases wait for `ResetBuyItemPremiumUser`. Both times of play write
 * a starting value when they are read before anything is stored.
 */
namespace Game;

/// <summary>What starts anew each day, and the times of play.</summary>
public partial class GameCounter
{
    /// <summary>
    /// Stored values are found by these texts. Changing one cuts players off from what they have
    /// saved under it.
    /// </summary>
    public const string KeyDailyEachSlotCounterData = "DailyCounterData";
    public const string KeyDailyAllSlotCounterData = "AllSlotDailyCounterData";
    public const string KeyAllTimeAllSlotCounterData = "AllTimeAllSlotCounterData";
    public const string KeyBuyItemPremiumUser = "BuyItemPremiumUser";
    public const string KeyAllTimeAllSlotFirstPlayGameTime = "FirstPlayGameTime";
    public const string KeyAllTimeAllSlotLastPlayGameTime = "LastPlayGameTime";
    public const string KeyAllTimeAllSlotLastPremiumLevel = "LastPremiumLevel";

    /// <summary>
    /// These four properties hold nothing themselves. The methods below change the object that
    /// `Keep` hands out and don't write it back, so they rely on getting the same one again for the
    /// same key.
    /// </summary>
    public DailyCounterData dailyCounterData => Preferences.Keep<DailyCounterData>(KeyDailyEachSlotCounterData);
    public AllSlotDailyCounterData allSlotDailyCounterData => Preferences.Keep<AllSlotDailyCounterData>(KeyDailyAllSlotCounterData);
    public AllTimeAllSlotCounterData allTimeAllSlotCounterData => Preferences.Keep<AllTimeAllSlotCounterData>(KeyAllTimeAllSlotCounterData);
    public BuyItemPremiumUserData buyItemPremiumUserData => Preferences.Keep<BuyItemPremiumUserData>(KeyBuyItemPremiumUser);

    /// <summary>
    /// The ad and PVP win counts in `dailyCounterData` outlast this, because its `Reset` clears
    /// only the best survival time and combo.
    /// </summary>
    public void ResetGameCounter()
    {
        allSlotDailyCounterData.Reset();
        dailyCounterData.Reset();
    }

    public void AddWatchAdsCount(int amount)
    {
        Add(ref dailyCounterData.watchAdsCount, amount);
        Deeds.Tell(QuestType.WatchAds, amount);
    }

    public void AddShareNumber(int amount) => allSlotDailyCounterData.ShareNumber += amount;

    public void AddInviteNumber(int amount) => allSlotDailyCounterData.InviteNumber += amount;

    public void TrySaveDailyBestSurvivalTime(int value) =>
        dailyCounterData.bestSurvivalTime = Math.Max(dailyCounterData.bestSurvivalTime, value);

    public void AddBuyItemPremiumUserData(int id) => buyItemPremiumUserData.listId.Add(id);

    /// <summary>
    /// After `AddBuyItemPremiumUserData(5)` this is false for 5 until the next reset, and still
    /// true for ids not in the list.
    /// </summary>
    public bool IsValidBuyItemPremiumUserData(int id) => !buyItemPremiumUserData.listId.Contains(id);

    public void ResetBuyItemPremiumUser() => buyItemPremiumUserData.Reset();

    public TypePremiumUser LastPremiumUser
    {
        // Saved as the enum's number, so renumbering `TypePremiumUser` would change the meaning of
        // saved levels.
        get => (TypePremiumUser)Preferences.Whole(KeyAllTimeAllSlotLastPremiumLevel);
        set => Preferences.Set(KeyAllTimeAllSlotLastPremiumLevel, (int)value);
    }

    /// <summary>Begins to count when it is first asked for.</summary>
    public DateTime FirstPlayTime
    {
        get
        {
            // The setter stores the time as text and the next line reads it back, so the first
            // answer has passed through the same conversion as later ones.
            if (!Preferences.Has(KeyAllTimeAllSlotFirstPlayGameTime)) FirstPlayTime = Clock.Local;
            return UtilityGame.ConvertStringTime(Preferences.Text(KeyAllTimeAllSlotFirstPlayGameTime));
        }
        set => Preferences.Set(KeyAllTimeAllSlotFirstPlayGameTime, UtilityGame.ConvertTimeToString(value));
    }

    public DateTime LastPlayTime
    {
        get
        {
            // If the server's time is still unknown, this stores `DateTime.MaxValue`, which stays
            // until the time is next set.
            if (!Preferences.Has(KeyAllTimeAllSlotLastPlayGameTime)) LastPlayTime = ServerNow;
            return UtilityGame.ConvertStringTime(Preferences.Text(KeyAllTimeAllSlotLastPlayGameTime));
        }
        set => Preferences.Set(KeyAllTimeAllSlotLastPlayGameTime, UtilityGame.ConvertTimeToString(value));
    }

    /// <summary>
    /// Test runs use the local clock, so they get a real time without a server.
    /// </summary>
    public void UpdateLastPlayTime() => LastPlayTime = Hub.isTest ? Clock.Local : ServerNow;

    /// <summary>The far future while it is unknown.</summary>
    static DateTime ServerNow => UtilityGame.haveTimeServer ? Today.Now : DateTime.MaxValue;
}
