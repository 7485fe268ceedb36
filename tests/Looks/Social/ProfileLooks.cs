/*
 * Shows the profile window, the saved copies behind it, the best days, and the news and
 * achievements of the service. Window sets the games service and the folder for copies before it
 * opens the profile. Looks then build on each other: None has an empty profile, Known confirms
 * once, and those for another owner, for copies that stay here and for earlier heroes go on from
 * Known. A change to an early step therefore alters the later pictures too.
 */
using StandIns;

/// <summary>The player's profile, its name and his best days.</summary>
static class ProfileLooks
{
    /// <summary>
    /// A new temporary file each time keeps a name from one look out of the next.
    /// </summary>
    [Look("profile-none")]
    static Headless None() => Window(new LocalProfile(Path.GetTempFileName()));

    /// <summary>
    /// Null is a case of its own here: the profile opens without any games service.
    /// </summary>
    [Look("profile-unserved")]
    static Headless Unserved() => Window(null);

    [Look("profile")]
    static Headless Known()
    {
        var game = None();
        game.Confirm(90);
        return game;
    }

    /// <summary>Somebody else is signed in.</summary>
    [Look("profile-of-another")]
    static Headless OfAnother()
    {
        var game = Known();
        // The stored id changes while the profile is already known. The window is closed and
        // opened again so that it opens on the new id.
        Preferences.Set(UtilityGame.KeyIdUser, "88");
        Navigator.CloseToNonePopup();
        game.Run(2);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Login);
        game.Frames(40);
        return game;
    }

    [Look("profile-of-another-told")]
    static Headless Told()
    {
        var game = OfAnother();
        // The answer does nothing, since only the question is pictured.
        SceneMainMenu.Instance.loginGameServices.AskForOwner(Localize.Text("login_with_diffirent_account"), static () => { });
        game.Frames(40);
        return game;
    }

    [Look("profile-goes-over")]
    static Headless GoesOver()
    {
        var game = OfAnother();
        PopupManager.Instance.OpenLossQuestion(Localize.Text("heroes_go_over", "Bea Brambledown", "Alden Ashby"), static () => { });
        game.Frames(40);
        return game;
    }

    /// <summary>His copies don't reach the other computer, and the menu tells him.</summary>
    [Look("copies-stay-here")]
    static Headless Apart()
    {
        var game = Known();
        // The settings change only after the profile is closed and the menu has run on; the last
        // 2.5 seconds give the menu time to tell him.
        Navigator.CloseToNonePopup();
        game.Run(10);
        Config.Instance!.CopyFolder = "/media/stick/Duskroad";
        Preferences.Set(SaveCloudManager.KeyStaysHere, UtilityGame.FALSE);
        // Another computer's copy is waiting, too: until it is fetched, none is made here.
        Preferences.Set(UtilityGame.KeyEnableRestore, UtilityGame.FALSE);
        game.Run(2.5);
        return game;
    }

    /// <summary>He knows it, and a dot remembers it.</summary>
    [Look("copies-stay-here-dot")]
    static Headless Reminded()
    {
        var game = Apart();
        game.Confirm(60);
        return game;
    }

    [Look("copies-stay-here-profile")]
    static Headless Explained()
    {
        var game = Reminded();
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Login);
        game.Frames(40);
        return game;
    }

    [Look("profile-fetch")]
    static Headless Fetch()
    {
        var game = None();
        PopupManager.Instance.GetPoup<FetchCopyCard>(PopupType.FetchCopy)!.Open();
        game.Frames(40);
        return game;
    }

    /// <summary>Six heroes of yesterday here, one of today in the copy.</summary>
    [Look("profile-change-heroes")]
    static Headless ChangeHeroes()
    {
        var game = Known();
        // Packed before heroes are added and the time is set back by a day; in the other order the
        // copy would not differ from what is here.
        var young = new SavedCopy(Packed());
        AddHeroes();
        Hub.dataAccount!.Of<LastPlayed>().ticks -= TimeSpan.TicksPerDay;
        ChangeHeroesCard.Ask(Localize.Text("id_has_data_ask"), young, static () => { });
        game.Frames(40);
        return game;
    }

    [Look("profile-heroes-before")]
    static Headless HeroesOfBefore()
    {
        var game = Known();
        // Each round packs first and changes afterwards, so the copies lie 0, 19, 38, 57, 76 and
        // 95 hours back, each with 170 less of the first resource than the one before. Heroes are
        // added after the first copy, so it alone lacks them.
        for (var save = 0; save < 6; save++)
        {
            HeroesBefore.Add(new() { packed = Packed() }, new());
            Hub.dataAccount!.Of<LastPlayed>().ticks -= TimeSpan.TicksPerHour * 19;
            Hub.dataCreatePlayer!.Inventory.resources[0].value -= 170;
            if (save == 0) AddHeroes();
        }
        // Closed and opened again, so that the window opens with the copies already there.
        Navigator.CloseToNonePopup();
        game.Frames(40);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Login);
        game.Frames(40);
        return game;
    }

    [Look("profile-heroes-before-list")]
    static Headless HeroesOfBeforeList()
    {
        var game = HeroesOfBefore();
        Menu.controlUILogin!.OpenHeroesBefore();
        game.Frames(40);
        return game;
    }

    static string Packed()
    {
        var all = new AllDataSaving();
        // InitData has to run before the records are written, as it fills the new object.
        all.InitData();
        return StringCompressor.CompressString(Records.Write(all));
    }

    static void AddHeroes()
    {
        for (var hero = 1; hero < 6; hero++) Hub.CreateHero(hero, Localize.Text($"hero_name_{hero}"));
        // This sets the level of every slot in the list, not just the new ones: id 1 gets 318, id
        // 5 gets 314.
        foreach (var slot in Hub.dataCreatePlayer!.listPlayerCreated) slot.LvPlayer = 319 - slot.idPlayer;
    }

    [Look("profile-best-days")]
    static Headless BestDays()
    {
        var game = Known();
        var service = SocialManager.Instance.Service!;
        for (var day = 0; day < 7; day++)
        {
            // The steps are 1, 2, 3, 1, 2, 3 and 1 days, 13 in all, so the days are unevenly
            // spaced. Ranks rise from 3,740 to 104,720; combos are reported on the first three
            // days only, as 38, 55 and 72.
            game.Later(TimeSpan.FromDays(day % 3 + 1));
            service.ReportScore(LeaderboardManager.ScoreRank, 1_870 * (day + 1) * (day + 2));
            if (day < 3) service.ReportScore(LeaderboardManager.ComboRank, 38 + 17 * day);
        }
        game.Confirm(60);
        return game;
    }

    [Look("profile-no-days")]
    static Headless NoDays()
    {
        // The same steps as for the best days, but with no score reported.
        var game = Known();
        game.Confirm(60);
        return game;
    }

    /// <summary>The games service has a list, too.</summary>
    [Look("achievements-service")]
    static Headless Achievements()
    {
        var game = MainMenuLooks.Start(stages: 11);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.DailyQuestAchievement);
        var window = Scenes.Find<PanelQuestAchievement>()!;
        window.OpenAchievement();
        window.controlAchievement.btnService.On = true;
        game.Frames(40);
        return game;
    }

    [Look("news")]
    static Headless News() => News("");

    [Look("news-games")]
    static Headless Games()
    {
        var game = News("https://nightbakery.example https://seven-ferries.example https://snailmail.example");
        Scenes.Find<ControlUINewFeed>()!.OnClickMoreGame();
        game.Frames(40);
        return game;
    }

    [Look("news-tabs")]
    static Headless Tabs() => News("https://nightbakery.example");

    static Headless News(string games)
    {
        var game = MainMenuLooks.Start(stages: 11);
        // Addresses are parted by spaces, and empty parts are dropped, so a doubled space adds no
        // game.
        FBManager.Instance.Games = games.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.NewFeed);
        game.Frames(40);
        return game;
    }

    static Headless Window(IGamesService? service)
    {
        var game = MainMenuLooks.Start(stages: 11);
        SocialManager.Instance.Service = service;
        Config.Instance!.HomeFolder = "/home/linnet/.local/share/Duskroad/copies";
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Login);
        game.Frames(40);
        return game;
    }

    static void Confirm(this Headless game, int frames)
    {
        // The tap waits until the window in front takes keys.
        game.AwaitKeys();
        Controls.Tap(Controls.Confirm);
        game.Frames(frames);
    }
}
