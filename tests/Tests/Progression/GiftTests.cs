/*
 * Plays a simulated player through days and hours to check the gifts: the daily one, those for
 * staying, for newcomers and for returning after a long time, and the reminders. Most tests make a
 * player, move the clock with ComeBack, look at the window that has opened by itself, and then
 * take the gift or leave it. ComeBack ends with a quiet wait, so what opens by itself can be
 * checked right after it. Kills and second claims are mixed in to show that a gift is saved at
 * once and paid once.
 */
using static Game.TypeResources;
using static Game.TypeResourcesValue;

/// <summary>What players get for coming, for staying and for coming back.</summary>
public class GiftTests
{
    /// <summary>
    /// Looked up at each use, so it follows the menu that stands after a return.
    /// </summary>
    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
    static TypeWindowInMainMenu Open => Navigator.currentWindow;

    /// <summary>Until something has opened by itself.</summary>
    const double Quiet = 4;

    /// <summary>
    /// Enters no menu. The caller does that with ComeBack or EnterMenu, after setting whatever has
    /// to be in place before.
    /// </summary>
    static Player New()
    {
        var player = new Player();
        LanguageManager.Instance.InitLanguage();
        player.SetLevel(1);
        Player.GiftsOpen(true);
        // 1.1.0 has noted it with a clock that ran ahead.
        Preferences.Set("WindowOpenedByItself", "20991224");
        return player;
    }

    /// <summary>The program ends, and so many days later he looks in again.</summary>
    static void ComeBack(Player player, double days, bool killed = false)
    {
        // The clock moves before the player returns, so the start already sees the new time. Days
        // may be zero for the same day, a fraction for hours, or negative for a clock turned back.
        player.Game.Later(TimeSpan.FromDays(days));
        if (killed) player.ReturnKilled();
        else player.Return();
        LanguageManager.Instance.InitLanguage();
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        // Runs long enough for a window to open by itself, so callers can compare Open without
        // waiting.
        player.Game.Run(Quiet);
    }

    /// <summary>Enter takes what is offered. Then closes all windows that tell of it.</summary>
    static void Take(Player player)
    {
        player.Game.Keys("!");
        // Gives the window with the rewards time to come up, so that Leave closes it as well.
        player.Game.Run(2);
        Leave(player);
    }

    static void Leave(Player player)
    {
        // Stops as soon as no window is open. The limit of five keeps a window that won't close
        // from hanging the test.
        for (var window = 0; window < 5 && Open != TypeWindowInMainMenu.None; window++) player.Game.Keys("x");
    }

    /// <summary>
    /// Keys, cards and crystals are summed over all their kinds. Callers compare two purses, so
    /// what the player owned at the start doesn't matter.
    /// </summary>
    static (long Gems, long Gold, long Tickets, int Keys, int Others) Purse(Player player) => (
        player.Has(Soul), player.Has(Gold), player.Has(Skip),
        player.Ledger.GetItems(KeyItem).Sum(item => item.count),
        player.Ledger.GetItems(Cards).Sum(item => item.count) + player.Ledger.GetItems(Crystals).Sum(item => item.count));

