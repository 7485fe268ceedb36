/*
 * Counts watched videos in Preferences, so the number outlasts a visit to the menu. WatchVideo()
 * first reads canWatchVideo, which starts a new count on a new day, and the count rises only in
 * the callback handed to ShowRewardedAds().
 */
namespace Game;

/// <summary>The menu's own count of videos: five a day by the server's clock. Only developers ask for these, and they bring nothing.</summary>
public sealed partial class SceneMainMenu
{
    const string keyDayVideo = "DayVideo", keyCountVideo = "CountVideo";
    const int maxVideo = 5;

    static int videoCount
    {
        get => Preferences.Whole(keyCountVideo);
        set => Preferences.Set(keyCountVideo, value);
    }

    static bool isMaxVideo => videoCount >= maxVideo;
    static string notiCountVideo => $"{videoCount}/{maxVideo}";

    /// <summary>
    /// Reading this can write: when the stored day differs from the server's, it stores the new day
    /// and sets the count to 0. At a count of 4 another video is allowed, at 5 none.
    /// </summary>
    static bool canWatchVideo
    {
        get
        {
            if (!UtilityGame.haveTimeServer) return false;
            var today = int.Parse(UtilityGame.ConvertTimeToString(Today.OfServer)[..8]);
            if (Preferences.Whole(keyDayVideo) != today)
            {
                Preferences.Set(keyDayVideo, today);
                videoCount = 0;
            }
            return !isMaxVideo && (AdsManager.Instance.HaveAds() || Hub.isTest);
        }
    }

    [Command("shows a video that brings nothing, five a day, and says how many there were")]
    static void WatchVideo()
    {
        if (canWatchVideo) AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, ItemSources.Main, static () =>
        {
            videoCount++;
            Log.Info($"Videos of today: {notiCountVideo}");
        });
        else Log.Info($"There is none now. Videos of today: {notiCountVideo}");
    }
}
