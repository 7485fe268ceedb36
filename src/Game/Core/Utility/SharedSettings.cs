using System.Collections.Immutable;

namespace Game;

public static partial class UtilityGame
{
    sealed class Settings
    {
        public DateTime ServerTime = Clock.Local;
        public bool HaveTimeServer, EnableInterstitialAds, EnableRewardAds, IsClickNewFeed;
        public int LockIos = NOT_AVAILABLE_VALUE;
        public string CountryCode = "";
    }

    static Settings Now => Application.State<Settings>();

    /// The server's time in UTC, as last read.
    public static DateTime currentTimeServerTimeZoneZero
    {
        get => Now.ServerTime;
        set => Now.ServerTime = value;
    }

    public static bool haveTimeServer
    {
        get => Now.HaveTimeServer;
        set => Now.HaveTimeServer = value;
    }

    public static int lockIos
    {
        get => Now.LockIos;
        set => Now.LockIos = value;
    }

    public static string country_code
    {
        get => Now.CountryCode;
        set => Now.CountryCode = value;
    }

    public static bool enableInterstitialAds
    {
        get => Now.EnableInterstitialAds;
        set => Now.EnableInterstitialAds = value;
    }

    public static bool enableRewardAds
    {
        get => Now.EnableRewardAds;
        set => Now.EnableRewardAds = value;
    }

    /// The news were opened in this run.
    public static bool IsClickNewFeed
    {
        get => Now.IsClickNewFeed;
        set => Now.IsClickNewFeed = value;
    }

    public static Wait OneSecond => Wait.Seconds(1);
    public static Colour Transparent => Colour.Clear;

    /// The turn of a fighter who faces the other way.
    public static Vector3 flipCharacter => new(0, 180, 0);

    public static readonly ImmutableArray<string> listNamePowerUp =
        ["Attack Damage", "Health Points", "Attack Speed", "Defence"];

    public static readonly ImmutableArray<TypeLevelMap> listTypeMap =
        [TypeLevelMap.Normal, TypeLevelMap.Hard, TypeLevelMap.Extreme, TypeLevelMap.Nightmare, TypeLevelMap.Hell];

    /// What analytics hear of: won stages, login days, hero levels.
    public static readonly ImmutableArray<int>
        listMapPushFireBase = [10102, 10105, 10106, 10110, 10115, 10205, 10215],
        dayCollectDailyRewardTracking = [1, 3, 7, 14, 28],
        levelUserTracking = [5, 8, 10, 12, 15, 22, 30];
}
