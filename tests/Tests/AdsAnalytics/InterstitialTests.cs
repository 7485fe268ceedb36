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
        public void ShowInterstitial() => Shown++;
    }

    /// <summary>Who had to see one gets five gems, and hears of it in the next scene. Newcomers and customers see none.</summary>
    [Theory]
    [InlineData("", 5, 1)]
    [InlineData("", 4, 0)]
    [InlineData("off", 5, 0)]
    [InlineData("removed", 5, 0)]
    [InlineData("bought", 5, 0)]
    public void They_pay_and_spare_newcomers_and_customers(string state, int stage, int shown)
    {
        using var fight = new StageFight(stage);
        LanguageManager.Instance.InitLanguage();
        var (service, player) = (new Busy { Loaded = 1 }, fight.Player);
        AdvertisementManager.Instance.Videos = service;
        UtilityGame.enableInterstitialAds = state != "off";
        player.Hub.removeAds = state == "removed";
        if (state == "bought") GameCounter.Instance.spentMoneyCounter.SpentMoney = 0.99f;
        fight.Win();
        player.Hero.lastLevelShow = int.MaxValue;
        var gems = player.Has(TypeResourcesValue.Soul);
        fight.Game.Run(2);
        Assert.Equal((shown, shown, gems + 5 * shown),
            (service.Shown, player.Hub.dataAccount!.userTrackingData.InterstitialAdsWatch, player.Has(TypeResourcesValue.Soul)));
        PopupManager.Instance.CloseCurrentPopup();
        fight.Battle.BackMenu();
        fight.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
        fight.Game.Run(1);
        Assert.Equal(shown == 1, Scenes.FindAll<Label>().Exists(label => label.Text.StartsWith("Your video was worth it")));
    }

    /// <summary>The server of this game asks for none.</summary>
    [Fact]
    public void Here_none_comes()
    {
        using var player = Player.InMenu();
        Assert.Equal((false, true), (UtilityGame.enableInterstitialAds, UtilityGame.enableRewardAds));
    }
}
