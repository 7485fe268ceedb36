namespace Game;

public sealed partial class ControlUIMainMenu
{
    /// <summary>Marks the way to the gifts for videos when one can be taken, and looks again until then.</summary>
    public void TryShowNotiAds()
    {
        Cancel(TryShowNotiAds);
        if (!UtilityGame.haveTimeServer) return;
        var taken = GameManager.Instance.dataAccount!.rewardAdsMain;
        var isLeft = taken.countVideoMainInDay < ObjectDataManager.Instance.videorewardmainData.listDataVideoRewardMain.Count;
        var isReady = isLeft && taken.SecondsLeft(SceneMainMenu.CurrentTimeServerNowTimeZoneZero) < 1;
        controlPanelRight.SetNotiWatchAds(isReady && AdsManager.Instance.HaveAds());
        if (isLeft && !isReady) After(1, TryShowNotiAds, real: true);
    }
}
