/*
 * Follows a player into the main menu and checks what he finds there: features that have come,
 * rewards, purses, and the windows and popups that his keys and clicks lead to. Tests that need no
 * more than some won stages begin with AtTheSignpost. Those that set gems, gear, level or hero
 * prepare the player first and load the menu afterwards, because what they check happens on
 * arrival. After a change the game must run some frames before the result is read.
 */
using static Game.TypeResourcesValue;

/// <summary>What the main menu does when the player comes there, and where its ways lead.</summary>
public class MainMenuTests
{
    /// <summary>
    /// Wins the stages with one star each, sets up the language before the menu loads, and gives
    /// the menu half a second to settle. The caller disposes of the player.
    /// </summary>
    static Player AtTheSignpost(int stages = 0)
    {
        var player = new Player();
        player.Win(stages, stars: 1);
        LanguageManager.Instance.InitLanguage();
        player.Game.Load("mainMenu");
        player.Game.Run(0.5);
        return player;
    }

    [Theory]
    [InlineData(0, "Trinkets", "Win stage 1-5 first.")]
    [InlineData(5, "Survival", "Win stage 1-10 first.")]
    public void The_next_feature_is_named(int stages, string feature, string stage)
    {
        using var player = AtTheSignpost(stages);
        var next = Scenes.Find<UnlockButtonControl>()!;
        Assert.Equal((feature, stage), (next.nameUnlockNext.Text, next.levelUnlockNext.Text));
        // The button bears the name of the feature, but as long as that is locked it leads to the
        // window about unlocking.
        player.Game.Press(feature);
        Assert.Equal(TypeWindowInMainMenu.UnlockMode, Navigator.currentWindow);
    }

    /// <summary>The prize of an old festival, which was meant to be gems.</summary>
    [Theory]
    [InlineData(19999, 0)]
    [InlineData(20000, 20000)]
    [InlineData(20001, 0)]
    public void Exactly_so_many_pumpkins_become_gems(int pumpkins, int gems)
    {
        using var player = new Player();
        player.Put(Pumpkin, pumpkins);
        // Read before the menu loads, since the exchange happens on arrival. With 20000 pumpkins
        // none are left and the gems grow by 20000; one more or one less and both stay as they
        // were.
        var before = player.Has(Soul);
        player.Game.Load("mainMenu");
        player.Game.Run(0.5);
        Assert.Equal((pumpkins - gems, before + gems), (player.Has(Pumpkin), player.Has(Soul)));
    }

    /// <summary>From its promise to its place, once. From then on it has its place at once, also behind a notice.</summary>
    [Fact]
    public void A_feature_that_has_come_flies_to_its_button()
    {
        // Five stages are what the trinkets ask for, so they are new on this arrival.
        using var player = AtTheSignpost(5);
        player.Game.RunUntil(() => Scenes.Find<ButtonMoveUnlock>() != null, 2);
        var icon = Scenes.Find<ButtonMoveUnlock>()!;
        // The whole way is measured as the icon appears, so the check after 0.7 seconds does not
        // depend on where the button lies.
        var way = Vector3.Distance(icon.Object.ScenePlace, icon.target.ScenePlace);
        player.Game.Run(0.7);
        Assert.True(Vector3.Distance(icon.Object.ScenePlace, icon.target.ScenePlace) < way / 2);
        player.Game.RunUntil(() => !icon.IsAlive(), 3);
        player.Game.Load("mainMenu");
        // Two frames are too short for a flight, so the button must be in its place from the
        // start. The later check shows that no second flight begins.
        player.Game.Frames(2);
        Assert.True(Menu.controlPanelRight.buttons[TypeWindowInMainMenu.Accessories].Object.On);
        player.Game.Run(0.5);
        Assert.Null(Scenes.Find<ButtonMoveUnlock>());
    }

    /// <summary>Whoever is through the result screen in a second finds it here.</summary>
    [Fact]
    public void A_level_that_nobody_has_celebrated_is_celebrated_here()
    {
        using var player = new Player();
        // Raises the level without a result screen, so the celebration is still owed when the menu
        // loads.
        player.Hub.UpdateLevelPlayer(1, 0);
        var gems = player.Ledger.GetResourceSoul;
        player.Game.Load("mainMenu");
        player.Game.Run(2);
        Assert.Equal((PopupType.BonusLevelUp, gems + 5), (PopupManager.Instance.currentPopup, player.Ledger.GetResourceSoul));
    }

    /// <summary>With the gems, the gear level and the lands that he has. What has come stays, also when the gems are gone.</summary>
    [Theory]
    [InlineData(50, 0, 0, "")]
    [InlineData(150, 0, 0, "PetSupport")]
    [InlineData(600, 0, 0, "Costume PetSupport")]
    [InlineData(50, 10, 0, "Costume")]
    [InlineData(50, 0, 4, "")]
    [InlineData(50, 0, 5, "Rebirth")]
    public void Ways_come_with_their_first_use(int gems, int gear, int lands, string ways)
    {
        using var player = new Player();
        player.Put(Soul, gems);
        player.Hero.itemWeapon.level = gear;
        // Of each land stage 14 alone is recorded, the last of its fifteen.
        for (var land = 0; land < lands; land++) MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, land, 14, 1, 60, 60, 0, 0);
        Assert.Equal(ways, Shown());
        // Takes the reasons away and loads the menu once more. A button that depended on the
        // present amounts would vanish now.
        player.Put(Soul, 0);
        player.Hero.itemWeapon.level = 0;
        Assert.Equal(ways, Shown());

