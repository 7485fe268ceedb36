/*
 * Drives the tutorial lessons through a whole running game: a test makes a player with Pupil, acts
 * by keys, taps or direct calls, lets game time run, and compares the key of the playing lesson
 * with the one expected. Lessons are started by the menu itself, so level, stages, gold, open
 * windows and popups have to be in place before the run that should bring one. What was learnt is
 * kept in Preferences under the lesson's key, where 1 stands for done; tests set it to silence
 * lessons that would come first, or read it to see what was recorded.
 */
using static Game.TypeResourcesValue;

/// <summary>How a lesson begins, and in how many ways it may end.</summary>
public class LessonTests
{
    /// <summary>
    /// Serves both as the key that the tutorial reports and as the name under which Preferences
    /// keeps that it is done, so the two have to stay equal.
    /// </summary>
    const string Gear = "lesson_gear";

    /// <summary>
    /// Looked up at each use and not kept, so a test that kills and restarts the program asks for
    /// the instance of that moment.
    /// </summary>
    static TutorialUiManager Overlay => TutorialUiManager.Instance;
    /// <summary>
    /// The empty string stands for no lesson, so one comparison covers both which lesson plays and
    /// that none does. The playing tutorial is only touched once isPlaying has vouched for it.
    /// </summary>
    static string Playing => Overlay.isPlaying ? Overlay.playingTutorial!.GetKey() : "";

    /// <summary>A hero of the second level, who has gold and plain gear.</summary>
    static Player Pupil(int level = 2, int stages = 2)
    {
        // Level, stages and gold are given before the menu is entered, because entering is what
        // lets a lesson be chosen. The run of 2.5 then gives it time to begin: with the default
        // level 2 the gear lesson is playing on return, while tests that want to see it begin ask
        // for level 1 and raise it later.
        var player = new Player(learns: true);
        LanguageManager.Instance.InitLanguage();
        player.SetLevel(level);
        player.Win(stages);
        player.Put(Gold, 5000);
        player.EnterMenu();
        player.Game.Run(2.5);
        return player;
    }

    /// <summary>
    /// Ends the program without a proper goodbye and starts it again, with the same wait as in
    /// Pupil, so that a lesson that is still due is playing when this returns.
    /// </summary>
    static void Back(Player player)
    {
        player.ReturnKilled();
        player.EnterMenu();
        player.Game.Run(2.5);
    }

    /// <summary>He has left the battle before it could tell him.</summary>
    [Fact]
    public void A_new_level_is_celebrated_before_anything_is_taught()
    {
        using var player = Pupil();
        player.ReturnKilled();
        // Puts the last level shown below the hero's level of 2, so that a celebration is owed at
        // the next entry to the menu.
        player.Hero.lastLevelShow = 1;
        player.EnterMenu();
        player.Game.Run(2.5);
        // Both are compared at once: the popup must be up and no lesson may have begun behind it.
        // Only when it is closed does the gear lesson get its turn.
        Assert.Equal(("", PopupType.BonusLevelUp), (Playing, PopupManager.Instance.currentPopup));
        PopupManager.Instance.CloseCurrentPopup();
        player.Game.Run(2.5);
        Assert.Equal("lesson_gear", Playing);
    }

    /// <summary>Killed in the middle he is taught again; at the end, or when he has had enough, never again.</summary>
    [Theory]
    [InlineData("", Gear)]
    [InlineData("!", Gear)]
    [InlineData("! !", "")]
    [InlineData("x", "")]
    [InlineData("! x", "")]
    public void A_lesson_comes_again_until_it_has_ended(string keys, string next)
    {
        using var player = Pupil();
        Assert.Equal(Gear, Playing);
        // An empty string splits into one empty key, so the first case presses nothing and merely
        // waits 1.5. In the case of "! !" two presses finish the lesson and nothing plays after
        // the restart; with a single one it is still unfinished and plays again.
        foreach (var key in keys.Split(' '))
        {
            player.Game.Keys(key);
            player.Game.Run(1.5);
        }
        Back(player);
        Assert.Equal(next, Playing);
    }

