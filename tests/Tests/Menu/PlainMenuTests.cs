/// <summary>The menu in its plainest form.</summary>
public class PlainMenuTests
{
    /// <summary>
    /// Joins the entries of currentWindows in list order as "window:state", so one comparison
    /// covers which windows are registered, their state and their order. An empty list gives an
    /// empty string.
    /// </summary>
    static string Open => string.Join(' ', ControlWindow.currentWindows.Select(window => $"{window.window}:{window.state}"));
    /// <summary>
    /// Two selected pages would read as two keys with a space between, so a comparison with a
    /// single key also shows that no other page is selected.
    /// </summary>
    static string Pages => string.Join(' ', Scenes.FindAll<PanelInMainMenuSelect>().Where(page => page.isSelect).Select(page => page.key));

    /// <summary>
    /// Half a second runs after the menu is opened, so callers start from a menu that has had
    /// frames to build. The caller owns the player and must dispose of it.
    /// </summary>
    static Player Enter()
    {
        var player = Player.InMenu(level: 10);
        Content.Developer.Open("UI/PlainMenu");
        player.Game.Run(0.5);
        return player;
    }

    [Fact]
    public void One_page_is_open()
    {
        using var player = Enter();
        Assert.Equal("shop", Pages);
        Scenes.FindAll<TabBottonMainMenu>().Find(tab => tab.key == "upgrade")!.ButtonSelect();
        Assert.Equal("upgrade", Pages);
        player.Game.Press("Gear");
        Assert.True(SceneMainMenu.Instance.controlsUI.controlUpgradeEquipment!.IsOpened);
    }

    [Fact]
    public void Each_skill_has_a_page()
    {
        using var player = Enter();
        UiMainMenuController.Instance.ShowSkill();
        var pages = Scenes.Find<ControlUIPage>()!;
        List<string> read = [];
        // Seven names are expected, which takes six taps, so nine rounds leave some to spare. Once
        // nextBtn is hidden no tap follows, and the Contains test keeps the name of a page that is
        // read again out of the list.
        for (var page = 0; page < 9; page++)
        {
            // The page index is read only after this run, so that the tap of the round before has
            // had time to turn the page.
            player.Game.Run(0.7);
            if (pages.Object.Below<SkillPages>()!.skills[pages.indexCurrentChild].nameSkill.Text is var name && !read.Contains(name)) read.Add(name);
            if (pages.nextBtn.Shown) player.Game.Tap(pages.nextBtn.Get<Widget>()!);
        }
        Assert.Equal(
            "Sword Mastery, Sword Quake, Slash Hit, Rolling Blade, Dragon Breath, Fire Dragon, God of Destruction", string.Join(", ", read));
        Assert.Equal((true, false), (pages.backbtn.Object.On, pages.nextBtn.Object.On));
    }

    /// <summary>The strengths lie open first, and only the other tab can be pressed.</summary>
    [Fact]
    public void The_hero_has_two_tabs_that_flip()
    {
        using var player = Enter();
        UiMainMenuController.Instance.ShowUpgrade();
        var hero = Scenes.Find<ControlPanelRight>()!;
        player.Game.Run(0.5);
        Assert.Equal("open shut", Tabs());
        player.Game.Press("About");
        player.Game.Run(0.5);
        Assert.Equal("shut open", Tabs());

        string Tabs() => $"{Tab(hero.btnStats)} {Tab(hero.btnInfo)}";
        // The width of the content and the first box must agree: scale 1 with the box off is open,
        // scale 0 with the box on is shut. A flip that stopped halfway, say at 0.4, reads as
        // "stuck" and fails the comparison.
        static string Tab(ItemTabRight tab) => (tab.content.Scale.X, tab.box[0].On) switch { (1, false) => "open", (0, true) => "shut", _ => "stuck" };
    }

    /// <summary>Whatever kind he is of.</summary>
    [Fact]
    public void The_first_hero_stands_beside_the_settings()
    {
        using var player = Enter();
        UiMainMenuController.Instance.controller.Select("setting");
        player.Game.Frames(2);
        Assert.Equal(0, Seen());
        Hub.dataCreatePlayer!.listPlayerCreated[0].idPlayer = 3;
        UiMainMenuController.Instance.UpdateData();
        Assert.Equal(3, Seen());

        // Assert.Single fails unless exactly one hero is shown, so each call checks that as well
        // as the index.
        static int Seen() => Assert.Single(Scenes.FindAll<CharacterMainMenu>(), static hero => hero.Shown).index;
    }

    [Fact]
    public void The_way_back_leads_through_the_small_windows_first()
    {
        using var player = Enter();
        var menu = Scenes.Find<ControlUIPlainMenu>()!;
        menu.AboutSurvival();
        menu.AboutArena();
        Assert.Equal("Survival:Hide Arena:Show", Open);
        List<string> steps = [];
        // The count ends the loop if the menu never closes. Three steps are expected: the first
        // brings Survival back from Hide to Show, the second empties the list while the menu is
        // still open, and the third closes the menu itself.
        while (menu.IsOpened && steps.Count < 5)
        {
            player.Game.Keys("x");
            player.Game.Run(0.5);
            steps.Add(Open);
        }
        Assert.Equal(["Survival:Show", "", ""], steps);
    }

    /// <summary>It looks again every other second.</summary>
    [Fact]
    public void The_way_to_the_videos_opens_with_the_first_of_them()
    {
        using var player = Enter();
        var videos = Scenes.Find<ControlButtonUIMM>()!;
        player.Game.Run(5);
        Assert.False(videos.button.On);
        AdvertisementManager.Instance.Videos = new Videos();
        // Slightly more than two seconds, so that one more look falls into this run after Videos
        // was set.
        player.Game.Run(2.1);
        Assert.True(videos.button.On && videos.notification.On);
    }
}
