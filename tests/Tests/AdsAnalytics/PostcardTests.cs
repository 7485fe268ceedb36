using StandIns;

/// <summary>The postcards that take a video's place, and services that don't keep to their word.</summary>
public class PostcardTests
{
    /// <summary>In the first second nothing that he does sends it away; later any key does.</summary>
    [Theory]
    [InlineData("x")]
    [InlineData("!")]
    public void Somebody_has_written_and_it_pays_once_it_is_read_while_the_game_stands(string key)
    {
        using var player = Player.InMenu();
        AdvertisementManager.Instance.Videos = new QuietVideos();
        UtilityGame.PauseGame();
        var got = 0;
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, "test", () => got++, () => Assert.Fail("It pays."));
        player.Game.RunUntil(() => PopupManager.Instance.currentPopup == PopupType.Postcard, 1);
        player.Game.Keys("! x !");
        player.Game.Run(20);
        Assert.Equal((0, PopupType.Postcard), (got, PopupManager.Instance.currentPopup));
        player.Game.Keys(key);
        player.Game.Run(3);
        Assert.Equal((1, PopupType.None), (got, PopupManager.Instance.currentPopup));
    }

    [Fact]
    public void All_have_written_before_one_writes_again()
    {
        using var player = Player.InMenu();
        var card = PopupManager.Instance.GetPoup<Postcard>(PopupType.Postcard)!;
        List<string> read = [];
        foreach (var _ in card.writers)
        {
            card.Show(_ => { });
            read.Add(card.words.Text);
            Videos.Read(player.Game);
        }
        Assert.NotEmpty(read);
        Assert.Distinct(read);
    }

    /// <summary>Those that only developers ask for: five a day, also on the same day of another month.</summary>
    [Fact]
    public void The_menu_counts_five_a_day()
    {
        using var player = Player.InMenu();
        foreach (var seen in (int[])[5, 10])
        {
            AdvertisementManager.Instance.Videos = new Videos();
            for (var video = 0; video < 7; video++)
            {
                Commands.Run("WatchVideo");
                player.Game.Frames(Videos.Frames);
            }
            Assert.Equal(seen, player.Hub.dataAccount!.userTrackingData.RewardAdsWatch);
            player.Game.Later(TimeSpan.FromDays(31));
            player.EnterMenu();
        }
    }

    /// <summary>The gift comes first. Where it fails, the video was seen all the same.</summary>
    [Fact]
    public void A_video_counts_after_its_gift()
    {
        using var player = Player.InMenu();
        var (service, seen) = (new Odd(), -1);
        AdvertisementManager.Instance.Videos = service;
        player.Game.Expect("No gift.");
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, "test", () =>
        {
            seen = Counted();
            throw new InvalidOperationException("No gift.");
        });
        player.Game.Frames(Videos.Frames);
        service.Shown[0](VideoEnd.Seen);
        player.Game.Frames(Videos.Frames);
        Assert.Equal((0, 1), (seen, Counted()));

        int Counted() => player.Hub.dataAccount!.userTrackingData.RewardAdsWatch;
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
        if (possible) Videos.Read(player.Game);
        else player.Game.Run(1);
        Assert.Equal((possible ? 1 : 0, 0, !possible), (got, failed, PopupManager.Instance.IsNotificationOpening()));
        PopupManager.Instance.CloseNotificationPopUp(isImidiate: true);
        Assert.Equal(possible ? 0 : 1, failed);
    }
}
