/// <summary>Testers see any lesson, and some that players never do.</summary>
public class TesterLessonTests
{
    static TutorialUiManager Overlay => TutorialUiManager.Instance;
    /// <summary>
    /// Empty when no lesson plays, so one comparison tells both whether and which.
    /// </summary>
    static string Playing => Overlay.isPlaying ? Overlay.playingTutorial!.GetKey() : "";

    /// <summary>
    /// Level 12 and fifteen wins open the places where the lessons begin, and he stands in the menu
    /// when he is handed over.
    /// </summary>
    static Player Veteran()
    {
        var player = new Player();
        LanguageManager.Instance.InitLanguage();
        player.SetLevel(12);
        player.Win(15);
        player.EnterMenu();
        player.Game.Run(1);
        return player;
    }

    /// <summary>Whatever the save says of it, it says afterwards.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Each_lesson_comes_by_its_name_and_the_save_hears_nothing(int mark)
    {
        using var player = Veteran();
        foreach (var name in (string[])["road", "quests", "fame", "gear", "skills", "rest", "survival", "jewels", "wear", "collection", "shop"])
        {
            // Written before the lesson starts and compared after it ends: neither a 0 may become
            // 1 nor a 1 become 0.
            Preferences.Set("lesson_" + name, mark);
            Commands.Run("ActiveTutorial " + name);
            Assert.Equal("lesson_" + name, Playing);
            player.Game.Run(1);
            Assert.True(Overlay.face.Object.On, name);
            // Closes the lesson early, which must leave the mark alone, too.
            player.Game.Keys("x");
            player.Game.Run(0.2);
            Assert.Equal(("", mark), (Playing, Preferences.Whole("lesson_" + name)));
            // Closes what the lesson may have opened, so that the next one begins from the plain
            // menu.
            PopupManager.Instance.CloseCurrentPopup();
        }
    }

