namespace Game;

/// <summary>Sells turns, and gives one for a video, a few times a day.</summary>
public sealed class ControlUiBuyTurnHaveAds : ControlUiBuyTurn
{
    const int Most = UtilityGame.MAX_REWARD_VIDEO_LUCKY_WHEEL;

    /// <summary>How many videos are left today.</summary>
    public Label turnWatchVideo = null!;
    public Button buttonWatch = null!;

    static UserDataAds Watched => Hub.dataAccount!.dataAds;

    public override void Init(TurnSale sale)
    {
        base.Init(sale);
        UpdateWatchVideo();
    }

    public void BuyTurnByWatchVideo() => AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_LUCKY_WHEEL, ItemSources.Main, () =>
    {
        Watched.countAdsLuckyWheel++;
        GiveOne();
        UpdateWatchVideo();
    });

    void UpdateWatchVideo()
    {
        var left = Math.Max(0, Most - Watched.countAdsLuckyWheel);
        turnWatchVideo.Text = $"{left}/{Most}";
        buttonWatch.On = left > 0 && AdsManager.Instance.HaveAds();
    }
}