    /// <summary>Two rounds with days missed, the program killed now and then: each gift comes once, in its order.</summary>
    [Fact]
    public void Whoever_comes_on_28_days_has_them_all_however_many_he_missed()
    {
        using var player = New();
        // It would pay at its end.
        var journey = player.Hub.dataAccount!.dataEventNewJourney;
        (journey.isValidEvent, journey.timeEvent.timeEnd) = (false, journey.timeEvent.timeStart);
        // Taken after the journey is closed, so that its payment can't get into the sums below.
        var before = Purse(player);
        for (var day = 0; day < 28; day++)
        {
            // He stays away two days before visits 2, 7, 12, 17, 22 and 27, and one day before the
            // others: 28 visits in 34 days. The program is killed before every third visit,
            // starting with the first.
            ComeBack(player, day % 5 == 2 ? 2 : 1, killed: day % 3 == 0);
            // The counter still shows the gifts taken so far, and moves on when the gift is taken,
            // not when a day passes.
            Assert.Equal((day, TypeWindowInMainMenu.Event), (player.Device.dayCollectR, Open));
            Take(player);
            Assert.Equal(day + 1, player.Device.dayCollectR);
        }
        Assert.Contains(7, player.Device.ownedPetSupport);
        var after = Purse(player);
        Assert.Equal(
            "125 gems, 0 gold, 10 tickets, 21 keys, 4 others",
            $"{after.Gems - before.Gems} gems, {after.Gold - before.Gold} gold, {after.Tickets - before.Tickets} tickets, " +
            $"{after.Keys - before.Keys} keys, {after.Others - before.Others} others");
        // Still the day of the last gift: the round is complete, so the window opens on another
        // page and the daily one is hidden.
        ComeBack(player, 0);
        Leave(player);
        player.Game.Press("Daily");
        player.Game.Run(1);
        Assert.Equal(("Thank You", false), (Scenes.Find<ControlUIDailyReward>()!.title.Text, Scenes.FindAll<ControlTabStarterGift>().Any(page => page.Shown)));
        // The next day begins the second round, with the counter back at 0.
        ComeBack(player, 1);
        Assert.Equal((0, true), (player.Device.dayCollectR, Scenes.Find<ControlTabStarterGift>()!.Shown));
        // Jumps to the last gift of the second round. The gift of this day isn't taken yet, so it
        // can be claimed without 27 more visits.
        player.Device.dayCollectR = 27;
        Navigator.CloseToNonePopup();
        player.Game.Press("Daily");
        Take(player);
        Assert.Equal(1, player.Ledger.GetItems(KeyItem).Find(item => item.idItem == 4)?.count);
    }

    [Fact]
    public void A_day_has_one_gift_also_after_a_kill_a_second_press_and_a_clock_turned_back()
    {
        using var player = New();
        ComeBack(player, 1);
        var gems = player.Has(Soul);
        player.Game.Keys("!");
        // A second claim straight after Enter, before any time has run. Single and the value 10
        // below show that it added nothing.
        Scenes.Find<ControlTabStarterGift>()!.Claim();
        player.Game.Run(2);
        Assert.Equal((TypeWindowInMainMenu.ShowItems, 10), (Open, Menu.rewardItems!.items.Icons.Single().ItemData!.value));
        player.Game.Keys("!");
        player.Game.Run(1);
        Assert.Equal(TypeWindowInMainMenu.Event, Open);
        // The same day after a kill: the gift counts as taken, and its window stays closed.
        ComeBack(player, 0, killed: true);
        Assert.Equal((gems + 10, 1, TypeWindowInMainMenu.None), (player.Has(Soul), player.Device.dayCollectR, Open));
        // The clock now stands a day before the gift was taken. Opening the page by hand and
        // claiming must still pay nothing.
        ComeBack(player, -1);
        player.Game.Press("Daily");
        Scenes.Find<ControlTabStarterGift>()!.Claim();
        Assert.Equal((gems + 10, 1), (player.Has(Soul), player.Device.dayCollectR));
    }

    [Fact]
    public void A_clock_that_ran_far_ahead_costs_one_day()
    {
        using var player = New();
        // Day 900 is left without taking, and the gift is taken on day 901. Then the clock goes
        // back to day 0, where nothing opens, and on day 1 the second gift is offered. So he
        // doesn't have to wait until day 902.
        ComeBack(player, 900);
        Leave(player);
        ComeBack(player, 1);
        Take(player);
        ComeBack(player, -901);
        Assert.Equal(TypeWindowInMainMenu.None, Open);
        ComeBack(player, 1);
        Assert.Equal((1, TypeWindowInMainMenu.Event), (player.Device.dayCollectR, Open));
    }