        // Loads the menu anew on each call. The names come in the order of the array, not in the
        // order in which the ways were opened.
        string Shown()
        {
            player.Game.Load("mainMenu");
            player.Game.Run(0.5);
            var buttons = Menu.controlPanelRight.buttons;
            return string.Join(' ', ((TypeWindowInMainMenu[])[TypeWindowInMainMenu.Costume, TypeWindowInMainMenu.PetSupport, TypeWindowInMainMenu.Rebirth]).Where(way => buttons[way].Object.On));
        }
    }

    /// <summary>Whether he falls from the sky, flies in or comes with his blade.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    [InlineData(5)]
    public void A_hero_greets_with_his_head_on(int hero)
    {
        // Room kept free above the head bone, because the bone's place says nothing about how far
        // the head reaches beyond it.
        const float headSize = 150;
        using var player = new Player(heroes: 6);
        player.Hub.SelectPlayerStartGame(hero);
        player.Game.Load("mainMenu");
        player.Game.RunUntil(() => !Menu.controlUILoading.backGround.On, 1);
        var figure = SceneMainMenu.Instance.mainMenuController.MyController!.skeletonAnimation!;
        // The hero moves while he arrives, so the highest place over sixty frames counts; a single
        // frame could miss the moment when he is cut off.
        var highest = float.MinValue;
        for (var frame = 0; frame < 60; frame++)
        {
            highest = Math.Max(highest, Menu.cameraMain.ToScreen(figure.PlaceOf("head")).Y);
            player.Game.Frames(1);
        }
        // Screen heights are counted from the middle, so half the height is the upper edge. The
        // lower bound fails a hero whose head never gets above the middle.
        Assert.InRange(highest, 0, Screen.Size.Y / 2 - headSize);
    }

    [Theory]
    [InlineData(Gold, 12345, "12.3K")]
    [InlineData(Soul, 999, "999")]
    [InlineData(Stamina, 37, "37/100")]
    public void Purses_follow_their_currency(TypeResourcesValue currency, int amount, string shown)
    {
        using var player = AtTheSignpost();
        var (ledger, top) = (player.Ledger, Menu.controlUITop);
        // Whatever is neither gold nor gems is taken for stamina, here and in the last line.
        // Another currency in the data needs its own case in both.
        var has = currency switch { Gold => ledger.GetResourceGold, Soul => ledger.GetResourceSoul, _ => ledger.GetResourceStamina };
        // The purse is emptied and filled through the ledger while the menu is open, so the text
        // has to follow a change and not just show what was loaded.
        ledger.SubResource(TypeResources.Resources, (int)currency, has, "test", "");
        ledger.AddResource(TypeResources.Resources, (int)currency, amount, "test", "", isBuy: false);
        player.Game.Frames(1);
        Assert.Equal(shown, (currency switch { Gold => top.txtCoin, Soul => top.txtGem, _ => top.txtStamina }).Text);
    }

    [Fact]
    public void Stamina_comes_back_before_the_players_eyes()
    {
        using var player = AtTheSignpost();
        player.Hub.SubStatmina(30, "test", "");
        var before = player.Ledger.GetResourceStamina;
        Assert.True(Menu.controlUITop.panelCDStamina.On);
        // A point takes 300 seconds, so after 297 there are three left and nothing has been added
        // yet.
        player.Game.Run(297);
        Assert.Equal((before, "00:03"), (player.Ledger.GetResourceStamina, Menu.controlUITop.txtTimeCDStamina.Text));
        player.Game.Run(3.1);
        Assert.Equal(before + 1, player.Ledger.GetResourceStamina);
        // The machine sleeps.
        player.Game.Later(TimeSpan.FromMinutes(27));
        // 27 minutes are five more points and two minutes of the next, which makes six in all with
        // a little under three minutes to go. The last digit is cut off, as it hangs on fractions
        // of a second.
        player.Game.Run(1.1);
        Assert.Equal((before + 6, "02:5"), (player.Ledger.GetResourceStamina, Menu.controlUITop.txtTimeCDStamina.Text[..4]));
        // Six points are back of the thirty spent, so thirty more fill the store and the countdown
        // has to go.
        player.Ledger.AddResource(TypeResources.Resources, (int)Stamina, 30, "test", "", isBuy: false);
        Assert.False(Menu.controlUITop.panelCDStamina.On);
    }

    [Theory]
    [InlineData(Gold, PopupType.Notification)]
    [InlineData(Soul, PopupType.BuyItem)]
    [InlineData(Skip, PopupType.BuyItem)]
    [InlineData(Stamina, PopupType.BuyItem)]
    [InlineData(LadderPoint, PopupType.Notification)]
    public void Who_lacks_something_hears_where_to_get_it(TypeResourcesValue currency, PopupType answer)
    {
        using var player = AtTheSignpost();
        // A window lies beneath, so that the end of the test can show that closing the answer
        // leads back to it.
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupPercent);
        Menu.OpenNotificationBuyResource(currency);
        player.Game.Frames(2);
        Assert.Equal(answer, PopupManager.Instance.currentPopup);
        // It came by itself: its keys are told when they are heard.
        Controls.Tap(Controls.Back);
        player.Game.Frames(2);
        Assert.Equal((answer, false), (PopupManager.Instance.currentPopup, Told()));
        // The first press came too early and changed nothing. After this wait the keys are shown,
        // and the same press closes the popup.
        player.Game.AwaitKeys();
        player.Game.Frames(1);
        Assert.True(Told());
        Controls.Tap(Controls.Back);
        player.Game.Frames(2);
        Assert.Equal((true, PopupType.None), (Menu.controlUIPopupPercent!.IsOpened, PopupManager.Instance.currentPopup));

        static bool Told() => Scenes.FindAll<KeyLine>().Exists(static keys => keys.line.Shown);
    }

    [Theory]
    [InlineData("!", TypeWindowInMainMenu.Survival)]
    [InlineData("> !", TypeWindowInMainMenu.PopupRaidInfo)]
    public void Enter_goes_on_into_the_mode_that_it_has_chosen(string keys, TypeWindowInMainMenu window)
    {
        using var player = AtTheSignpost(stages: 15);
        player.Hero.lastLevelShow = 31;
        player.Hub.HeroLv.SetLevel(30);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Mode);
        // The exclamation mark is Enter, and the arrow first moves on to the next mode.
        player.Game.Keys(keys);
        Assert.Equal(window, Navigator.currentWindow);
    }

    /// <summary>While the window goes: who closes it sees at once where he is, and what Enter presses.</summary>
    [Fact]
    public void The_signs_come_back_as_a_window_beside_the_hero_closes()
    {
        using var player = AtTheSignpost(stages: 15);
        player.Game.Run(1);
        // Kept as an object, so that the later check asks for the very same sign and not for one
        // like it.
        var sign = Focus.Leading!.Target;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Skill);
        player.Game.Run(1);
        Assert.False(sign!.Shown);
        Controls.Tap(Controls.Back);
        for (var frame = 0; frame < 30; frame++)
        {
            player.Game.Frames(1);
            // The first seven frames are left for the closing to begin. From then on the lead must
            // stay on the sign in each frame, without wandering off in between.
            if (frame > 6) Assert.Same(sign, Focus.Leading.Target);
        }
    }

    /// <summary>The quests lie right below the cross.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(14)]
    public void A_double_click_that_closes_a_window_beside_the_hero_presses_no_sign_that_comes_back(int pause)
    {
        using var player = AtTheSignpost(stages: 15);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Skill);
        player.Game.Run(1);
        // The place is taken while the window is open, because the clicks after it must hit the
        // same spot when the cross has gone.
        var cross = Scenes.FindAll<Button>().Find(static button => button is { Shown: true, Object.Name: "close" })!.Get<Widget>()!.Middle;
        Click(pause);
        // The second half of the double click comes 4 or 14 frames after the first and must open
        // nothing. The third, a second later, does open the quests, which proves that the sign
        // lies under this spot.
        Click(60);
        Assert.Equal(TypeWindowInMainMenu.None, Navigator.currentWindow);
        Click(1);
        Assert.Equal(TypeWindowInMainMenu.DailyQuestAchievement, Navigator.currentWindow);

        void Click(int frames)
        {
            player.Game.Drag((cross.X, cross.Y));
            player.Game.Frames(frames);
        }
    }

    [Fact]
    public void Popups_are_back_even_for_who_leaves_at_once()
    {
        using var player = new Player();
        player.Game.Load("mainMenu");
        // Five frames are too few for the menu to finish arriving, so popups are still held back
        // when the player leaves.
        player.Game.Frames(5);
        Assert.False(PopupManager.Instance.Shown);
        player.Game.Load("SelectCharacter");
        Assert.True(PopupManager.Instance.Shown);
    }

    [Fact]
    public void Chances_add_up_whatever_their_weights()
    {
        using var player = AtTheSignpost();
        var window = Menu.controlUIPopupPercent!;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupPercent);
        // The weights add up to 4, so 1 is a quarter and 2 is half.
        window.Init([new("a", 1), new("b", 1), new("c", 2)]);
        Assert.Equal(["25.00%", "25.00%", "50.00%"], window.itemPercents.Select(row => row.percent.Text));
        window.Init([new("d", 3)]);
        // Counted among the objects below the window and not in its list, so rows left over from
        // the first filling would show up.
        Assert.Equal(["100.00%"], window.Object.AllBelow<ItemPercent>().Select(row => row.percent.Text));
    }
}
