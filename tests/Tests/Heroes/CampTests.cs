/// <summary>
/// Plays the hero camp through a headless game: making, naming, choosing, buying, trying and
/// removing heroes by taps, keys and commands. A test begins with Enter, which starts the game,
/// puts the wanted heroes into the record and opens the camp; Click and Press then act and let time
/// run, while ToBattle and Back make the round trip through a fight. What a test expects is read
/// from the game's shared singletons and from the device record, so the order of steps matters:
/// Begin has to bring these up before anything touches them. After a Restart, Begin is enough to
/// read records, but the camp's windows also need Go.
/// </summary>
public class CampTests
{
    /// <summary>
    /// Price has to equal what the game asks for hero 1: the purchase test adds this much soul and
    /// expects exactly this much to be gone after the yes.
    /// </summary>
    const int Soul = (int)TypeResourcesValue.Soul, Price = 400;

    /// <summary>
    /// Looked up at each use, like the properties below, so that no test holds an object from
    /// before a scene load or a restart.
    /// </summary>
    static SelectCharacterManager Camp => SelectCharacterManager.Instance;
    static ControlUICreateCharacter Creation => ControlUICreateCharacter.Instance;
    static ControlUINotification Notice => PopupManager.Instance.controlNotification;
    static DataCreatePlayer Device => Hub.dataCreatePlayer!;
    /// <summary>
    /// In the order of the record. An empty camp gives "", so one comparison checks who is there
    /// and in what order.
    /// </summary>
    static string Names => string.Join(", ", Device.listPlayerCreated.Select(slot => slot.Name));

