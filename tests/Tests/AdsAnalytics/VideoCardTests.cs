using Desktop;

/// <summary>The card that takes a video's place, and services that don't keep to their word.</summary>
public class VideoCardTests
{
    /// <summary>Whatever he does in the first second, the gift stays; later he may send it away.</summary>
    [Theory]
    [InlineData("", 0, true)]
    [InlineData("! ! !", 0, true)]
    [InlineData("x", 1.5, false)]
    [InlineData("!", 1.5, false)]
    public void Three_quiet_seconds_pay_once_while_the_game_stands(string keys, double after, bool paid)
    {
        using var player = Player.InMenu();
        AdvertisementManager.Instance.Videos = new QuietVideos();
        UtilityGame.PauseGame();
        var (got, left) = (0, 0);
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, "test", () => got++, () => left++);
        player.Game.Frames(3);
        Assert.Equal(PopupType.VideoCard, PopupManager.Instance.currentPopup);
        player.Game.Run(after);
        if (keys != "") player.Game.Keys(keys);
        player.Game.Run(paid ? 1.5 : 0);
        Assert.Equal(0, got);
        player.Game.Run(3);
        Assert.Equal((paid ? 1 : 0, paid ? 0 : 1, PopupType.None), (got, left, PopupManager.Instance.currentPopup));
    }

    sealed class Odd : IVideos
    {
        public readonly List<Action<VideoEnd>> Shown = [];
        public bool Ready => true;
        public void Show(string place, Action<VideoEnd> ended) => Shown.Add(ended);
    }

    /// <summary>Two videos are asked for, a and b. Each letter ends one: a seen one pays, a capital letter fails.</summary>
    [Theory]
    [InlineData("aa", "a", "", 1)]
    [InlineData("aA", "a", "", 1)]
    [InlineData("Aa", "", "a", 0)]
    [InlineData("", "", "", 0)]
    [InlineData("a b", "ab", "", 2)]
    [InlineData(" b", "b", "", 1)]
    [InlineData(" ab", "b", "", 1)]
    public void Each_video_pays_once_however_its_service_ends_it(string ends, string paid, string failed, int counted)
    {
        using var player = Player.InMenu();
        var service = new Odd();
        AdvertisementManager.Instance.Videos = service;
        var (got, lost, next) = ("", "", 'a');
        Ask();
        foreach (var end in ends)
            if (end == ' ') Ask();
            else service.Shown[char.ToLower(end) - 'a'](char.IsUpper(end) ? VideoEnd.Failed : VideoEnd.Seen);
        player.Game.Frames(Videos.Frames);
        Assert.Equal((paid, failed), (got, lost));
        Assert.Equal(counted, player.Hub.dataAccount!.userTrackingData.RewardAdsWatch);
        Assert.Equal(failed != "", PopupManager.Instance.IsNotificationOpening());

        void Ask()
        {
            var name = next++;
            player.Game.Frames(Videos.Frames);
            AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, "test", () => got += name, () => lost += name);
            player.Game.Frames(Videos.Frames);
        }
    }

    /// <summary>The server's word, and a service.</summary>
    [Theory]
    [InlineData(1, true, true)]
    [InlineData(0, true, false)]
    [InlineData(1, false, false)]
    public void Without_videos_the_player_is_told(int allowed, bool ready, bool possible)
    {
        using var player = Player.InMenu();
        Web.Answer(Routes.Time.Path, Reply.Of(Records.Write(new TimeData { er = Answer.Good, ti = "20261223120000", rad = allowed })));
        player.EnterMenu();
        if (ready) AdvertisementManager.Instance.Videos = new QuietVideos();
        Assert.Equal(possible, AdsManager.Instance.HaveAds());
        var (got, failed) = (0, 0);
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, "test", () => got++, () => failed++);
        player.Game.Run(4);
        Assert.Equal((possible ? 1 : 0, 0, !possible), (got, failed, PopupManager.Instance.IsNotificationOpening()));
        PopupManager.Instance.CloseNotificationPopUp(isImidiate: true);
        Assert.Equal(possible ? 0 : 1, failed);
    }
}