    /// <summary>It was meant for the window that has just closed.</summary>
    [Fact]
    public void A_back_key_too_many_skips_no_lesson()
    {
        // The menu is entered at level 1, where no gear lesson is due, and the level rises
        // afterwards. So the lesson begins under the eyes of the test, which can catch its first
        // moments.
        using var player = Pupil(level: 1);
        player.SetLevel(2);
        // Two moments are tried in turn: when the lesson counts as playing, and when its face can
        // be seen. A back key that arrives right at either must leave it playing two frames later.
        foreach (var moment in (Func<bool>[])[static () => Overlay.isPlaying, static () => Overlay.face.Object.On])
        {
            player.Game.RunUntil(moment, 3);
            Controls.Tap(Controls.Back);
            player.Game.Frames(2);
            Assert.Equal(Gear, Playing);
        }
    }

    /// <summary>He pressed it twice to leave the map, and never saw what he had skipped for good. Who wants no lessons says so twice.</summary>
    [Fact]
    public void Who_leaves_a_lesson_unread_is_taught_once_more()
    {
        using var player = Pupil(level: 1);
        player.SetLevel(2);
        // The first round skips the lesson and meets it again after the menu is entered once more;
        // RunUntil in the second round depends on that. After the second skip it stays away, which
        // the last check confirms.
        for (var times = 0; times < 2; times++)
        {
            player.Game.RunUntil(static () => Playing == Gear && Overlay.face.Object.On, 5);
            // Lets the lesson stand for a while before the key, since a back key straight after
            // its appearance is ignored and would skip nothing.
            player.Game.Run(0.8);
            player.Game.Keys("x");
            player.Game.Run(2);
            Assert.Equal("", Playing);
            player.EnterMenu();
        }
        player.Game.Run(2.5);
        Assert.Equal("", Playing);
    }

    /// <summary>He pressed for the road: the menu was deaf before a lesson was to be seen, and then led him to his gear.</summary>
    [Theory]
    [InlineData(0.2)]
    [InlineData(0.8)]
    [InlineData(0.1, 0.6)]
    public void A_lesson_is_seen_as_soon_as_it_holds_him_and_takes_no_press_for_the_road(params double[] pauses)
    {
        using var player = Pupil(level: 1);
        player.SetLevel(2);
        // Waits for the lock on the input, not for the face: two frames after the menu stops
        // answering, the player must also see why.
        player.Game.RunUntil(static () => Overlay.locker.On, 3);
        player.Game.Frames(2);
        Assert.True(Overlay.face.Object.On);
        // The pauses add up. With 0.1 and 0.6 the second press comes about 0.7 after the face was
        // seen, and it must still be swallowed, so that hasty tapping neither opens the gear nor
        // ends the lesson.
        foreach (var pause in pauses)
        {
            player.Game.Run(pause);
            Controls.Tap(Controls.Confirm);
        }
        player.Game.Run(1);
        Assert.Equal((TypeWindowInMainMenu.None, Gear), (Navigator.currentWindow, Playing));
        // By now the lesson has stood long enough, so the same key that was ignored above opens
        // the gear window, and the lesson goes on inside it.
        Controls.Tap(Controls.Confirm);
        player.Game.Run(0.6);
        Assert.Equal((TypeWindowInMainMenu.Update, Gear), (Navigator.currentWindow, Playing));
    }

    /// <summary>
    /// The shop is left after 0.8, before its lesson has begun. Preferences must still hold 0 for
    /// it, or the second visit would bring no lesson and RunUntil would wait in vain.
    /// </summary>
    [Fact]
    public void Who_leaves_the_shop_at_once_hears_about_it_another_time()
    {
        using var player = Pupil(level: 1);
        player.Game.Press("Shop");
        player.Game.Run(0.8);
        Controls.Tap(Controls.Back);
        player.Game.Run(2);
        Assert.Equal((TypeWindowInMainMenu.None, "", 0), (Navigator.currentWindow, Playing, Preferences.Whole("lesson_shop")));
        player.Game.Press("Shop");
        player.Game.RunUntil(static () => Playing == "lesson_shop", 3);
    }

    /// <summary>
    /// While a lesson holds the player, touches at four places away from its button and keys other
    /// than Enter change neither window nor lesson. The Enter at the end shows that the game was
    /// not simply deaf.
    /// </summary>
    [Fact]
    public void Only_what_is_pointed_at_answers()
    {
        using var player = Pupil();
        foreach (var place in (Vector2[])[new(278, 69), new(0, 0), new(-480, -298), new(600, 330)])
        {
            player.Game.Application.Input.PointerDown(Input.Mouse, place.X, place.Y);
            player.Game.Application.Input.PointerUp(Input.Mouse, place.X, place.Y);
            player.Game.Run(1);
        }
        player.Game.Keys("> ^ New v");
        Assert.Equal((TypeWindowInMainMenu.None, Gear), (Navigator.currentWindow, Playing));
        player.Game.Keys("!");
        Assert.Equal(TypeWindowInMainMenu.Update, Navigator.currentWindow);
    }