    /// <summary>
    /// Heroes named here go straight into the record as hero 0, past the creation window and its
    /// rules for names. Without names the camp stays empty and opens on the creation window.
    /// </summary>
    static Headless Enter(params string[] heroes)
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        Begin(game);
        foreach (var name in heroes) Hub.CreateHero(0, name);
        // Needs the account data that Begin has brought up, and comes before any visit to the main
        // menu, where ToBattle sends its keys without looking at what is open.
        Hub.dataAccount!.dataEventNewJourney.isAutoShow = false;
        Player.GiftsOpen(false);
        Go(game);
        return game;
    }

    /// <summary>The start screen brings up the services.</summary>
    static void Begin(Headless game)
    {
        game.Load("loadingMenu");
        game.Frames(40);
    }

    /// <summary>
    /// Works from any scene, since it loads the camp directly. Tests also call it while in the
    /// camp, so that it opens anew on a record that they have changed.
    /// </summary>
    static void Go(Headless game)
    {
        game.Load("SelectCharacter");
        game.Run(1);
    }

    /// <summary>
    /// Taps the widget of the tap area below the button instead of calling its handler, so the tap
    /// takes the way of real input. A button without a tap area ends the test with an exception.
    /// </summary>
    static void Click(Headless game, SceneObject button)
    {
        game.Tap(button.Below<TapArea>()!.Get<Widget>()!);
        game.Run(1);
    }

    /// <summary>
    /// Takes the name of a control, such as "New" or "Horizontal+". A button is pressed by its
    /// label with game.Press, as in "Yes".
    /// </summary>
    static void Press(Headless game, string control)
    {
        Controls.Tap(control);
        game.Run(1);
    }

    /// <summary>Out of the camp, and on along the road.</summary>
    static void ToBattle(Headless game)
    {
        game.RunUntil(() => Scenes.Current == "mainMenu", 5);
        game.Run(1);
        // The campaign, its next stage, and into the fight.
        for (var press = 0; press < 3; press++) game.Keys("!");
        game.RunUntil(() => Scenes.Current == "gameplayPVEMode", 5);
    }

    /// <summary>
    /// Leaves a fight by way of its question. A stage ends in the main menu, from where one more
    /// Back leads to the camp; a trial ends in the camp itself, and that step is skipped.
    /// </summary>
    static void Back(Headless game)
    {
        Press(game, Controls.Back);
        game.Press("Leave");
        game.Press("Yes");
        game.RunUntil(() => Scenes.Current is "mainMenu" or "SelectCharacter", 5);
        game.Run(1);
        if (Scenes.Current == "mainMenu") Press(game, Controls.Back);
        game.RunUntil(() => Scenes.Current == "SelectCharacter", 5);
        game.Run(1);
    }

    [Fact]
    public void A_named_hero_goes_out_and_is_there_after_a_restart()
    {
        using var game = Enter();
        // With nobody to select, the creation window is open and there is no button back.
        Assert.Equal((true, false, false), (Camp.createWindow.On, Camp.selectWindow.On, Camp.buttonBack.On));
        // Blanks alone count as no name: a notice asks for one, and no hero is made.
        Creation.ipNamePlayer.Value = "  ";
        Click(game, Creation.btnNext);
        Assert.Equal((UtilityGame.NotificationInputName, ""), (Notice.txtDes.Text, Names));
        Press(game, Controls.Confirm);
        Assert.True(Creation.ipNamePlayer.Focused, "He can't type the name that he was asked for");

        // Of this text 15 characters stay, "[b]A name that " with its last blank. The tag counts
        // as plain letters and is shown as typed.
        Creation.ipNamePlayer.Value = "[b]A name that is far too long\n";
        Press(game, Controls.Confirm);
        Press(game, Controls.Confirm);
        ToBattle(game);
        Assert.Equal(0, ManagerModeBase.Instance.mController!.id);
        Back(game);
        Assert.Equal((false, true), (Camp.createWindow.On, Camp.selectWindow.On));

        // What is read below must come from what was saved, as the restarted game has to load it
        // again.
        game.Restart();
        Begin(game);
        Go(game);
        Assert.True(Camp.selectWindow.On);
        Assert.Equal(("[b]A name that ", "1/12"), (Scenes.Find<ControlInfoPlayer>()!.namePlayer.Text, Camp.numberCharCurrent.Text));
    }

    /// <summary>Zero-width blanks, an override of the direction, a blank letter; and a family, whose joiners must stay.</summary>
    [Theory]
    [InlineData("\u200b\u200b", "")]
    [InlineData(" \u3164\u200d", "")]
    [InlineData("\u202eBela\u200b", "Bela")]
    [InlineData("\U0001F469\u200d\U0001F467", "\U0001F469\u200d\U0001F467")]
    public void Names_can_be_read(string typed, string name)
    {
        using var game = Enter();
        Creation.ipNamePlayer.Value = typed;
        // The hero is in the record as soon as Next returns, so no frame has to pass before the
        // names are read.
        Creation.Next();
        Assert.Equal(name, Names);
    }

    [Fact]
    public void The_road_began_with_the_first_hero()
    {
        using var game = Enter();
        var record = GameCounter.Instance.allTimeCounterData;
        var longAgo = new TimeInGame(Clock.Local.AddDays(-100));
        // A date 100 days back tells a renewed start from an untouched one. The first hero moves
        // it to today; it is then set back again, and the second hero must leave it there.
        record.createTime = longAgo;
        Creation.Next();
        Assert.True(record.createTime.IsSameDay(Clock.Local));
        record.createTime = longAgo;
        // Next has sent the first hero on his way to the main menu. The camp is loaded again only
        // once he has arrived, or the two changes of scene would meet.
        game.RunUntil(() => Scenes.Current == "mainMenu", 5);
        Go(game);
        Press(game, "New");
        Creation.Next();
        Assert.Equal((2, true), (Device.listPlayerCreated.Count, record.createTime.IsSameDay(longAgo.DateTime)));
    }

    [Fact]
    public void A_double_click_makes_one_hero()
    {
        using var game = Enter();
        Creation.Next();
        // One frame makes these two clicks instead of one, and is too short for the first to have
        // left the camp.
        game.Frames(1);
        Creation.Next();
        Assert.Single(Device.listPlayerCreated);
        // Press would let a whole second go by, and the camp could be gone by then. Back must not
        // raise a question while the hero is leaving.
        Controls.Tap(Controls.Back);
        game.Frames(2);
        Assert.False(PopupManager.Instance.IsNotificationOpening());
        game.RunUntil(() => Scenes.Current == "mainMenu", 5);
    }

    [Fact]
    public void Keys_choose_a_hero_and_the_one_who_was_out_last_is_chosen_again()
    {
        using var game = Enter("Alden", "Bela", "Cara");
        // On to the place for a new hero, and back.
        game.Keys("> > > < <");
        // From place 0 three steps lead to place 3, behind the three heroes, and two steps back to
        // place 1, which is Bela's.
        Assert.Equal("Bela", Scenes.Find<ControlInfoPlayer>()!.namePlayer.Text);
        Press(game, Controls.Confirm);
        Assert.Equal("Bela", Hub.currentDataPlayer!.Name);
        ToBattle(game);
        Back(game);
        // The camp opens on the hero who was out last, not on the first in the list, which would
        // be Alden.
        Assert.Equal("Bela", Scenes.Find<ControlInfoPlayer>()!.namePlayer.Text);
    }

    /// <summary>On the second of three places.</summary>
    [Fact]
    public void The_camp_shows_what_a_hero_wears()
    {
        using var game = Enter("Alden", "Bela");
        Ledger.AddResource(TypeResources.Accessory, 0, 1);
        // A hero's record holds the number that the piece has in the inventory, not the kind of
        // accessory, so it is read back from the ledger after adding. Index 1 is the second place.
        Device.listPlayerCreated[1].IdAccessory[1] = Ledger.GetResourceAccessory[0].idOnInventory;
        game.Keys(">");
        Assert.Equal([false, true, false], Scenes.Find<ControlUpgradeSelect>()!.accessories.Select(jewel => jewel.Object.On));
    }

    /// <summary>
    /// Child 1 of btnLoss is the yes. Confirm can't stand in for it: it closes the question about
    /// removing a hero and removes nobody.
    /// </summary>
    static void SayYes(Headless game) => Click(game, Notice.btnLoss.Children[1]);

    [Fact]
    public void A_new_hero_has_a_name_and_typing_changes_it_and_nothing_else()
    {
        using var game = Enter();
        var (input, box) = (game.Application.Input, Creation.ipNamePlayer);
        // A and D now stand for ways as well as letters, so typing "Dan" could move the choice to
        // another hero.
        input.Bindings = new("Horizontal- Left A\nHorizontal+ Right D");
        var drawn = box.Value;
        Assert.Matches("^[A-Z][a-z]+ [A-Z][a-z]+$", drawn);
        Key("Right");
        // Hero 1 is still locked, so there is no field for a name. On the way back the same drawn
        // name must return, not a new one.
        Assert.Equal((1, false), (Creation.heroId, Creation.ipName.On));
        Key("Left");
        Assert.Equal((0, drawn), (Creation.heroId, box.Value));

        // Each letter arrives twice, as text and as a key, as from a keyboard. The text has to
        // win: the hero stays 0, and the first letter replaces the drawn name instead of being
        // added to it.
        foreach (var letter in "Dan")
        {
            input.TextTyped($"{letter}");
            Key($"{char.ToUpperInvariant(letter)}");
        }
        Assert.Equal((0, "Dan"), (Creation.heroId, box.Value));
        Key("Return");
        Assert.Equal("Dan", Names);

        void Key(string key)
        {
            input.KeyDown(key);
            input.KeyUp(key);
            game.Frames(2);
        }
    }

    /// <summary>Also once he was asked for a name. Whoever takes D for a way types it. Left leads back into what was typed, if anything is left of it.</summary>
    [Theory]
    [InlineData("D Right A Right N Left D", 2, "DADN")]
    [InlineData("Right D Backspace Left N", 0, "N")]
    public void Arrows_go_on_choosing_heroes_while_a_name_is_typed(string keys, int place, string name)
    {
        using var game = Enter();
        var input = game.Application.Input;
        input.Bindings = new("Horizontal- Left A\nHorizontal+ Right D");
        // Places 1 and 2 are unlocked, because a locked hero has no field to type in.
        foreach (var hero in UtilityGame.sortCreateCharacter[1..3]) Device.UnLockCharacter(hero);
        // An empty name brings up the notice that asks for one. Once Confirm has closed it, the
        // field has the focus and the keys below go there.
        Creation.ipNamePlayer.Value = "";
        Creation.Next();
        game.Run(1);
        Press(game, Controls.Confirm);
        // In the first row D, Right, A, Right, N give "DAN" at place 2; Left then steps before the
        // N, and D makes "DADN". In the second, Backspace empties the field at place 1, so Left
        // has no text to enter and goes to place 0, where N is typed.
        foreach (var key in keys.Split(' '))
        {
            input.KeyDown(key);
            if (key.Length == 1) input.TextTyped(key);
            input.KeyUp(key);
            game.Frames(2);
        }
        Assert.Equal((place, name), (Creation.playerDataIndex.Index, Creation.ipNamePlayer.Value));
    }

    [Fact]
    public void A_hero_leaves_only_after_a_yes_and_the_last_one_leaves_an_empty_camp()
    {
        using var game = Enter("Alden", "[b]Bela", "Cara");
        Press(game, "Horizontal+");
        Press(game, "Remove");
        // A zero-width blank after the bracket keeps the name from being read as a tag in the
        // notice. The record keeps the name as it was.
        Assert.Contains("[\u200bb]Bela", Notice.txtDes.Text);
        Press(game, Controls.Back);
        Assert.Equal("Alden, [b]Bela, Cara", Names);

        Press(game, "Remove");
        // Confirm counts as a no here, so that pressing on can't cost a hero.
        Press(game, Controls.Confirm);
        Assert.Equal((false, "Alden, [b]Bela, Cara"), (Notice.IsOpen, Names));

        Press(game, "Remove");
        SayYes(game);
        // With the second of three gone, the choice falls on the one before, and both the counter
        // and the slots follow.
        Assert.Equal(("Alden, Cara", "2/12", "Alden"), (Names, Camp.numberCharCurrent.Text, Scenes.Find<ControlInfoPlayer>()!.namePlayer.Text));
        Assert.Equal(["Alden", "Cara"], Scenes.FindAll<ItemSlotPlayer>().Select(slot => slot.namePlayer.Text));
        for (var left = 2; left > 0; left--)
        {
            Press(game, "Remove");
            SayYes(game);
        }
        Assert.Equal((true, false), (Camp.createWindow.On, Camp.buttonBack.On));
        Press(game, Controls.Back);
        Assert.Equal(UtilityGame.NotiQuitGame, Notice.txtDes.Text);
    }

    /// <summary>Berta is no Alden, unless the player says so.</summary>
    [Fact]
    public void Drawn_names_fit_the_hero()
    {
        using var game = Enter();
        var names = ObjectDataManager.Instance.nameData;
        foreach (var hero in (int[])[0, 1, 3, 2, 4, 5])
        {
            Creation.playerDataIndex.Index = hero;
            // Names are drawn at random, and a single draw could fit by luck.
            for (var draw = 0; draw < 10; draw++)
            {
                Creation.OnClickRandomButton();
                // The first word of the name is looked up in the list of first names, and isWoman
                // at the same index has to agree. A name missing from the list gives index -1,
                // which ends the test with an exception.
                Assert.Equal(hero is 1 or 3 or 4, names.isWoman[Array.IndexOf(names.firstName, Creation.ipNamePlayer.Value.Split(' ')[0])]);
            }
        }
        // A name that was set by hand stays when the hero changes, even though one drawn for index
        // 1 would be a woman's.
        Creation.ipNamePlayer.Value = "Alden";
        Creation.playerDataIndex.Index = 1;
        Assert.Equal("Alden", Creation.ipNamePlayer.Value);
    }

    /// <summary>The place for the next one may be out of view, and something else lies there.</summary>
    [Fact]
    public void There_is_room_for_twelve()
    {
        using var game = Enter("The first");
        while (Device.listPlayerCreated.Count < UtilityGame.MAX_NUMBER_SLOT)
        {
            // Heroes made through Hub appear once the camp is loaded again. New has to open the
            // creation window at every count from 1 up to one below the limit.
            Go(game);
            Press(game, "New");
            Assert.True(Scenes.Current == "SelectCharacter" && Camp.createWindow.On, $"After {Names} nobody new can come");
            Hub.CreateHero(0, $"Hero {Device.listPlayerCreated.Count}");
        }
        Go(game);
        Press(game, "New");
        // At the limit New brings a notice instead of the window.
        Assert.Equal((false, Localize.Text("max_slots", UtilityGame.MAX_NUMBER_SLOT)), (Camp.createWindow.On, Notice.txtDes.Text));
    }

    [Fact]
    public void A_locked_hero_costs_gems_once_his_stage_is_won()
    {
        using var game = Enter("Alden");
        Press(game, "New");
        Press(game, "Horizontal+");
        Assert.Equal((1, false, true), (Creation.heroId, Creation.btnNext.On, Creation.btnTry.On));
        var buy = Creation.purchaseCharacter.btnBuyGem;
        Ledger.AddResource(TypeResources.Resources, Soul, Price);
        var gems = Ledger.GetResourceSoul;
        Assert.EndsWith($"{gems}", Creation.txtGems.Text);
        Click(game, buy);
        // The gems would suffice, but the stage isn't won: the lock stays, and nothing is paid.
        Assert.Equal((true, gems), (Creation.unlock.On, Ledger.GetResourceSoul));

        // This record of a won stage is what makes the same click ask whether to buy. Neither the
        // click nor Confirm pays; the yes takes 400.
        Device.listDataMap = [new() { listDataState = [new() { mapLevel = 4, star = 1 }] }];
        Click(game, buy);
        Assert.Equal(gems, Ledger.GetResourceSoul);
        Press(game, Controls.Confirm);
        Assert.Equal(gems, Ledger.GetResourceSoul);
        Click(game, buy);
        game.Press("Yes");
        Assert.Equal(gems - Price, Ledger.GetResourceSoul);
        Assert.Equal((true, false, "Berta has joined you!"), (Creation.btnNext.On, Creation.btnTry.On, Notice.txtDes.Text));
        // What is typed next is his name, and the arrows still choose heroes.
        game.Press("OK");
        game.Run(0.6);
        Assert.Equal((true, true), (Creation.ipNamePlayer.Focused, Creation.ipNamePlayer.Suggested));
        // Pressing on sends nobody out: a name was drawn, and he hasn't read it yet.
        game.Application.Input.Bindings = new("Confirm Return");
        // Three presses, 0.6 apart, must not be enough to send out a hero whose drawn name has
        // just appeared.
        foreach (var _ in (int[])[1, 2, 3])
        {
            game.Application.Input.KeyDown("Return");
            game.Application.Input.KeyUp("Return");
            game.Run(0.6);
        }
        Assert.Equal((1, "SelectCharacter"), (Device.listPlayerCreated.Count, Scenes.Current));
        Assert.Matches("^[A-Z][a-z]+ [A-Z][a-z]+$", Creation.ipNamePlayer.Value);
        game.Restart();
        Begin(game);
        // The purchase was saved. The device record is there after Begin, so the camp needn't be
        // opened.
        Assert.True(Device.IsUnlockedHero(1));
    }

    /// <summary>Each click made him wait anew.</summary>
    [Fact]
    public void Who_clicks_after_buying_a_hero_sends_him_out_at_once()
    {
        using var game = Enter("Alden");
        Press(game, "New");
        Press(game, "Horizontal+");
        // Gives the hero without taking gems, which spares this test the won stage and the price.
        Ledger.ReceiveHero(1, isSpendMoney: false);
        game.Press("OK");
        game.Run(0.6);
        // Tapped without Click, which would let a second pass: the hero has to be there at once.
        game.Tap(Creation.btnNext.Below<TapArea>()!.Get<Widget>()!);
        Assert.Equal(2, Device.listPlayerCreated.Count);
    }

    /// <summary>Each press made him wait anew, for ever.</summary>
    [Fact]
    public void Who_presses_on_after_buying_a_hero_sends_him_out_soon()
    {
        using var game = Enter("Alden");
        Press(game, "New");
        Press(game, "Horizontal+");
        Ledger.ReceiveHero(1, isSpendMoney: false);
        game.Press("OK");
        game.Application.Input.Bindings = new("Confirm Return");
        // Counting the runs after the OK, the last press comes at 2.8 here, and at 1.8 where
        // nobody may be sent out yet. The wait has to end between the two, however often he
        // presses.
        for (var press = 0; press < 5; press++)
        {
            game.Application.Input.KeyDown("Return");
            game.Application.Input.KeyUp("Return");
            game.Run(0.7);
        }
        Assert.Equal(2, Device.listPlayerCreated.Count);
    }

    [Theory]
    [InlineData("v")]
    [InlineData("< < <")]
    public void Keys_lead_to_what_a_hero_costs_and_back_to_him(string back)
    {
        using var game = Enter("Alden");
        Press(game, "New");
        // Leads from the choice of heroes to the button that sells for gems. Both ways back must
        // end on the choice with the same hero, so the steps to the left may not turn to another
        // one.
        game.Keys("> > ^ > >");
        Assert.Equal(Creation.purchaseCharacter.btnBuyGem, Focus.Leading!.Target!.Object);
        var chosen = Creation.heroId;
        game.Keys(back);
        Assert.Equal((chosen, true), (Creation.heroId, Focus.Leading.Target.Chosen));
    }

    [Fact]
    public void A_hero_who_comes_for_money_while_the_question_stands_costs_no_gems()
    {
        using var game = Enter("Alden");
        // Without the won stage the click on the price would be refused, and there would be no
        // question to leave open.
        Device.listDataMap = [new() { listDataState = [new() { mapLevel = 4, star = 1 }] }];
        Ledger.AddResource(TypeResources.Resources, Soul, Price);
        Press(game, "New");
        Press(game, "Horizontal+");
        Click(game, Creation.purchaseCharacter.btnBuyGem);
        var gems = Ledger.GetResourceSoul;
        // The hero arrives while the question is open. One Confirm afterwards must leave no notice
        // and the same number of gems.
        Ledger.ReceiveHero(1, isSpendMoney: false);
        Press(game, Controls.Confirm);
        Assert.Equal((gems, false), (Ledger.GetResourceSoul, Notice.IsOpen));
    }

    /// <summary>A name that he had typed before is still there: a drawn one stood in its place, and stayed for good.</summary>
    [Fact]
    public void A_try_leads_back_to_the_hero_that_was_tried()
    {
        using var game = Enter("Alden");
        Press(game, "New");
        Creation.ipNamePlayer.Value = "Ada Bell";
        Press(game, "Horizontal+");
        // On a locked hero Confirm begins a trial, where it would send out an unlocked one.
        Press(game, Controls.Confirm);
        game.RunUntil(() => Scenes.Current == "gameplayHeroTryingMode", 5);
        Assert.Equal(1, ManagerModeBase.Instance.mController!.id);
        Back(game);
        Assert.Equal((true, 1, false), (Camp.createWindow.On, Creation.heroId, Hub.isTryingHero));
        Press(game, "Horizontal-");
        Assert.Equal("Ada Bell", Creation.ipNamePlayer.Value);
    }

    /// <summary>Of whatever had begun, the player sees the end when he comes back.</summary>
    [Fact]
    public void Nothing_stands_still_half_way_when_the_player_looks_elsewhere()
    {
        using var game = Enter("Alden");
        Device.listPlayerCreated[0].dataPlayer!.rebirthLevel = 2;
        Go(game);
        Press(game, "New");
        Creation.playerDataIndex.Index = 2;
        var wheel = Creation.skills;
        wheel.skillDataIndex.Index = 1;
        // Two frames leave the turn of the wheel unfinished, and the click on the price starts the
        // lock's effect. The page is then left in the middle of both.
        game.Frames(2);
        Creation.OnClickBuyGem();
        Press(game, Controls.Back);
        Assert.True(Shines());
        Press(game, "New");
        Assert.False(Creation.unlock.On || Shines());
        // The wheel must have arrived at skill 1 and show its name, although it was hidden on the
        // way.
        Assert.Equal(wheel.ItemSkill[1].skill!.Name, wheel.nameSkill.Text);

        var figure = wheel.figure!;
        wheel.skillDataIndex.Index = 2;
        game.Frames(5);
        // Track 1 is playing the skill's clip by now. Going to another hero and back must end it,
        // not resume it.
        Assert.NotEqual("", figure.Current(1).Clip);
        Creation.playerDataIndex.Index = 0;
        game.Run(1);
        Creation.playerDataIndex.Index = 2;
        game.Run(1);
        Assert.Equal("", figure.Current(1).Clip);

        static bool Shines() => Scenes.FindAll<Picture>().Exists(light => light.Object.Name == "Shine" && light.Shown);
    }

    /// <summary>There is no room to make him yet, and so no page that tells his price.</summary>
    [Fact]
    public void In_a_full_camp_a_tried_hero_can_be_bought()
    {
        using var game = Enter([.. Enumerable.Range(0, UtilityGame.MAX_NUMBER_SLOT).Select(n => $"Hero {n}")]);
        var file = Path.GetTempFileName();
        Till.Open(file);
        // Set by hand to what a finished trial of hero 2 leaves behind when the player wants to
        // buy him. The camp acts on it when Go loads it.
        var trial = DataSceneManager.Instance;
        (trial.heroId, trial.finishTryHero, trial.buyTryHero) = (2, true, true);
        Go(game);
        // Although it is full; and for his price.
        game.Press("Yes");
        game.Press("Yes");
        game.Run(1);
        Assert.True(Device.IsUnlockedHero(2));
        File.Delete(file);
    }

    /// <summary>Nobody sees its button. A trial that never begins costs nothing.</summary>
    [Theory]
    [InlineData(3, false, 2)]
    [InlineData(3, true, 3)]
    [InlineData(0, false, 0)]
    public void Testers_pay_tickets_for_a_trial(int tickets, bool killed, int left)
    {
        using var game = Enter();
        Creation.playerDataIndex.Index = 1;
        game.Run(0.5);
        Assert.False(Creation.btnTryPrice.On);
        // Adds the difference, which may be negative, so that the count is exact: with 5 in hand
        // and 3 wanted, it adds -2.
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Skip, tickets - (int)Ledger.GetResourceSkip);
        // Run twice on purpose: two calls in a row may cost one ticket, so 3 become 2.
        Commands.Run("TryPrice");
        Commands.Run("TryPrice");
        game.Run(0.4);
        // The restart comes before the trial scene has begun, and all 3 tickets must still be
        // there. With none in hand neither branch runs, as no trial starts.
        if (killed)
        {
            game.Restart();
            Begin(game);
        }
        else if (tickets > 0)
        {
            game.RunUntil(() => Scenes.Current == "gameplayHeroTryingMode", 5);
            game.Run(1);
            game.Keys("x");
            game.Press("Leave");
            game.Press("Yes");
            game.RunUntil(() => Scenes.Current == "SelectCharacter", 8);
            game.Run(1);
            // After a trial that was played, the restart shows that the spent ticket was saved as
            // spent.
            game.Restart();
            Begin(game);
        }
        Assert.Equal(left, Ledger.GetResourceSkip);
    }
}
