/// <summary>Videos that come by themselves between fights, for whoever brings a service that has some.</summary>
public class InterstitialTests
{
    sealed class Busy : IVideos
    {
        public int Loaded, Shown;
        public bool Ready => false;
        public void Show(string place, Action<VideoEnd> ended) { }
        public bool InterstitialReady => Loaded > 0;
        public void LoadInterstitial() => Loaded++;
        public void ShowInterstitial(Action ended)
        {
            (Shown, Loaded) = (Shown + 1, 0);
            ended();
        }
    }

    /// <summary>
    /// Who had to see one gets five gems, and hears of it in the menu. Newcomers and customers see none, nor does a game that goes on by
    /// itself, nor who reads something else.
    /// </summary>
    [Theory]
    [InlineData("", 5, 1)]
    [InlineData("", 4, 0)]
    [InlineData("off", 5, 0)]
    [InlineData("removed", 5, 0)]
    [InlineData("bought", 5, 0)]
    [InlineData("by itself", 5, 0)]
    [InlineData("reads", 5, 0)]
    public void They_pay_and_spare_newcomers_and_customers(string state, int stage, int shown)
    {
        using var fight = new StageFight(stage);
        LanguageManager.Instance.InitLanguage();
        var (service, player) = (new Busy { Loaded = 1 }, fight.Player);
        AdvertisementManager.Instance.Videos = service;
        UtilityGame.enableInterstitialAds = state != "off";
        player.Hub.removeAds = state == "removed";
        if (state == "bought") GameCounter.Instance.spentMoneyCounter.SpentMoney = 0.99f;
        player.Hero.lastLevelShow = int.MaxValue;
        fight.Win();
        player.Hub.isActivedAutoRepeat = state == "by itself";
        if (state == "reads") PopupManager.Instance.OpenNotification("Something else");
        var gems = player.Has(TypeResourcesValue.Soul);
        fight.Game.Run(2);
        // The next one is loaded.
        Assert.Equal((shown, 1), (service.Shown, service.Loaded));
        Assert.Equal((shown, gems + 5 * shown), (player.Hub.dataAccount!.userTrackingData.InterstitialAdsWatch, player.Has(TypeResourcesValue.Soul)));
        PopupManager.Instance.CloseCurrentPopup();
        fight.Battle.BackMenu();
        fight.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
        fight.Game.Run(4);
        Assert.Equal(shown == 1, Scenes.FindAll<Label>().Exists(label => label.Text.StartsWith("Your video was worth it")));
    }

    /// <summary>The server of this game asks for none, unless whoever starts it wants to see them.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_server_says_whether_they_come(int asked)
    {
        using var player = Player.InMenu();
        Config.Instance!.Interstitials = asked;
        player.EnterMenu();
        Assert.Equal((asked > 0, true), (UtilityGame.enableInterstitialAds, UtilityGame.enableRewardAds));
    }

    /// <summary>The server asks for them, one comes after the fight, and the sign in the menu takes them away for good.</summary>
    [Fact]
    public void Who_buys_a_quiet_road_has_one()
    {
        using var player = Player.InMenu();
        var receipts = Path.GetTempFileName();
        Till.Open(receipts);
        AdvertisementManager.Instance.Videos = new StandIns.QuietVideos();
        player.Hero.lastLevelShow = int.MaxValue;
        Assert.Equal(PopupType.None, AfterFight());
        Assert.DoesNotContain(Captions(), static caption => caption == "Quiet road");

        Config.Instance!.Interstitials = 1;
        player.EnterMenu();
        Assert.Equal(PopupType.Postcard, AfterFight());
        player.Game.PressInSatchel("Quiet road");
        Assert.Contains("as after any other purchase.", PopupManager.Instance.controlNotification.txtDes.Text);
        player.Game.Press("Yes");
        player.Game.Run(1);
        Assert.DoesNotContain(Captions(), static caption => caption == "Quiet road");

        Assert.Equal(PopupType.None, AfterFight());
        GameCounter.Instance.spentMoneyCounter.SpentMoney = 0;
        player.ReturnKilled();
        Assert.False(AdsManager.MayCome);
        File.Delete(receipts);

        PopupType AfterFight()
        {
            MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 7, []);
            var fight = new StageFight(player);
            fight.Win();
            player.Game.Run(2);
            var came = PopupManager.Instance.currentPopup;
            PopupManager.Instance.CloseCurrentPopup();
            fight.Battle.BackMenu();
            player.Game.RunUntil(static () => Scenes.Current == "mainMenu", 10);
            player.Game.Run(4);
            PopupManager.Instance.CloseCurrentPopup();
            return came;
        }
    }

    static IEnumerable<string> Captions() => Scenes.FindAll<Label>().Select(static label => label.Text);
}