    /// <summary>Each tab opens its page in place of the one before, and names it. A newcomer has no use for what is sold to members.</summary>
    [Fact]
    public void Other_lasting_offers_stand_beside_the_daily_gift()
    {
        using var player = Player.InMenu();
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Event);
        player.Game.Run(1);
        Assert.Equal([EventTab.StarterGift, EventTab.GiftCode], Scenes.FindAll<TabUiEvent>().Select(tab => tab.typeTab));
        Leave(player);
        // The tabs for members are missing above and can all be pressed after these wins.
        player.Win(15);
        player.Game.Run(1);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Event);
        player.Game.Run(1);
        var window = Scenes.Find<ControlUIDailyReward>()!;
        (string Tab, string Title)[] pages =
        [
            ("Thanks", "Thank You"),
            ("Growth", "Growing Up"),
            ("Tickets", "Growing Tickets"),
            ("Codes", "Gift Code"),
            ("Daily", "Daily Gift"),
        ];
        foreach (var (tab, title) in pages)
        {
            player.Game.Press(tab);
            // Counting the shown pages catches an old page that stays open beneath the new one.
            Assert.Equal((title, 1), (window.title.Text, Scenes.FindAll<ContentUIEvent>().Count(page => page.Shown)));
        }
    }

    /// <summary>The menu's dot says that there is something, those of the tabs where.</summary>
    [Fact]
    public void A_dot_leads_on_to_the_page_that_pays()
    {
        using var player = Player.InMenu(level: 30);
        // Set before the window opens, so that its tab is marked from the start.
        player.Hero.isBoughtGrowUpPackageSkip = true;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Event);
        player.Game.Run(1);
        Assert.Equal([EventTab.StarterGift, EventTab.LevelUpPackageSkip], Marked());
        player.Game.Press("Take it");
        // Claims on the data and lets no time run, so the dot is still there in the next check. It
        // is gone once the window has been closed and opened again.
        foreach (var reward in ObjectDataManager.Instance.growUpDataSkip.listRewardData) ObjectDataManager.Instance.growUpDataSkip.Claim(reward);
        Assert.Equal([EventTab.LevelUpPackageSkip], Marked());
        Leave(player);
        player.Game.Run(1);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Event);
        player.Game.Run(1);
        Assert.Empty(Marked());

        // Sorted by enum value, so the expected lists don't depend on the order of the tabs on the
        // screen.
        static IEnumerable<EventTab> Marked() => Scenes.FindAll<TabUiEvent>().FindAll(tab => tab.notification.On).Select(tab => tab.typeTab).Order();
    }

    /// <summary>It waits for a quiet second, and comes once a day. A first run has something else.</summary>
    [Theory]
    [InlineData("nothing", true)]
    [InlineData("lesson", false)]
    [InlineData("question", false)]
    [InlineData("window", false)]
    [InlineData("new level", false)]
    [InlineData("first run", false)]
    public void The_daily_gift_disturbs_nobody(string busy, bool opens)
    {
        using var player = New();
        // The first run and the new level have to be set before the menu is entered. The other
        // cases need the menu and are started after it.
        player.Hub.isFirstGame = busy == "first run";
        if (busy == "new level") player.Hub.UpdateLevelPlayer(3, 0);
        player.EnterMenu();
        switch (busy)
        {
            case "lesson":
                // A step of 60 seconds outlasts the quiet wait of 4, so the lesson is still
                // running at the check.
                var lesson = new TutorialShop { steps = [new() { AutoFinishTime = 60 }] };
                TutorialUiManager.Instance.StartTutorial(SceneObject.Make(new SceneObject("Lesson").With(lesson)).Get<TutorialShop>()!);
                break;
            case "question": PopupManager.Instance.OpenNotification("Well?", () => { }); break;
            case "window": Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting); break;
        }
        player.Game.Run(Quiet);
        Assert.Equal(opens, Open == TypeWindowInMainMenu.Event);
        if (busy is "first run" or "window") return;
        // Clears away whatever kept him busy. After another quiet wait the gift must come without
        // the menu being entered again.
        if (TutorialUiManager.Instance.isPlaying) TutorialUiManager.Instance.OnClickSkipButton();
        PopupManager.Instance.CloseNotificationPopUp(false);
        PopupManager.Instance.CloseCurrentPopup();
        player.Game.Run(Quiet);
        Assert.Equal(TypeWindowInMainMenu.Event, Open);
        // Closed without being taken, and still it doesn't open a second time that day: the
        // showing counts, not the taking.
        Leave(player);
        player.EnterMenu();
        player.Game.Run(Quiet);
        Assert.Equal(TypeWindowInMainMenu.None, Open);
    }

    [Fact]
    public void Staying_pays_when_the_time_is_over_and_begins_anew_each_day()
    {
        using var player = Player.InMenu();
        SceneLoadData.StartClock();
        var progress = player.Hub.dataAccount!.dataOnlineGift;
        // 296 and the 5 seconds below make 301. The gift isn't ready before them and can be taken
        // after them.
        progress.timeInGameFromLastReceive = 296;
        player.Game.Press("Patience");
        Assert.False(progress.IsReady);
        player.Game.Run(5);
        var before = Worth(player);
        player.Game.Keys("!");
        // Enter has already claimed it. The index must still stand at 1 afterwards, not at 2.
        Scenes.Find<ControlUIOnlineGift>()!.Claim();
        // One frame is all the program gets before the kill, so the gift and the new countdown
        // must be saved by then.
        player.Game.Frames(1);
        player.ReturnKilled();
        progress = player.Hub.dataAccount!.dataOnlineGift;
        Assert.Equal((1, true), (progress.idOnlineGiftCurent, Worth(player) > before));
        // The wait for the second gift has begun anew; up to five seconds of it may have passed
        // during the return.
        Assert.InRange(progress.Left, 595, 600);
        ComeBack(player, 1);
        Assert.Equal(0, player.Hub.dataAccount!.dataOnlineGift.idOnlineGiftCurent);
    }

    /// <summary>
    /// A plain sum of unlike things, good only for telling that something was added, whichever gift
    /// it was.
    /// </summary>
    static long Worth(Player player) =>
        player.Has(Gold) + player.Has(Soul) + player.Has(Skip) + player.Has(Stamina)
        + player.Ledger.GetItems(Materials).Sum(item => item.count);

    /// <summary>At once, after an hour, and after a day each: together they make the brooch.</summary>
    [Fact]
    public void A_newcomer_gets_four_gifts_each_in_its_time()
    {
        using var player = Player.InMenu();
        var bar = Menu.controlPanelRight;
        foreach (var hours in (double[])[0, 1, 24, 24])
        {
            if (hours > 0)
            {
                // Comes just before the time and then just after it. For one hour that is 0.98
                // hours and then 0.03 more, 1.01 in all; for 24 it is 23.98 and 24.01. Dividing by
                // 24 turns hours into the days that ComeBack takes.
                ComeBack(player, (hours - 0.02) / 24, killed: true);
                Leave(player);
                Assert.False(Menu.controlPanelRight.buttonNewPlayerGift!.notification.On);
                ComeBack(player, 0.03 / 24);
                Leave(player);
            }
            Assert.True(Menu.controlPanelRight.buttonNewPlayerGift!.notification.On);
            player.Game.Press("Welcome");
            player.Game.Run(1);
            var gift = Scenes.Find<ControlUINewPlayerGift>()!;
            player.Game.Keys("!");
            gift.Claim();
            player.Game.Run(2);
            Leave(player);
        }
        var fragments = player.Ledger.GetItems(FragmentAccessory).Sum(item => item.count);
        // Each gift was claimed by Enter and again by Claim, so a double payment would show in the
        // 20 fragments.
        Assert.Equal((4, 20), (player.Hub.dataAccount!.playGiftData.currentGift, fragments));
        Assert.False(Menu.controlPanelRight.buttonNewPlayerGift!.Object.On);
        ComeBack(player, 3);
        Assert.False(Menu.controlPanelRight.buttonNewPlayerGift!.Object.On);
    }

    /// <summary>It waits until he takes it, and then he was never away. The day's own gift comes after it.</summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(3, 20)]
    [InlineData(8, 40)]
    [InlineData(20, 60)]
    [InlineData(45, 100)]
    public void Whoever_comes_back_after_days_is_welcome(int days, int gems)
    {
        // The first visit notes that he was here and shows that day's gift, which he leaves. The
        // days are counted from this visit.
        using var player = New();
        player.EnterMenu();
        player.Game.Run(Quiet);
        Leave(player);
        var before = player.Has(Soul);
        ComeBack(player, days);
        if (gems > 0)
        {
            Assert.Equal(TypeWindowInMainMenu.GiftRetention, Open);
            // Killed before he has taken it, he must find it again, because Enter on the next line
            // takes it.
            ComeBack(player, 0, killed: true);
            player.Game.Keys("!");
            // News wait until tomorrow.
            Preferences.Set(UtilityGame.NewVersion + UtilityGame.GetVersion(), 0);
        }
        // After two days the daily gift has already been shown on the visit above, so nothing
        // opens now. In the other cases the welcome stood before it, and it comes only here.
        ComeBack(player, 0, killed: true);
        Assert.Equal(gems > 0 ? TypeWindowInMainMenu.Event : TypeWindowInMainMenu.None, Open);
        Assert.Equal(before + gems, player.Has(Soul));
    }

    /// <summary>Whoever has begun with the newcomer's gifts gets the rest of them all the same.</summary>
    [Fact]
    public void What_the_settings_switch_off_is_not_offered()
    {
        using var player = New();
        player.EnterMenu();
        player.Hub.dataAccount!.playGiftData.state = StateFeatureAndEvent.NONE;
        Preferences.Set(ControlUIMainMenu.KeyOpenedByItself, "");
        // Twenty days away would earn the gift for coming back, so the first visit proves that the
        // switch holds it back.
        GameCounter.Instance.LastPlayTime = Clock.Utc.AddDays(-20);
        (bool Settings, TypeWindowInMainMenu Opens, bool Welcome)[] visits =
        [
            (false, TypeWindowInMainMenu.None, false),
            (true, TypeWindowInMainMenu.Event, true),
            (false, TypeWindowInMainMenu.None, true),
        ];
        // The order matters: the second visit begins the newcomer's gifts, and so their button
        // stays in the third although the settings are off again.
        foreach (var (on, opens, welcome) in visits)
        {
            Switch(on);
            player.EnterMenu();
            player.Game.Run(Quiet);
            Assert.Equal((opens, welcome, on), (Open, IsOn(TypeWindowInMainMenu.NewPlayerGift), IsOn(TypeWindowInMainMenu.OnlineGift)));
        }

        static bool IsOn(TypeWindowInMainMenu way) => Menu.controlPanelRight.buttons[way].Object.On;

        // Replaces the whole configuration, so settings not named here take the defaults of a new
        // one.
        static void Switch(bool on) => DynamicDataLoader.Instance.remoteConfigValue = new()
        {
            EnableFeatureStarterGift = on,
            EnableFeaturePlayGift = on,
            EnableFeatureRetensionGift = on,
            EnableFeatureOnlineGift = on,
        };
    }

    /// <summary>On a Monday: two for the gift, three for the hero, three Sundays.</summary>
    [Fact]
    public void Reminders_count_from_the_last_start()
    {
        using var player = new Player();
        var reminders = NotificationManager.Instance;
        player.Game.Frames(1);
        // Whole days between dates, whatever the hour. From a Monday, 6, 13 and 20 days lead to
        // Sundays; 1 and 2 are the gift's, 3, 6 and 9 the hero's.
        var days = reminders.scheduled.Select(reminder => (reminder.Time.Date - Clock.Local.Date).Days);
        Assert.Equal([1, 2, 3, 6, 9, 6, 13, 20], days);
        Assert.All(reminders.scheduled, reminder => Assert.True(reminder.Time.Hour is 12 or 21));
    }
}
