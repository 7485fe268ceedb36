using System.Collections.Immutable;

namespace Game;

public static partial class UtilityGame
{
    sealed class Settings
    {
        public bool HaveTimeServer, EnableInterstitialAds, EnableRewardAds;
        public int LockIos = NotAsked;
        public string CountryCode = "";
    }

    static Settings Now => Application.State<Settings>();

    /// <summary>The server has told its time on this visit to the menu.</summary>
    public static ref bool haveTimeServer => ref Now.HaveTimeServer;

    /// <summary>Whether the server has locked gift codes: 1 when it has, 0 when not, -2 without an answer, -1 before the question.</summary>
    public static ref int lockIos => ref Now.LockIos;
    public const int NotAsked = -1;
    public static bool IsLocked => lockIos == TRUE;

    public static ref string country_code => ref Now.CountryCode;
    public static ref bool enableInterstitialAds => ref Now.EnableInterstitialAds;
    public static ref bool enableRewardAds => ref Now.EnableRewardAds;

    public static Wait OneSecond => Wait.Seconds(1);
    public static Colour Transparent => Colour.Clear;

    /// <summary>The turn of a fighter who faces the other way.</summary>
    public static Vector3 flipCharacter => new(0, 180, 0);

    public static readonly ImmutableArray<string> listNamePowerUp =
        ["Attack Damage", "Health Points", "Attack Speed", "Defence"];

    /// <summary>Their pictures, in the same order.</summary>
    public static readonly ImmutableArray<string> spritesPowerUp =
        ["power_up_tangdame", "power_up_tangmau", "power_up_tocdodanh", "power_up_tanggiap"];

    /// <summary>How many daily gifts a player has taken when that is told.</summary>
    public static readonly ImmutableArray<int> dayCollectDailyRewardTracking = [1, 3, 7, 14, 28];

    /// <summary>Analytics are told when one of these stages is won.</summary>
    public static readonly ImmutableArray<int> listMapPushFireBase = [10102, 10105, 10106, 10110, 10115, 10205, 10215];
}
