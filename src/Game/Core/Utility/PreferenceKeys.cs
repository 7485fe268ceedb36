/*
 * Holds the strings under which preferences and records are saved, so that writing and reading
 * code share one spelling. The string is what lies on disk, not the constant's name, and the two
 * often differ: a constant can be renamed, its string can't. Moments.Correct goes through the text
 * preferences whatever their key, and replaces a 14-digit time that lies ahead of the clocks.
 */
namespace Game;

/// <summary>Names under which preferences and records are kept. Players have them on disk: none may change.</summary>
public static partial class UtilityGame
{
    public const string KeyIdUser = "KeyIdUser";
    public const string KeyTimeAutoBackup = "KeyTimeAutoBackup";
    public const string RatedGame = "RatedGame";
    /// <summary>
    /// This and the next are two separate keys: what is written under one doesn't touch the other.
    /// </summary>
    public const string DataPlayer = "dataPlayer";
    public const string DataPlayerObscured = "dataPlayerObscured";
    public const string RemoveAds = "removeAds";
    public const string DataCreatePlayerObscured = "dataCreatePlayerObscured";
    public const string DataAccountObscured = "dataAccountObscured";
    /// <summary>
    /// "soungBgm" and "soungSe" are the spellings on disk. With another spelling, SaveSoundBGM and
    /// GetSoundBGM would still agree with each other, but volumes saved before would no longer be
    /// found.
    /// </summary>
    public const string SoundBgm = "soungBgm";
    public const string SoundSe = "soungSe";
    public const string KeyFullScreen = "FullScreen";
    public const string KeyWindowWidth = "WindowWidth";
    public const string KeyWindowHeight = "WindowHeight";
    public const string KeyWindowMaximised = "WindowMaximised";
    public const string NewVersion = "newVersion";
    public const string IsEnableAutoButton = "IsEnableAutoButton";
    public const string IsEnableNotiFullStamina = "IsEnableNotiFullStamina";
    /// <summary>
    /// The string begins with a small "i", unlike its neighbours; it has to stay that way to match
    /// what is saved.
    /// </summary>
    public const string IsEnableNotiHaveLimitedOffer = "isEnableNotiHaveLimitedOffer";
    public const string IsEnableNotiBeforeEndLimitedOffer = "IsEnableNotiBeforeEndLimitedOffer";
    public const string KeyEnableRestore = "KeyEnableRestore";
    public const string Soul = "soul";
    public const string Gold = "gold";
    public const string Stamina = "stamina";
    public const string Skip = "skip";
    public const string EventCoin = "event_coin";
    public const string UnlockBetFeature = "unlockBet";
    public const string ExpiryDateLimitedExpRatio = "ExpiryDateLimitedExpRatio";
    public const string ExpiryDateLimitedGoldRatio = "ExpiryDateLimitedGoldRatio";
    public const string FirstTime = "FirstTime";
    /// <summary>
    /// PaidWeek is kept as "PaidWeekOfArena", so a search for the constant's name doesn't find the
    /// saved key.
    /// </summary>
    public const string Session = "SESSION", PaidWeek = "PaidWeekOfArena";
    public const string AccumulateSpendRewarded = "AccumulateSpendRewarded";
    public const string KeyIsBoughtStarterPackage = "IsBoughtStarterPackage";
    public const string KeyIsSeenGrowUpPackage = "IsSeenGrowUpPackage";
    public const string KeyIsSeenGrowUpPackageSkip = "IsSeenGrowUpPackageSkip";
    public const string KeyGroupLadder = "KeyGroupLadder";
    public const string KeyTimeGetGroupDataLadder = "TimesGetGroupLadder";
    public const string KeySaveBotLadderData = "KeySaveBotDataLadder";

    /// <summary>A chest's id follows.</summary>
    public const string KeyTimeToChestFree = "TimeToFreeChest_";

    public const string country_code_key = "KeyCountryUser";
    public const string KeyVersionDataBackup = "KeyVersionData";
}