    [Theory]
    [InlineData("skip", TypeWindowInMainMenu.MapRequest)]
    [InlineData("potions", TypeWindowInMainMenu.Survival)]
    [InlineData("combine", TypeWindowInMainMenu.Accessories)]
    public void Those_of_a_window_come_there(string name, TypeWindowInMainMenu window)
    {
        using var player = Veteran();
        // Two of the same jewel, so that there is something to combine.
        for (var i = 0; i < 2; i++) player.Ledger.AddResource(TypeResources.Accessory, 0, 1, "test", "", isBuy: false);
        // The map request needs a stage to show, so it is opened through its own call and not by
        // the navigator.
        if (window == TypeWindowInMainMenu.MapRequest) Menu.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 0);
        else Navigator.OpenPopupAndKeepParent(window);
        if (window == TypeWindowInMainMenu.Accessories) Menu.controlAccessory!.OnClickTabCombine();
        player.Game.Run(1);
        Commands.Run("ActiveTutorial " + name);
        Assert.Equal("lesson_" + name, Playing);
    }

    [Fact]
    public void A_newcomer_in_the_plain_camp_can_name_his_hero()
    {
        using var player = new Player(heroes: 0, learns: true);
        // Set before the scene loads, so that the scene finds a first game when it starts.
        player.Hub.isFirstGame = true;
        player.Game.Load("SelectCharacterPlain");
        player.Game.Run(2);
        var form = Scenes.Find<CreateCharacterUI>()!;
        player.Game.Tap(form.ipNamePlayer.Get<Widget>()!);
        // The lesson must be playing and the name field must still receive the keys, so the
        // overlay may not swallow the tap.
        Assert.Equal(("lesson_hero", form.ipNamePlayer), (Playing, player.Game.Application.Input.Reader));
    }

    [Theory]
    [InlineData("nothing", "keys hero next road")]
    [InlineData("combine", "It begins in UI/Accessories.")]
    [InlineData("next", "What it begins with isn't here.")]
    [InlineData("bonus", "What it begins with isn't here.")]
    public void Where_it_cant_begin_it_says_so(string name, string answer)
    {
        using var player = Veteran();
        // An unknown name is answered with a list of those that exist. "combine" names the window
        // it needs, while "next" and "bonus" miss something that the menu doesn't have.
        Assert.Contains(answer, player.Game.Order("ActiveTutorial " + name));
        Assert.Equal("", Playing);
    }

    /// <summary>The other way is a scroll that has gone wrong. Up again over the button, the finger presses it no second time.</summary>
    [Theory]
    [InlineData(40, 0)]
    [InlineData(-40, 1)]
    public void A_finger_that_is_drawn_over_the_button_turns_the_page(float way, int land)
    {
        using var player = Veteran();
        Commands.Run("ActiveTutorial collection");
        player.Game.Run(1);
        player.Game.Keys("!");
        // Waits for the step that asks for a drag to the left and is fully shown; a drag before
        // that would prove nothing.
        player.Game.RunUntil(static () => Overlay is { isShowComplete: true, step.DragOutType: DragOutType.Left }, 4);
        var (input, pages) = (player.Game.Application.Input, Scenes.Find<ControlUIEnemyCollection>()!);
        var arrow = pages.btnNextMap.Get<Widget>()!.Middle;
        // A way of 40 starts left of the button and moves right, the wrong direction. With -40 it
        // starts on the right and moves left. Both end on the button, and frames run between the
        // events so that each is seen by itself.
        input.PointerDown(5, arrow.X - way, arrow.Y);
        player.Game.Frames(2);
        input.PointerMoved(5, arrow.X, arrow.Y);
        player.Game.Frames(2);
        input.PointerUp(5, arrow.X, arrow.Y);
        player.Game.Frames(2);
        // The wrong way leaves page 0 and the lesson playing. The right way ends the lesson on
        // page 1; page 2 would mean that lifting the finger had pressed the button as well.
        Assert.Equal((land, land == 0), (pages.indexMap, Overlay.isPlaying));
    }

    [Fact]
    public void The_keys_are_taught_in_any_fight_and_the_way_on_after_it()
    {
        using var fight = new StageFight();
        Commands.Run("ActiveTutorial keys");
        fight.Game.RunUntil(static () => Overlay is { isPlaying: true, enableActionName: InputHandler.MoveRight }, 3);
        // The lesson is ended first, so that the fight can be played out; "next" needs the dialog
        // that follows it.
        Overlay.OnClickSkipButton();
        fight.FightUntil(() => fight.Screen.dialogWinLose.IsOpen);
        fight.Game.Run(2);
        Commands.Run("ActiveTutorial next");
        Assert.Equal("lesson_next", Playing);
    }

    [Fact]
    public void Another_hero_is_made_as_the_first_one_was()
    {
        using var player = Veteran();
        player.Game.Load(nameof(NameScene.SelectCharacter));
        // The form for a new hero has to be open, because that is what the lesson begins with.
        SelectCharacterManager.Instance.ShowCreate();
        player.Game.Run(1);
        Commands.Run("ActiveTutorial hero");
        Assert.Equal("lesson_hero", Playing);
    }

    /// <summary>
    /// Hands over a running fight with the lesson fully shown; the caller disposes of it.
    /// </summary>
    static StageFight Catching()
    {
        var fight = new StageFight();
        Commands.Run("ActiveTutorial bonus");
        fight.Game.RunUntil(static () => Overlay is { isPlaying: true, isShowComplete: true }, 5);
        return fight;
    }

    /// <summary>He reads as long as he likes, also after a pause of his own, and then catches it.</summary>
    [Theory]
    [InlineData(Device.Keys)]
    [InlineData(Device.Mouse)]
    public void The_fight_waits_until_he_has_seen_what_a_lesson_points_at(Device device)
    {
        using var fight = Catching();
        var potion = TutorialGiftBonus.Falling()!;
        var place = potion.ScenePlace;
        // His own pause comes on top of the one that the lesson holds. "Go on" may lift only his,
        // so the scale must still be 0 and the potion in its place.
        ManagerModeBase.Instance.PauseGame();
        fight.Game.Run(1);
        fight.Game.Press("Go on");
        fight.Game.Run(2);
        Assert.Equal((0, place, true), (Clock.Scale, potion.ScenePlace, Overlay.isPlaying));
        if (device == Device.Keys) Controls.Tap(Controls.Confirm);
        else
        {
            fight.Game.Application.Input.PointerDown(Input.Mouse, 300, 200);
            fight.Game.Application.Input.PointerUp(Input.Mouse, 300, 200);
        }
        fight.Game.Run(0.2);
        // One confirmation ends the lesson, lets time run and unlocks the screen. The save still
        // says 0, since a tester's lesson leaves no mark.
        Assert.Equal((1, false, false, 0), (Clock.Scale, Overlay.isPlaying, Overlay.locker.On, Preferences.Whole("lesson_bonus")));
        // The potion falls on from where it hung, so he can still catch it.
        Assert.NotEqual(place, potion.ScenePlace);
    }
}
