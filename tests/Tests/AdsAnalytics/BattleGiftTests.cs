/*
 * Checks the gifts that videos and postcards bring around battles: on the result screen, at a
 * second chance, after raids and before a fight. Won plays a stage up to its result screen; Battle
 * and Panel then look up the current battle and its gift window anew at each use. Tests press keys
 * or call the handlers, let game time run and compare the player's resources before and after.
 * Those that call ReturnKilled also check that a gift outlives the end of the program and is paid
 * only once.
 */
using StandIns;
using static Game.TypeResourcesValue;

/// <summary>What a video may bring at the end of a battle, and before it.</summary>
public class BattleGiftTests
{
    /// <summary>
    /// The order gives the places in the arrays of Purse, so a resource's index here is also the
    /// index of its amount there.
    /// </summary>
    static readonly TypeResourcesValue[] Paid = [Gold, Soul, Stamina];

    static ManagerModeBase Battle => ManagerModeBase.Instance;
    static ControlUIBonus Panel => Battle.controlUI!.controlUIBonus!;

    static long[] Purse(Player player) => Array.ConvertAll(Paid, player.Has);

    /// <summary>
    /// Wins a stage and stops two seconds later, with the result screen up. Videos and settings are
    /// put in place before Win, so they already hold when the result screen decides about its gift
    /// button.
    /// </summary>
    static StageFight Won(int stage = 0, bool onward = false, bool isAllowed = true)
    {
        var fight = new StageFight(stage);
        LanguageManager.Instance.InitLanguage();
        DynamicDataLoader.Instance.remoteConfigValue = new() { EnableVideoAdsEndGame = isAllowed };
        AdvertisementManager.Instance.Videos = new QuietVideos();
        UtilityGame.enableRewardAds = true;
        // Auto repeat would carry the player into the next fight, which is what a gift in progress
        // has to hold back.
        if (onward) (fight.Player.Ledger.TotalTimeAuto, fight.Player.Hub.isActivedAutoRepeat) = (10_000, true);
        fight.Win();
        fight.Player.Put(Stamina, 20);
        fight.Game.Run(2);
        return fight;
    }

    /// <summary>With the keys alone.</summary>
    [Fact]
    public void One_gift_a_battle_and_it_is_the_one_that_is_shown()
    {
        using var fight = Won();
        fight.Game.Press("Gift");
        Assert.True(Panel.showGift.Shown);
        var before = Purse(fight.Player);
        fight.Game.Keys("!");
        Videos.Read(fight.Game);
        Assert.True(Panel.claimGift.Shown);
        var (after, gift) = (Purse(fight.Player), Panel.itemClaim.ItemData!);
        // Takes the gift out of the later purse, which must then equal the earlier one. With 5
        // more Soul the second place drops by 5; a wrong amount, a wrong resource or a second
        // payment leaves a difference.
        after[Array.IndexOf(Paid, (TypeResourcesValue)gift.id)] -= gift.value;
        Assert.Equal(before, after);
        fight.Game.Keys("!");
        Assert.False(Panel.IsOpened);
        fight.Game.Run(0.5);
        Assert.Equal(Controls.Confirm, Focus.Leading!.Pressed!.Control);
        // A second click after the gift was claimed must open nothing, leave the button off and
        // keep the count at 1.
        Battle.OnClickGift();
        Assert.Equal((false, false, 1), (Panel.IsOpened, fight.Screen.controlUIWinLose.btnGift!.On, fight.Player.Hub.dataAccount!.rewardAdsMain.countVideoBonus));
    }

    [Theory]
    [InlineData(TypeLevelMap.Normal)]
    [InlineData(TypeLevelMap.Hell)]
    public void A_gift_of_gold_is_worth_as_much_as_the_road_it_lies_on(TypeLevelMap road)
    {
        var player = new Player();
        MapLevelManager.Instance.StartMapLevel(road, 0, 3, []);
        using var fight = new StageFight(player);
        fight.Win();
        var gold = Battle.Gifts.Find(static gift => gift.itemRange.id == (int)Gold)!.itemRange.valueRange;
        // The raw stage data knows nothing of the road, so its gold is multiplied by the
        // difficulty's factor. The smallest gold gift is half of that, with a little room for
        // rounding.
        var stage = MapLevelManager.Instance.GetDataStageRaw(0, 3).rwGold * Battle.GetGameDifficult().gold;
        Assert.InRange(gold.firstValue / stage, 0.49, 0.51);
    }