    /// <summary>The hand waves once: whoever taps on has seen it.</summary>
    [Fact]
    public void The_first_touch_beside_the_button_is_answered()
    {
        using var player = Pupil();
        // The first touch makes the hand swell beyond 1.05 of its size within 0.1; the second,
        // made after it has settled, must not. In both rounds it has to be back at 1 after a
        // further run, or the next measurement would start from a swollen hand.
        foreach (var isAnswered in (bool[])[true, false])
        {
            player.Game.Application.Input.PointerDown(Input.Mouse, 0, 0);
            player.Game.Application.Input.PointerUp(Input.Mouse, 0, 0);
            player.Game.Run(0.1);
            Assert.Equal(isAnswered, Overlay.hand.Scale.X > 1.05f);
            player.Game.Run(1);
            Assert.Equal(1, Overlay.hand.Scale.X, 0.01f);
        }
    }

    /// <summary>
    /// The hand and its text are placed for the window at hand, from nearly square to very wide, so
    /// resizing while a lesson plays must move them along.
    /// </summary>
    [Theory]
    [InlineData(800, 620)]
    [InlineData(1580, 500)]
    [InlineData(1280, 720)]
    public void The_hand_stands_on_its_button_in_every_window(int width, int height)
    {
        using var player = Pupil();
        Screen.Size = Viewport.In(width, height).Units;
        player.Game.Frames(2);
        // The tip of the hand is used as a tap: the first area found under it has to be the gear
        // button, so it isn't enough that the hand is near.
        var tip = Overlay.hand.Place;
        Assert.Equal("gear", TapArea.Under(new(tip.X, tip.Y))[0].Object.Name);
        var (text, half) = (Overlay.textBox, Screen.Size / 2);
        // Distance from the middle plus half the width is the outer edge of the text. If half the
        // screen is 640 and the text 400 wide, its centre may lie at most 440 from the middle, on
        // either side. The next line does the same for the height.
        Assert.InRange(Math.Abs(text.Object.Place.X) + text.Width / 2, 0, half.X);
        Assert.InRange(Math.Abs(text.Object.Place.Y) + text.Height / 2, 0, half.Y);
    }

    /// <summary>Another scene comes, whatever the reason.</summary>
    [Fact]
    public void A_lesson_that_goes_with_its_scene_leaves_nothing_behind()
    {
        using var player = Pupil();
        player.Game.Load(nameof(NameScene.SelectCharacter));
        player.Game.Run(1);
        // The name of the one action that was allowed has to be cleared as well; if it stayed, it
        // could still bind the input of a scene that has no lesson.
        Assert.Equal(("", ""), (Playing, Overlay.enableActionName));
        Assert.False(Overlay.face.Object.On || Overlay.locker.On);
        // Time must run at its normal pace again when the lesson is gone.
        Assert.Equal(1, Clock.Scale);
        // Being cut off doesn't count as an end, so the lesson is due again in the menu.
        player.EnterMenu();
        player.Game.Run(2.5);
        Assert.Equal(Gear, Playing);
    }

    /// <summary>What lies over the button comes first: a notice of the game, a question.</summary>
    [Fact]
    public void A_lesson_steps_aside_for_a_notice()
    {
        using var player = Pupil();
        PopupManager.Instance.OpenNotification("The moon is up.");
        player.Game.Run(1);
        // Only the face is hidden. The lesson itself isn't lost, and the last check finds it
        // playing and visible once the notice is closed.
        Assert.False(Overlay.face.Object.On);
        player.Game.Press("OK");
        player.Game.Run(1);
        Assert.Equal((true, true, Gear), (PopupManager.Instance.IsAllPopupClose(), Overlay.face.Object.On, Playing));
    }

