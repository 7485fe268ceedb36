/// <summary>What analytics hear, and when.</summary>
public class TrackingTests
{
    sealed class Listener : IAnalytics
    {
        public readonly List<string> Heard = [];
        public Action<bool> Answer = _ => { };
        public void Prepare(Action<bool> ready) => Answer = ready;
        public void Send(string eventName, params ReadOnlySpan<Tracked> values)
        {
            foreach (var (name, value) in values) eventName += $" {name}={value}";
            Heard.Add(eventName);
        }
        public void SetProperty(string name, string value) => Heard.Add($"{name}: {value}");
        public void Collect(bool isAllowed) => Heard.Add($"may listen: {isAllowed}");
    }

    static (Player Player, Listener Listener) Begin()
    {
        var player = Player.InMenu();
        var listener = new Listener();
        BaseTracking.Instance.Analytics = listener;
        BaseTracking.Instance.Init();
        BaseTracking.Instance.Init();
        return (player, listener);
    }

    /// <summary>The service has agreed already.</summary>
    static (Player Player, Listener Listener) Listening()
    {
        var begun = Begin();
        begun.Listener.Answer(true);
        begun.Player.Game.Frames(1);
        return begun;
    }

    static DravikFirebaseTracking Analytics => BaseTracking.Instance.firebase;

    /// <summary>What came before waits in order; what comes after a refusal is dropped, and so is all of a developer's test.</summary>
    [Theory]
    [InlineData(true, false, 502)]
    [InlineData(false, false, 0)]
    [InlineData(true, true, 0)]
    public void Events_wait_until_somebody_listens(bool ready, bool isTest, int heard)
    {
        var (player, listener) = Begin();
        using var _ = player;
        if (!ready) player.Game.Expect("Analytics can't be used");
        player.Hub.isTest = isTest;
        for (var i = 0; i < 600; i++) Analytics.StageStart(i);
        player.Hub.dataAccount!.userTrackingData.StageMax = 7;
        Assert.Empty(listener.Heard);
        var service = new Thread(() => listener.Answer(ready));
        service.Start();
        service.Join();
        player.Game.Frames(1);
        listener.Answer(ready);
        player.Game.Frames(1);
        Analytics.TabToPlay();
        player.Hub.dataAccount.userTrackingData.StageMax = 8;
        string[] all = [.. Enumerable.Range(0, 500).Select(i => $"level_start level_name={i}"), "tab_to_play", "stage: 8"];
        Assert.Equal(all.Take(heard), listener.Heard);
    }