    /// <summary>The program ends while somebody writes to him, or just after: he has his gift once.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_loses_his_gift_to_a_postcard(bool isRead)
    {
        using var fight = Won();
        var player = fight.Player;
        Battle.OnClickGift();
        var before = Purse(player);
        Panel.OnClickWatchVideo();
        // Read goes through the postcard to its end, while one second leaves the program to die
        // with the card still open.
        if (isRead) Videos.Read(player.Game);
        else player.Game.Run(1);
        List<long[]> found = [];
        // Two starts are needed: the first shows that the gift has arrived, the second that it is
        // not paid again.
        for (var start = 0; start < 2; start++)
        {
            player.ReturnKilled();
            player.EnterMenu();
            found.Add(Purse(player));
        }
        Assert.Equal(found[0], found[1]);
        // Exactly one of the three resources may have grown, since a gift is of one kind.
        Assert.Single(before.Zip(found[0]), static purse => purse.First < purse.Second);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_settings_may_keep_gifts_away_from_battles(bool isAllowed)
    {
        using var fight = Won(isAllowed: isAllowed);
        // Asks the button's object, not the button itself: without permission the whole object is
        // off, not merely greyed out.
        Assert.Equal(isAllowed, fight.Screen.controlUIWinLose.btnGift!.Object.On);
    }

    /// <summary>The back key closes the gift, not the battle, and two other offers are all there are.</summary>
    [Fact]
    public void The_gift_can_be_looked_at_changed_and_left()
    {
        using var fight = Won();
        fight.Game.Press("Gift");
        List<string> left = [Panel.resetTime.Text];
        // There are two changes but three presses, so the last one must leave the count at "0/2"
        // instead of going below zero.
        for (var i = 0; i < 3; i++)
        {
            Panel.OnClickResetGift();
            left.Add(Panel.resetTime.Text);
        }
        Assert.Equal(["2/2", "1/2", "0/2", "0/2"], left);
        Assert.False(Panel.resetButton.On);
        Assert.Equal("50% 25% 25%", string.Join(' ', Panel.listRow.Select(row => row.chance.Text)));
        fight.Game.Keys("x");
        // Closing the window without a video costs nothing: the gift button stays on, and the
        // battle is no longer held back from changing.
        Assert.Equal((false, false, true), (Panel.IsOpened, Battle.isLockChange, fight.Screen.controlUIWinLose.btnGift!.On));
    }

    /// <summary>Whoever is at his gift isn't taken into the next fight; and who leaves at once has it all the same.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_gift_outlasts_the_battle(bool leaves)
    {
        using var fight = Won(onward: !leaves);
        // Battle would point to the next fight once that has begun, so the old one is kept in a
        // variable. A sum is enough here, because it does not matter which resource the gift is.
        var (last, before) = (Battle, Purse(fight.Player).Sum());
        fight.Game.Press("Gift");
        fight.Game.Keys("!");
        fight.Game.RunUntil(() => PopupManager.Instance.currentPopup == PopupType.Postcard, 1);
        Videos.Read(fight.Game);
        if (leaves) last.BackMenu();
        // Six seconds in which auto repeat might have moved on. If he stays, the battle must still
        // be unlocked and waiting; if he has left, it is locked by his leaving.
        fight.Game.Run(6);
        Assert.True(Purse(fight.Player).Sum() > before);
        Assert.Equal(leaves, last.isLockChange);
        if (leaves) return;
        fight.Game.Keys("!");
        // Once the gift is put away, auto repeat must go on: the old battle is gone within ten
        // seconds.
        fight.Game.RunUntil(() => !last.IsAlive(), 10);
    }

    /// <summary>He stands up for a postcard, once. The battle stands until he has put it away.</summary>
    [Fact]
    public void The_fallen_can_wait_for_his_second_chance()
    {
        using var fight = new StageFight(3);
        AdvertisementManager.Instance.Videos = new QuietVideos();
        UtilityGame.enableRewardAds = true;
        // The first fall offers the video and ends with the hero on his feet. The second checks
        // only that the offer is gone, then returns.
        foreach (var isFirst in (bool[])[true, false])
        {
            fight.Fall();
            fight.Game.RunUntil(() => fight.Screen.controlUIContinue.IsOpened, 20);
            fight.Game.Run(1);
            Assert.Equal(isFirst, fight.Screen.controlUIContinue.btnWatchVideo.Shown);
            if (!isFirst) return;
            var time = fight.Battle.totalTimeInGame;
            fight.Game.Keys("!");
            fight.Game.Run(20);
            Assert.Equal((true, PopupType.Postcard), (fight.Hero.isDead, PopupManager.Instance.currentPopup));
            fight.Game.Keys("!");
            fight.Game.Run(1);
            Assert.Equal((false, false), (fight.Hero.isDead, fight.Screen.controlUIContinue.IsOpened));
            // More than twenty seconds have passed since time was noted, yet the battle's own
            // clock may have moved by one at most, as it stood still during the postcard.
            Assert.InRange(fight.Battle.totalTimeInGame - time, 0, 1);
            fight.Game.Run(3);
        }
    }

    /// <summary>Experience too, which a hero keeps himself until he leaves the battle.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void A_raid_gives_what_it_promises(int raid)
    {
        using var player = Player.InMenu(31);
        var gift = MapLevelManager.Instance.GetRaidStage(raid, 0)!.adReward;
        AdvertisementManager.Instance.Videos = new Videos();
        MapLevelManager.Instance.StartRaidLevel(TypeLevelMap.Normal, raid, 0);
        using var fight = new StageFight(player, NameScene.gameplayRaidMode);
        fight.Fall();
        // Thirty seconds is the least for which a lost fight has a gift; the hero fell at once and
        // would otherwise get none.
        Battle.totalTimeInGame = 30;
        player.Game.RunUntil(() => Battle.canBackToMenu, 20);
        player.Game.Run(1);
        // Noted after the result is settled, so what the raid itself pays is not counted as part
        // of the gift.
        var before = Owned();
        Battle.OnClickGift();
        Assert.False(Panel.resetButton.Shown);
        Panel.OnClickWatchVideo();
        player.Game.Frames(Videos.Frames);
        Battle.BackMenu();
        player.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
        Assert.Equal(before + gift.value, Owned());

        // Experience has two homes: the battle's controller holds it during the fight, the Hub's
        // HeroLv in the menu. It is rounded down, as it may hold fractions that would spoil an
        // exact comparison. Other gifts are counted in the ledger.
        double Owned() => gift is { type: TypeResources.Resources, id: (int)EXP }
            ? Math.Floor(Battle is { mController.Level: var level } && Scenes.Current != "mainMenu" ? level.ExpCurrent : player.Hub.HeroLv.ExpCurrent)
            : player.Ledger.GetCountItemByIdItem(gift.type, gift.id);
    }

    /// <summary>Taken on the result screen, it isn't offered in the menu again, whenever the program has ended between them.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void A_won_raid_has_one_gift(bool isTaken, bool isKilled)
    {
        using var player = Player.InMenu(31);
        AdvertisementManager.Instance.Videos = new Videos();
        MapLevelManager.Instance.StartRaidLevel(TypeLevelMap.Normal, 0, 0);
        using var fight = new StageFight(player, NameScene.gameplayRaidMode);
        fight.Win();
        player.Game.Run(1);
        Battle.OnClickGift();
        if (isTaken) Panel.OnClickWatchVideo();
        player.Game.Frames(Videos.Frames);
        if (isKilled) player.ReturnKilled();
        AdvertisementManager.Instance.Videos = new Videos();
        player.EnterMenu();
        player.Game.Run(1);
        var won = SceneMainMenu.Instance.controlsUI.rewardItemsRaid!;
        // The window with the raid's rewards opens in any case. Only the gift in it depends on
        // whether it was taken on the result screen.
        Assert.Equal((true, !isTaken), (won.IsOpened, won.gift.On));
    }

    /// <summary>The menu offers it, and the program ends while he reads, or just after.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_loses_a_raids_gift_to_a_postcard(bool isRead)
    {
        using var player = Player.InMenu(31);
        // Records a won raid without a fight, so that entering the menu opens the reward window
        // with its gift.
        DataSceneManager.Instance.KeepWonRaid(0, 0);
        AdvertisementManager.Instance.Videos = new QuietVideos();
        UtilityGame.enableRewardAds = true;
        player.EnterMenu();
        player.Game.Run(1);
        var (won, gold) = (Menu.rewardItemsRaid!, player.Has(Gold));
        won.OnClickWatchVideo();
        if (isRead) Videos.Read(player.Game);
        else player.Game.Run(1);
        for (var start = 0; start < 2; start++)
        {
            player.ReturnKilled();
            player.EnterMenu();
            Assert.Equal(gold + MapLevelManager.Instance.GetRaidStage(0, 0)!.adReward.value, player.Has(Gold));
        }
    }

    /// <summary>The next one who was played had it, and rose from level 5 to 83.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Experience_that_came_too_late_waits_for_the_hero_who_has_earned_it(bool isDeleted)
    {
        using var player = Player.InMenu(heroes: 2);
        Play(1);
        player.SetLevel(31);
        // Must come before Play(1), which enters the menu and so opens the window whose gift is
        // pressed next.
        DataSceneManager.Instance.KeepWonRaid(1, 0);
        AdvertisementManager.Instance.Videos = new QuietVideos();
        UtilityGame.enableRewardAds = true;
        var before = Play(1);
        Menu.rewardItemsRaid!.OnClickWatchVideo();
        player.Game.Run(1);
        player.ReturnKilled();
        // Hero 0 is the first to be played after the program ended, and must not receive what hero
        // 1 has earned.
        Assert.Equal(0, Play(0));
        if (isDeleted)
        {
            player.Hub.RemovePlayer(player.Device.listPlayerCreated[1].indexCreate);
            // The newcomer takes the same place in the list. That he has no experience shows that
            // the gift belongs to the hero and not to his place.
            player.Hub.CreateHero(1, "Newcomer");
        }
        Assert.Equal(isDeleted ? 0 : before + MapLevelManager.Instance.GetRaidStage(1, 0)!.adReward.value, Play(1));

        // Chooses a hero, enters the menu as he would and returns his experience after a second,
        // in which a waiting gift can be paid.
        double Play(int hero)
        {
            player.Hub.SelectPlayerStartGame(hero);
            player.EnterMenu();
            player.Game.Run(1);
            return player.Hub.HeroLv.ExpCurrent;
        }
    }

    /// <summary>Whoever falls at once, on purpose, earns nothing by it.</summary>
    [Theory]
    [InlineData(29, "")]
    [InlineData(30, "Gold Soul Stamina")]
    public void A_lost_fight_has_its_gift_when_it_was_one(int seconds, string gifts)
    {
        using var fight = new StageFight(3);
        AdvertisementManager.Instance.Videos = new Videos();
        fight.Fall();
        fight.Game.RunUntil(() => fight.Screen.controlUIContinue.IsOpened, 20);
        Battle.totalTimeInGame = seconds;
        // The time has to be set before he declines, because declining ends the battle and leads
        // to the result screen with its gifts.
        fight.Screen.controlUIContinue.OnClickCancel();
        fight.Game.RunUntil(() => Battle.canBackToMenu, 20);
        Assert.Equal(gifts != "", fight.Screen.controlUIWinLose.btnGift!.Object.On);
        Assert.Equal(gifts, string.Join(' ', Battle.Gifts.Select(gift => (TypeResourcesValue)gift.itemRange.id)));
        // Rates are running sums, so the last must be 1 for the gifts to cover the whole range of
        // a draw.
        if (gifts != "") Assert.Equal(1, Battle.Gifts[^1].rate);
    }

    /// <summary>An hour's fights may bring gems. After them there is a gift all the same.</summary>
    [Theory]
    [InlineData(23, "Gold 50% Soul 25% Stamina 25%")]
    [InlineData(24, "Gold 67% Stamina 33%")]
    public void Nobody_fights_all_day_for_gems(int taken, string offered)
    {
        using var fight = Won();
        // From 24 gifts on, Soul drops out and the rest share the whole: 50 of 75 is 67%, 25 of 75
        // is 33%.
        fight.Player.Hub.dataAccount!.rewardAdsMain.countVideoBonus = taken;
        fight.Game.Press("Gift");
        Assert.Equal(offered, string.Join(' ', Panel.listRow.Where(row => row.Object.On)
            .Select(row => $"{(TypeResourcesValue)row.reward.ItemData!.id} {row.chance.Text}")));
    }

    /// <summary>Also for whoever is beaten there.</summary>
    [Theory]
    [InlineData(29, 0, "")]
    [InlineData(30, 23, "Soul 2-5")]
    [InlineData(30, 24, "Stamina 5-10")]
    public void The_arena_has_small_gifts(int seconds, int taken, string offered)
    {
        using var fight = new HeroFight(TypeMode.PVPMode, 0, 0);
        Battle.TotalTimePlay = seconds;
        Hub.dataAccount!.rewardAdsMain.countVideoBonus = taken;
        // The second value of a range is one above the largest gift, so "2-5" is stored as 2 and
        // 6.
        Assert.Equal(offered, string.Join(' ', Battle.Gifts.Select(gift => gift.itemRange)
            .Select(gift => $"{(TypeResourcesValue)gift.id} {gift.valueRange.firstValue}-{gift.valueRange.secondValue - 1}")));
    }

    /// <summary>Shares of many draws against what stands below the gifts. Sums that end early pay all the same.</summary>
    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(0.6f, 1)]
    [InlineData(0.76f, 2)]
    [InlineData(1.1f, 2)]
    public void A_draw_takes_the_first_gift_that_reaches_it(float draw, int gift)
    {
        using var fight = Won();
        fight.Game.Press("Gift");
        // The shares 50, 25 and 25 add up to 0.5, 0.75 and 1. A draw of 0.5 still gets the first
        // gift, 0.6 the second and 0.76 the third; 1.1 is beyond the sums and falls to the last.
        Assert.Equal(Panel.listRow[gift].reward.ItemData!.id, Panel.Drawn(draw).id);
    }

