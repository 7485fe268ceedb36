/*
 * Stages the postcards that stand in for videos, the gifts they pay and the places that offer
 * them. Scenes in the menu prepare the player's record or the services first and then open a
 * window, since the window shows what it finds. Scenes after a battle enter one, force its end,
 * wait until the way back is open and then ask for the gift; Offer does this for survival, trick
 * rounds and raids. Where several moments go on one sheet, Capture takes the earlier ones and
 * CaptureAndEnd the last.
 */
using StandIns;
using static Game.TypeWindowInMainMenu;

/// <summary>What postcards pay, and those who write them.</summary>
static class VideoLooks
{
    [Look("postcard")]
    static Image Card()
    {
        var game = MainMenuLooks.Start(stages: 11);
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, "look", () => { });
        game.Run(2.4);
        return game.CaptureAndEnd(1280, 720);
    }

    [Look("postcards")]
    static Image All()
    {
        // Disposed here, because this scene takes its pictures with Capture alone and never calls
        // CaptureAndEnd.
        using var game = MainMenuLooks.Start(stages: 11);
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, "look", () => { });
        game.Run(0.5);
        var card = PopupManager.Instance.GetPoup<Postcard>(PopupType.Postcard)!;
        // One card serves all writers in turn. The spread draws every picture before Sheet.Of is
        // called, so the game is still alive, and the two frames let the new text reach the
        // screen.
        return Sheet.Of([.. card.writers.Select(writer =>
        {
            card.Read(writer);
            game.Frames(2);
            return game.Application.Told().Capture(640, 360);
        })], 3);
    }

    /// <summary>The stamps of all who write postcards.</summary>
    [Look("stamps")]
    static Headless Stamps() => Show.Interface(() =>
    [
        KitLooks.Block(0, 0, 1280, 720, 0x20306a),
        .. Assets.Get<Atlas>("Ui/stamps")!.Regions.Select(static (stamp, i) => Content.Kit.Image(stamp.Name, 112).At((i % 10 - 4.5f) * 124, 150 - i / 10 * 150)),
    ]);

    /// <summary>The first is there; three are taken, and the next one waits.</summary>
    [Look("video-gifts")]
    static Image Gifts() => Sheet.Of([Gifts(0), Gifts(3), Gifts(7, multiplier: 3)], 1);

    /// <summary>
    /// For 3 taken, the last video was 100 seconds ago and the next gift still waits; for 0 and 7
    /// it was 1000 seconds ago and the wait is over. TotalTimeAuto becomes 0, 360 or 840, and a
    /// multiplier above 1 also turns on the auto mode. All of it has to be set before the window
    /// opens.
    /// </summary>
    static Image Gifts(int taken, int multiplier = 1)
    {
        var game = MainMenuLooks.Start(stages: 11);
        var record = Hub.dataAccount!.rewardAdsMain;
        record.countVideoMainInDay = taken;
        record.lastTimeWatchVideo = new(Today.Now.AddSeconds(taken == 3 ? -100 : -1000));
        Hub.dataCreatePlayer!.MultiRewardVideo = multiplier;
        Hub.isActiveAutoMode = multiplier > 1;
        Ledger.TotalTimeAuto = 120 * taken;
        Navigator.OpenPopupAndCloseParent(AdsRewardMain);
        game.Frames(50);
        return game.CaptureAndEnd(1280, 720);
    }

    /// <summary>No post today.</summary>
    [Look("video-gifts-none")]
    static Headless NoPost()
    {
        var game = MainMenuLooks.Start(stages: 11);
        // Without a source of videos there is no post. It is taken away before the window opens,
        // so the page is built without one.
        AdvertisementManager.Instance.Videos = null;
        Navigator.OpenPopupAndCloseParent(AdsRewardMain);
        game.Run(1);
        return game;
    }

    /// <summary>The card that comes by itself where the server asks for it, and what the menu says about it.</summary>
    [Look("video-by-itself")]
    static Image ByItself()
    {
        var game = CampaignStage.Enter(1, 3);
        // The videos, the switch and the level are set before CheckToWin, because the end of the
        // battle decides whether a card comes by itself.
        AdvertisementManager.Instance.Videos = new QuietVideos();
        UtilityGame.enableInterstitialAds = true;
        Hub.currentDataPlayer!.lastLevelShow = int.MaxValue;
        var battle = ManagerModeBase.Instance;
        battle.isWinGame = true;
        battle.CheckToWin();
        game.RunUntil(() => PopupManager.Instance.currentPopup == PopupType.Postcard, 20);
        game.Run(2.4);
        // The card must be captured before Confirm sends it away. The menu's notification comes
        // only after the way back, so it needs a second picture.
        var card = game.Application.Told().Capture(1280, 720);
        Controls.Tap(Controls.Confirm);
        game.Run(1);
        battle.BackMenu();
        game.RunUntil(static () => PopupManager.Instance.IsNotificationOpening(), 20);
        game.Run(1);
        return Sheet.Of([card, game.CaptureAndEnd(1280, 720)], 1);
    }

    /// <summary>The sign that takes those cards away, in the bar and in the satchel, and its question.</summary>
    [Look("no-ads")]
    static Image NoAds()
    {
        var game = MainMenuLooks.Start(stages: 20);
        Till.Open(Path.GetTempFileName());
        UtilityGame.enableInterstitialAds = true;
        // The menu was already up when the switch was set, so the sign is brought up to date by
        // hand before the satchel opens.
        Menu.controlPanelRight.Switch(RemoveAds, AdsManager.MayCome);
        Navigator.OpenPopupAndCloseParent(Satchel);
        game.Run(1);
        var satchel = game.Application.Told().Capture(1280, 720);
        IAPManager.Instance.RemoveAd();
        game.Run(1);
        return Sheet.Of([satchel, game.CaptureAndEnd(1280, 720)], 1);
    }

    /// <summary>The gift after a fight: the offer, and what it was.</summary>
    [Look("video-battle-gift")]
    static Image Gift()
    {
        var game = CampaignStage.Enter(1, 3);
        AdvertisementManager.Instance.Videos = new QuietVideos();
        UtilityGame.enableRewardAds = true;
        var battle = ManagerModeBase.Instance;
        battle.isWinGame = true;
        battle.CheckToWin();
        // Ending a battle takes a while. The gift can be asked for only once the way back is open,
        // and a popup that came with the result is closed so that it doesn't cover the first
        // picture.
        game.RunUntil(() => battle.canBackToMenu, 20);
        game.Run(3);
        PopupManager.Instance.CloseCurrentPopup();
        game.Run(1);
        var result = game.Application.Told().Capture(1280, 720);
        battle.OnClickGift();
        game.Run(1);
        var offer = game.Application.Told().Capture(1280, 720);
        battle.controlUI!.controlUIBonus!.OnClickWatchVideo();
        game.Run(2);
        Controls.Tap(Controls.Confirm);
        game.Run(2.5);
        return Sheet.Of([result, offer, game.CaptureAndEnd(1280, 720)], 1);
    }

    /// <summary>When the day's gems are gone.</summary>
    [Look("video-gift-without-gems")]
    static Image WithoutGems()
    {
        var game = RunLook.Enter(TypeMode.SurvivalMode, 14);
        // The count is raised before Offer ends the battle, so that the gift is offered as it is
        // after the day's gems are used up.
        Hub.dataAccount!.rewardAdsMain.countVideoBonus = 24;
        return Offer(game);
    }

    /// <summary>After a survival run, after the trick rounds, and after a raid, which has a single one.</summary>
    [Look("video-other-gifts")]
    static Image OtherGifts() => Sheet.Of(
        [Offer(RunLook.Enter(TypeMode.SurvivalMode, 14)), Offer(RunLook.Enter(TypeMode.TrickMode, 29)), Offer(Raid())], 1);

    static Headless Raid()
    {
        var game = MainMenuLooks.Start(20, level: 31);
        MapLevelManager.Instance.StartRaidLevel(TypeLevelMap.Normal, 2, 7);
        // Until the raid is loaded, the instance may be null or belong to another mode; the
        // pattern then simply fails and the game runs on. It holds once the hero can be
        // controlled.
        game.RunUntil(() => ManagerModeBase.Instance is ManagerRaidMode { mController.isControl: true });
        return game;
    }

    /// <summary>
    /// Takes a game in which a battle has begun and ends it with the picture. OtherGifts relies on
    /// that: its elements are evaluated from left to right, so each battle is over before the next
    /// is entered and Instance is the right one.
    /// </summary>
    static Image Offer(Headless game)
    {
        var battle = ManagerModeBase.Instance;
        // Both times are fixed before GameOver, so the result doesn't change with how long the
        // battle took to load.
        battle.TotalTimePlay = battle.totalTimeInGame = 371;
        battle.GameOver(isEnemy: false);
        game.RunUntil(() => battle.canBackToMenu, 20);
        game.Run(2);
        PopupManager.Instance.CloseCurrentPopup();
        battle.OnClickGift();
        game.Run(1);
        return game.CaptureAndEnd(1280, 720);
    }

    [Look("video-power-up")]
    static Image PowerUp()
    {
        var game = MainMenuLooks.Start(stages: 11);
        var menu = SceneMainMenu.Instance.controlsUI;
        Navigator.OpenPopupAndKeepParent(MapSelect);
        menu.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 11);
        game.Run(1);
        var request = game.Application.Told().Capture(1280, 720);
        // Starting with a video brings the card first; only Confirm on it leads on to what the
        // third picture shows.
        menu.controlRequestMap.StartGameWithVideo();
        game.Run(2);
        var card = game.Application.Told().Capture(1280, 720);
        Controls.Tap(Controls.Confirm);
        game.Run(2.5);
        return Sheet.Of([request, card, game.CaptureAndEnd(1280, 720)], 1);
    }
}