    [Fact]
    public void Steps_of_a_lesson_are_told_by_its_name()
    {
        var (player, listener) = Begin();
        using var _ = player;
        listener.Answer(true);
        MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, 0, 3, 40, 40, 300, 60);
        player.SetLevel(2);
        player.Put(TypeResourcesValue.Gold, 5000);
        TutorialUiManager.Instance.isTurnOffTutorial = false;
        player.EnterMenu();
        player.Game.Run(2.5);
        player.Game.Keys("!");
        player.Game.Run(1.5);
        player.Game.Keys("x");
        Assert.Equal(
            ["tutorial_begin name=TUT_MM_UPGRADE_ITEM", "tutorial_complete name=TUT_MM_UPGRADE_ITEM step=1", "tutorial_skip name=TUT_MM_UPGRADE_ITEM step=2"],
            listener.Heard.Where(line => line.StartsWith("tutorial")));
    }

    /// <summary>Those who brought the player here count lands and stages as he does, from 1.</summary>
    [Fact]
    public void Whoever_brought_the_player_hears_how_he_gets_on()
    {
        var (player, listener) = Begin();
        using var _ = player;
        BaseTracking.Instance.Attribution = listener;
        MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 1, 4, 3, 60, 60, 0, 0);
        player.Hub.dataCreatePlayer!.accumulateSpendLocal = ObjectDataManager.Instance.listAccumulateSpendData[1].require;
        player.Hub.TrySetPremiumUser();
        player.Hub.TrySetPremiumUser();
        Assert.Equal(["af_unlock_normal map=2 stage=5", "af_vip_gold", "af_vip_platium"], listener.Heard);
    }

    /// <summary>But not minute by minute, and nothing when the day has brought all it can.</summary>
    [Fact]
    public void Points_for_deeds_are_told()
    {
        var (player, listener) = Listening();
        using var _ = player;
        foreach (var deed in (TypeAmazingEvent[])[TypeAmazingEvent.Online, TypeAmazingEvent.Skip, TypeAmazingEvent.Skip])
            player.Hub.dataAccount!.dataEventAmazing.EarnScore(deed, 10);
        Assert.Equal(
            "earn_virtual_currency item_category=event_point item_brand=event_amazing item_id=0 value=20 source=skip source_id=0",
            Assert.Single(listener.Heard));
    }

    [Fact]
    public void Each_change_of_the_purse_is_told_once()
    {
        var (player, listener) = Listening();
        using var _ = player;
        player.Ledger.ReceiveItem(new() { allItem = [new(TypeResourcesValue.Soul, 1), new(TypeResourcesValue.Soul, 2)], pu = 2 }, "Gift_Code", "A7", isBuy: false);
        Assert.Equal(
            [
                "money_achieve: 1", "money_achieve: 3",
                "earn_virtual_currency item_category=money item_brand=Resources item_id=1 value=3 source=gift_code source_id=a7",
                "earn_virtual_currency item_category=powerUp item_brand=PowerUp item_id=-1 value=2 source=gift_code source_id=a7",
            ], listener.Heard);
    }

    [Fact]
    public void Ways_to_shop_and_account_are_counted()
    {
        var (player, listener) = Listening();
        using var _ = player;
        var menu = SceneMainMenu.Instance.controlsUI;
        menu.controlUITop.OpenPanelShopStamina();
        menu.controlUITop.OpenPanelShopPackage();
        menu.controlPanelLeft.OpenLogin();
        Assert.Equal(
            ["AddStamina id=3", "AddGold id=0", "Login id=1"],
            listener.Heard.Select(heard => heard.Replace("button_click category=MainMenu name=", "")));
    }

    /// <summary>A service of videos that tells who presses on them, and rests with the game.</summary>
    sealed class Pressed : IVideos
    {
        public Action<AdsType> Clicked = _ => { };
        public bool IsResting;
        public bool Ready => true;
        public void Show(string place, Action<VideoEnd> ended) { }
        public void TellClicks(Action<AdsType> clicked) => Clicked = clicked;
        public void Pause(bool isPaused) => IsResting = isPaused;
    }

    [Fact]
    public void Presses_on_videos_are_told_with_who_has_asked_for_them()
    {
        var (player, listener) = Listening();
        using var _ = player;
        var videos = new Pressed();
        AdvertisementManager.Instance.Videos = videos;
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, "main", static () => { });
        videos.Clicked(AdsType.Rewarded);
        ModeManager.Instance.CurrentModePlay = TypeMode.SurvivalMode;
        videos.Clicked(AdsType.Intersititial);
        Assert.Equal(
            ["ads category=click name=Rewarded source=main result=True", "ads category=click name=Intersititial source=SurvivalMode result=True"],
            listener.Heard);
        var tracked = player.Hub.dataAccount!.userTrackingData;
        Assert.Equal((1, 1), (tracked.RewardAdsClick, tracked.InterstitialAdsClick));
        player.Game.Application.Paused.Send(true);
        Assert.True(videos.IsResting);
    }

    [Fact]
    public void Analytics_can_be_stopped()
    {
        var (player, listener) = Listening();
        using var _ = player;
        BaseTracking.Instance.SetAnalyticsCollectionEnabled(false);
        Analytics.TabToPlay();
        player.Hub.dataAccount!.userTrackingData.StageMax = 7;
        BaseTracking.Instance.SetAnalyticsCollectionEnabled(true);
        Analytics.TabToPlay();
        Assert.Equal(["may listen: False", "may listen: True", "tab_to_play"], listener.Heard);
    }
}