    /// <summary>One ticket or two, and one more for each four minutes or rounds.</summary>
    [Theory]
    [InlineData(239, 1, 3, 3, 1, 3)]
    [InlineData(480, 3, 5, 4, 2, 4)]
    public void Longer_runs_have_larger_gifts(int seconds, int least, int most, int round, int leastOfRound, int mostOfRound)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var tables = ObjectDataManager.Instance;
        var (survival, trick) = (tables.survivalVideoRewardData.GetItemRangeAndRates(seconds), tables.trickModeVideoRewardData.GetItemRangeAndRates(round));
        // 239 seconds are just short of the first step and give 1 to 3, while 480 are two steps of
        // 240 and add two to both ends.
        Assert.Equal((least, most), (survival[0].itemRange.valueRange.firstValue, survival[0].itemRange.valueRange.secondValue));
        Assert.Equal((leastOfRound, mostOfRound), (trick[0].itemRange.valueRange.firstValue, trick[0].itemRange.valueRange.secondValue));
        // As running sums these rates mean shares of 60%, 20% and 20%, which do not change with
        // the length of the run.
        Assert.All([survival, trick], gifts => Assert.Equal([0.6, 0.8, 1], gifts.Select(gift => Math.Round(gift.rate, 3))));
    }

    /// <summary>What the button says as he presses it goes with him into the fight.</summary>
    [Fact]
    public void A_power_up_for_a_video_comes_along()
    {
        using var player = Player.InMenu(5);
        AdvertisementManager.Instance.Videos = new QuietVideos();
        var menu = SceneMainMenu.Instance.controlsUI;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.MapSelect);
        menu.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 0);
        player.Game.Run(2.5);
        var (request, stamina) = (menu.controlRequestMap, player.Has(Stamina));
        request.StartGameWithVideo();
        var kind = request.videoBonusId;
        Videos.Read(player.Game);
        player.Game.Run(2);
        // Reading the postcard may neither change the promised kind nor cost stamina yet.
        Assert.Equal((kind, stamina), (request.videoBonusId, player.Has(Stamina)));
        player.Game.Keys("x !");
        using var fight = new StageFight(player);
        Assert.Equal([kind], Battle.dataPowerUp);
        // The two points of stamina are paid when the fight begins, with the video or without.
        Assert.Equal(stamina - 2, player.Has(Stamina));
    }
}