    /// <summary>
    /// The window is opened before the level rises, so the lesson falls due while something else
    /// has the screen. It waits for as long as that takes, here 5, and comes after the window is
    /// closed.
    /// </summary>
    [Fact]
    public void Nobody_is_taught_while_a_window_is_open()
    {
        using var player = Pupil(level: 1);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.MapSelect);
        player.SetLevel(2);
        player.Game.Run(5);
        Assert.Equal("", Playing);
        player.Game.Keys("x");
        player.Game.Run(2.5);
        Assert.Equal(Gear, Playing);
    }

    /// <summary>He may have more tickets than at the start; who has fewer has used one.</summary>
    [Theory]
    [InlineData(0, "lesson_skip")]
    [InlineData(3, "lesson_skip")]
    [InlineData(-1, "")]
    public void Only_who_has_let_a_ticket_walk_knows_how(int more, string lesson)
    {
        using var player = Pupil(level: 1);
        // What matters is the count against the number a new player is given: the same or 3 more
        // still brings the lesson, one fewer means that a ticket has been used and brings none.
        player.Put(Skip, ObjectDataManager.Instance.dataCreatePlayer.skip + more);
        player.Game.Run(1);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.MapSelect);
        SceneMainMenu.Instance.controlsUI.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 0);
        player.Game.Run(2.5);
        Assert.Equal(lesson, Playing);
        // Nothing is left to try for the player who isn't taught. For the others two presses
        // follow the lesson to its end, and it must have cost exactly one ticket.
        if (lesson == "") return;
        var tickets = player.Has(Skip);
        player.Game.Keys("!");
        player.Game.Run(1.5);
        player.Game.Keys("!");
        player.Game.Run(2);
        Assert.Equal((tickets - 1, ""), (player.Has(Skip), Playing));
    }

    /// <summary>
    /// The second hero asks for the same first map as a new player would, but the lesson on
    /// skipping stays silent for him.
    /// </summary>
    [Fact]
    public void Nobody_is_told_to_skip_the_first_fight_of_a_second_hero()
    {
        using var player = Pupil(level: 1);
        player.Hub.CreateHero(1, "Berta");
        player.Hub.SelectPlayerStartGame(1);
        player.EnterMenu();
        player.Game.Run(2.5);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.MapSelect);
        SceneMainMenu.Instance.controlsUI.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 0);
        player.Game.Run(2.5);
        Assert.Equal("", Playing);
    }

    /// <summary>
    /// The map gives the keys a target of its own first, the lesson then draws it to its button,
    /// and leaving the lesson has to give the old target back.
    /// </summary>
    [Fact]
    public void Who_skips_a_lesson_goes_on_from_where_he_was()
    {
        using var player = Pupil(level: 1);
        player.Game.Run(1);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.MapSelect);
        SceneMainMenu.Instance.controlsUI.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 0);
        // The target must be noted before the lesson begins, so the wait ends as soon as there is
        // one, and the check for an empty key makes sure that it wasn't the lesson's.
        player.Game.RunUntil(() => Focus.Leading?.Target != null, 2);
        var chosen = Focus.Leading!.Target;
        Assert.Equal("", Playing);
        player.Game.Run(2);
        Assert.Equal("lesson_skip", Playing);
        Assert.NotEqual(chosen, Focus.Leading!.Target);
        player.Game.Keys("x");
        player.Game.Run(0.5);
        Assert.Equal(("", chosen), (Playing, Focus.Leading!.Target));
    }

    /// <summary>
    /// Either sign is enough alone: a ring already improved at level 2, or a hero of level 22. The
    /// lesson is marked as done without having been played, so it won't come later either.
    /// </summary>
    [Theory]
    [InlineData("ring")]
    [InlineData("old hand")]
    public void Who_knows_already_is_not_taught(string why)
    {
        using var player = Pupil(level: 1);
        if (why == "ring") player.Hub.GetCurrDataPlayerCreated().LvRing = 1;
        player.SetLevel(why == "ring" ? 2 : 22);
        player.Game.Run(3);
        Assert.Equal(("", 1), (Playing, Preferences.Whole(Gear)));
    }

    /// <summary>
    /// No key is pressed here. The lesson of the shop goes away by itself within the second run,
    /// while the one on resting stays until the player answers.
    /// </summary>
    [Theory]
    [InlineData(TypeWindowInMainMenu.Shop, "lesson_shop", "")]
    [InlineData(TypeWindowInMainMenu.None, "lesson_rest", "lesson_rest")]
    public void Shop_and_videos_bring_their_lessons(TypeWindowInMainMenu window, string lesson, string later)
    {
        using var player = Pupil(level: 1);
        SceneMainMenu.Instance.controlsUI.controlPanelRight.Switch(TypeWindowInMainMenu.AdsRewardMain, on: true);
        if (window == TypeWindowInMainMenu.None) player.Hub.isNeedWatchAds = true;
        else Navigator.OpenPopupAndKeepParent(window);
        player.Game.Run(1.5);
        Assert.Equal(lesson, Playing);
        player.Game.Run(4);
        Assert.Equal(later, Playing);
    }

    /// <summary>Wherever the keys stood in the window of the modes.</summary>
    [Fact]
    public void The_lesson_on_survival_leads_there_after_a_raid_too()
    {
        using var player = Pupil(level: 10, stages: 15);
        // Marks the lessons that a hero of level 10 would otherwise get before the one on
        // survival. This happens after Pupil has already run the menu, so the x that follows
        // leaves whatever may be playing.
        foreach (var known in (string[])["gear", "quests", "fame", "skills", "jewels", "rest"]) Preferences.Set("lesson_" + known, 1);
        player.Game.Keys("x");
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Mode);
        player.Game.Run(1);
        // Leaves the window of the modes on the raids, so that the lesson has to find survival by
        // itself and can't rely on where the choice stood.
        Scenes.Find<ControlUIMode>()!.SelectRaidMode();
        player.Game.Keys("x");
        player.Game.Run(2.5);
        Assert.Equal("lesson_survival", Playing);
        player.Game.Keys("!");
        player.Game.Run(1.5);
        player.Game.Keys("!");
        player.Game.Run(1.5);
        Assert.Equal(TypeWindowInMainMenu.Survival, Navigator.currentWindow);
    }

    /// <summary>Who wears one and has two more is shown how they become one. Who has no second isn't yet.</summary>
    [Theory]
    [InlineData(1, "")]
    [InlineData(3, "lesson_combine")]
    public void Two_of_a_kind_are_joined_when_the_player_looks_for_it(int jewels, string lesson)
    {
        using var player = Pupil(level: 5, stages: 5);
        foreach (var known in (string[])["gear", "quests", "fame", "skills", "jewels"]) Preferences.Set("lesson_" + known, 1);
        player.Game.Keys("x");
        for (var i = 0; i < jewels; i++) player.Ledger.AddResource(TypeResources.Accessory, 0, 1, "test", "", isBuy: false);
        // One jewel is put on first. Of 1 none is left to join, so no lesson comes; of 3 two are
        // left, which is a pair.
        WornJewels.EquipItem(player.Ledger.GetItems(TypeResources.Accessory)[0]);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Accessories);
        player.Game.Run(2.5);
        // Opening the jewels isn't enough; the lesson waits until the player turns to combining.
        Assert.Equal("", Playing);
        player.Game.Press("Combine");
        player.Game.Run(2);
        Assert.Equal(lesson, Playing);
        // With or without the lesson this one Enter has to lay a jewel into the first place, and
        // it also ends the lesson where there was one.
        player.Game.Keys("!");
        Assert.Equal("", Playing);
        Assert.NotNull(Scenes.Find<CombineAccessoryController>()!.item1);
    }

    /// <summary>He has looked at another bag before, or a better jewel lies first, for which he is too young.</summary>
    [Theory]
    [InlineData("Materials", 0)]
    [InlineData("Trinkets", 61)]
    public void Who_is_told_to_wear_a_jewel_finds_one_that_he_can(string seen, int second)
    {
        using var player = Pupil(level: 8, stages: 5);
        foreach (var known in (string[])["gear", "quests", "fame", "skills", "jewels"]) Preferences.Set("lesson_" + known, 1);
        player.Game.Keys("x");
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Accessories);
        // Visits another bag and closes the window before there are jewels, so that the lesson
        // can't count on the right bag being open.
        player.Game.Press("Bags");
        player.Game.Press(seen);
        player.Game.Keys("x");
        foreach (var jewel in (int[])[0, second]) player.Ledger.AddResource(TypeResources.Accessory, jewel, 1, "test", "", isBuy: false);
        new Newcomer(player.Game).UntilAlone();
        // Jewel 0 must be the one worn. In the case with 61 the hero of level 8 can't wear that
        // one, so the lesson has to pass over it even though it is listed first.
        Assert.Equal((0, 1), (player.Hub.GetCurrDataPlayerCreated().IdAccessory[0], Preferences.Whole("lesson_wear")));
    }
}
