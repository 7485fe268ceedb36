/*
 * Keeps three kinds of on-off choice and the frame rate directly in the preferences, with no copy
 * in a field. The switches share IsOn and Switch, so a change shows at the next read.
 */
namespace Game;

/// <summary>How fast the game is drawn, in pictures a second.</summary>
public enum QualityState { VeryLow = 20, Low = 30, Medium = 40, High = 50, Ultra = 60 }

/// <summary>The player's settings. They stand in the preferences.</summary>
public partial class GameManager
{
    public const string keyQuality = "QUALITY";

    public bool IsEnableAutoButton { get => IsOn(UtilityGame.IsEnableAutoButton); set => Switch(UtilityGame.IsEnableAutoButton, value); }

    public bool IsEnableNotiFullStamina
    {
        get => IsOn(UtilityGame.IsEnableNotiFullStamina);
        set => Switch(UtilityGame.IsEnableNotiFullStamina, value);
    }

    public bool IsEnableNotiHaveLimitedOffer
    {
        get => IsOn(UtilityGame.IsEnableNotiHaveLimitedOffer);
        set => Switch(UtilityGame.IsEnableNotiHaveLimitedOffer, value);
    }

    public bool IsEnableNotiBeforeEndLimitedOffer
    {
        get => IsOn(UtilityGame.IsEnableNotiBeforeEndLimitedOffer);
        set => Switch(UtilityGame.IsEnableNotiBeforeEndLimitedOffer, value);
    }

    public int Quality
    {
        get => Preferences.Whole(keyQuality, (int)QualityState.Ultra);
        set
        {
            // The number is stored as given and then applied at once; setting 30 saves 30 and
            // passes 30 to SetFrameRate.
            Preferences.Set(keyQuality, value);
            UtilityGame.SetFrameRate(value);
        }
    }

    /// <summary>
    /// A key that was never written counts as on, so a new player starts with these switches on.
    /// Any stored number other than TRUE is off.
    /// </summary>
    static bool IsOn(string key) => Preferences.Whole(key, UtilityGame.TRUE) == UtilityGame.TRUE;

    static void Switch(string key, bool on) => Preferences.Set(key, on ? UtilityGame.TRUE : UtilityGame.FALSE);
}
