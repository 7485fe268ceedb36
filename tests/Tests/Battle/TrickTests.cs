/*
 * Plays the mode of rounds and wheels from the menu into the arena and back, and checks what a run
 * pays, costs and leaves behind. Most arena tests begin with a hero made nearly unbeatable who
 * plays by himself; they wait for a round or a state, then let him fall, give up or be killed
 * together with the game. Amounts are noted before the end and compared with the purse afterwards,
 * so what belongs to the battle has to be read before the way home. Later tests stay at the
 * request window and check fares, the change of day and tickets that skip rounds.
 */
using static Game.TypeResourcesValue;

/// <summary>One more round, or take what you have?</summary>
public class TrickTests
{
    static ManagerTrickMode Battle => (ManagerTrickMode)ManagerModeBase.Instance;
    static ObjectDataManager Tables => ObjectDataManager.Instance;

    /// <summary>A hero whom nothing can stop plays by himself.</summary>
    static Player InArena()
    {
        // Goes the player's own way through the menu. The base values are raised once the hero
        // obeys, and SetFullHp follows them, since a higher maximum alone need not fill his
        // health. The caller owns the player and disposes of him.
        var player = BeforeRun.InMenu(TypeMode.TrickMode);
        player.Game.Press("Fight");
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerTrickMode { mController.isControl: true }, 10);
        var hero = Battle.mController!;
        hero.autoController.SetAutoPlayer(true);
        hero.stat.health.BaseValue = 1e9f;
        hero.stat.physicalDamage.BaseValue = 1e6f;
        hero.stat.SetFullHp();
        return player;
    }

    /// <summary>
    /// Waits for exactly this round. If the run is already past it, the condition can't come true
    /// any more and the time runs out, so ask for rounds in rising order.
    /// </summary>
    static void PlayUntil(Player player, int round) => player.Game.RunUntil(() => Battle.Round == round, 600);

    /// <summary>
    /// Undoes the strength given by InArena: with attack and health at 1 he hardly hurts anybody
    /// and falls to the monsters. SetFullHp brings his present health down to the new base. Returns
    /// when the result can be left.
    /// </summary>
    static void Fall(Player player)
    {
        Battle.mController!.stat.physicalDamage.BaseValue = 1;
        Battle.mController.stat.health.BaseValue = 1;
        Battle.mController.stat.SetFullHp();
        player.Game.RunUntil(() => Battle.canBackToMenu, 300);
    }

    static long Gold => Ledger.GetResourceGold;

    /// <summary>A material that he finds on the way.</summary>
    const int Mitten = 4;

    /// <summary>
    /// Battle can't be used after this, because the scene has changed. The last step gives the menu
    /// time to do its work before a test reads the purse.
    /// </summary>
    static void GoHome(Player player)
    {
        Battle.BackMenu();
        player.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
        player.Game.Run(1);
    }

    /// <summary>Each end pays its share of what was gathered, and no later start pays again.</summary>
    [Theory]
    [InlineData("take it", 1)]
    [InlineData("x3", 3)]
    [InlineData("unlucky", 0)]
    [InlineData("killed at the result", 1)]
    [InlineData("killed after x3", 3)]
    [InlineData("killed after unlucky", 0)]
    public void A_run_that_plays_itself_through_rounds_is_paid_once(string end, int share)
    {
        using var player = InArena();
        PlayUntil(player, 3);
        Battle.AddAccessory(TypeResources.Materials, Mitten, 5);
        Fall(player);
        // Noted after the fall, when gathering is over, and before a share is chosen. The count of
        // mittens is read from the battle instead of taking the 5 given above, as he may have
        // found more by himself.
        var (before, gathered) = (Gold, Battle.goldEndGame);
        var (mittens, found) = (player.Count(TypeResources.Materials, Mitten), Battle.resourceAccessory[TypeResources.Materials][Mitten]);
        // Whatever comes now, he keeps what he has learned.
        var level = Battle.mController!.Level;
        // In battle the experience has a fraction, while the record keeps whole numbers, hence the
        // rounding down.
        Assert.Equal((level.Lv, Math.Floor(level.ExpCurrent)), (player.Hero.Level, (double)player.Hero.Exp));
        Assert.Equal((true, 3, 3), (gathered > 0, player.Hero.roundBestTrickMode, player.Hero.skipRoundTrickMode));
        if (end.EndsWith("x3")) Battle.RewardSpin(3);
        if (end.EndsWith("unlucky")) Battle.UnLuckySpin();
        // A second decision after the first, which must change nothing. With "x3" the wheel pays
        // three shares and this call no further three; after "unlucky" it still pays none. For
        // "take it" and "killed at the result" it is the first decision and pays one share.
        Battle.RewardSpin(end.StartsWith("killed at") || end == "take it" ? 1 : 3);
        if (end.StartsWith("killed")) Come();
        else GoHome(player);
        // One more start for each row. The rows with "killed" have already come back once, so this
        // is their second time, and whatever was owed must have been paid and struck off by then.
        Come();
        // With 100 gold gathered, "x3" must leave 300 more than before, "unlucky" nothing more.
        // The mark of an open run has to be back at 0, as it is what a later start would go by.
        Assert.Equal((before + share * gathered, mittens + share * found, 0), (Gold, player.Count(TypeResources.Materials, Mitten), player.Hero.exitSurTrickTimeOrRound));
        // A later run that goes on from here begins with what is his.
        Assert.Equal(share > 0 ? gathered : 0, player.Hero.skipGoldTrickMode);

        void Come()
        {
            // Kills the game and starts it at the main menu, where an unfinished run is settled.
            // The frame before lets the last decision take effect.
            player.Game.Frames(1);
            player.ReturnKilled();
            player.Game.Load("mainMenu");
            player.Game.Run(1);
        }
    }

    /// <summary>When he fights at the right end of the field, the board is behind the switches for automatic play.</summary>
    [Fact]
    public void Automatic_play_leaves_room_for_what_the_wheels_have_given()
    {
        using var player = InArena();
        var given = Scenes.Find<Camera>()!.ToScreen(Battle.textMap.Object.ScenePlace + new Vector3(0, 0.14f, 0));
        var button = Battle.controlUI!.autoIcons!.btnAutoAttack!.Get<Widget>()!;
        // Compares a point slightly above the map's text, turned into screen coordinates, with the
        // button's edge on the side of zero, half its height from its middle. The text has to end
        // before that edge.
        Assert.InRange(given.Y, 0, button.Middle.Y - button.Height / 2);
    }

    /// <summary>It stands at the left end of the field, and he has chased somebody to the right one.</summary>
    [Fact]
    public void An_arrow_leads_back_to_the_lever_and_who_has_enough_is_no_loser()
    {
        using var player = InArena();
        var (way, hero) = (Scenes.Find<LeverWay>()!, Battle.mController!);
        // He must stay where he is put: playing by himself he would walk off, and the arrows
        // depend on his place.
        hero.autoController.SetAutoPlayer(false);
        Assert.False(way.left.On || way.right.On);
        hero.SetPosition(hero.Object.ScenePlace with { X = ManagerStateCamera.Instance.posRightGate - 1 });
        player.Game.Run(2);
        // One step from the right gate the lever lies to his left, so the left arrow is lit and
        // the right one isn't. At the start neither was.
        Assert.Equal((true, false), (way.left.On, way.right.On));
        Battle.OnClickGetLost();
        player.Game.Press("Yes");
        player.Game.RunUntil(() => Battle.canBackToMenu, 5);
        Assert.Equal("Enough for today", Battle.controlUI!.controlUIWinLose.lbTitle.Text);
    }

    [Fact]
    public void A_killed_run_is_paid_up_to_its_last_round_and_told_about_once()
    {
        using var player = InArena();
        PlayUntil(player, 3);
        // A running clock shows that the third round's fight has begun. The kill then falls in the
        // middle of a round that isn't finished.
        player.Game.RunUntil(() => Battle.timeToFinish > 0, 60);
        var (before, kept) = (Gold, player.Hero.exitSurTrickGold);
        // The unfinished run is marked with a negative number, here -2 for the two rounds
        // completed while the third is being fought. The window at the next start shows it as "2".
        Assert.Equal((-2, true), (player.Hero.exitSurTrickTimeOrRound, kept > 0));
        player.ReturnKilled();
        Assert.Equal(3, player.Hub.dataAccount!.dataEventHalloween.roundTrickModeHighest);
        LanguageManager.Instance.InitLanguage();
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        Assert.Equal((before + kept, TypeWindowInMainMenu.SurvivalExit, "2"), (Gold, Navigator.currentWindow, Scenes.Find<ControlUISurTrickExit>()!.txtTimeRound.Text));
        // The second start must find the mark cleared: no window opens and the gold stays as it
        // was.
        player.ReturnKilled();
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        Assert.Equal((before + kept, TypeWindowInMainMenu.None), (Gold, Navigator.currentWindow));
    }

    /// <summary>The slot below the pointer is the one that counts, and each comes as often as its table says.</summary>
    [Theory]
    [InlineData("monsters", "Normal 50, Hard 25, Extreme 12.5, Nightmare 12.5")]
    [InlineData("loot", "Fair 12.5, Good 25, Rich 25, Golden 25, Royal 12.5")]
    [InlineData("luck", "x1 50, x2 25, Dark 12.5, x3 12.5")]
    public void Wheels_are_fair(string which, string shares)
    {
        // A share of 50 percent over 4000 turns has a standard deviation of about 0.8 points, so
        // the 2.5 allowed below are some three of them. Fewer turns would need wider bounds, and
        // 12.5 could then hardly be told from its neighbours.
        const int turns = 4000;
        using var player = InArena();
        Battle.mController!.autoController.SetAutoPlayer(false);
        // This wheel works in another way than the two in the field: it is opened as a window, its
        // slot is drawn from the table first and the wheel is then sent there. The others draw
        // inside Rotate and tell the result in Word.
        var luck = ((ControlUITrickMode)ControlUIModeBase.controls!).controlSpinTrickMode;
        var wheel = which == "monsters" ? Battle.spinMap : Battle.spinReward;
        var spin = which == "luck" ? luck.spin : wheel.spin;
        if (which == "luck") luck.Open();
        wheel.Object.On = true;
        player.Game.Frames(2);
        var slots = which == "luck" ? luck.items : wheel.items;
        var seen = new Dictionary<string, int>();
        for (var i = 0; i < turns; i++)
        {
            var drawn = "";
            if (which == "luck")
            {
                var slot = ControlSpinTrickMode.Draw(Tables.spinTrickModeData.data);
                spin.Rotate(slot);
                // A row that isn't a bonus has no multiplier to show and is counted as "Dark", the
                // word its slot bears.
                drawn = Tables.spinTrickModeData.data[slot] is { type: "bonus" } row ? row.value : "Dark";
            }
            else
            {
                wheel.Rotate();
                drawn = wheel.Word;
            }
            seen[drawn] = seen.GetValueOrDefault(drawn) + 1;
            // The first twelve turns run to their end, and the slot that then stands highest must
            // bear the drawn word. The rest are stopped at once, because their result is known
            // from the start and only counted.
            if (i < 12)
            {
                player.Game.RunUntil(() => !spin.spinning, 6);
                Assert.Equal(drawn, slots.MaxBy(slot => slot.txtValue.Object.ScenePlace.Y)!.txtValue.Text);
            }
            else spin.StopSpin();
        }
        foreach (var share in shares.Split(", "))
        {
            // Parsed with the invariant culture, as "12.5" would be misread or refused where a
            // comma parts the decimals.
            var (name, percent) = (share.Split(' ')[0], double.Parse(share.Split(' ')[1], System.Globalization.CultureInfo.InvariantCulture));
            Assert.InRange(100.0 * seen[name] / turns, percent - 2.5, percent + 2.5);
        }
        // The loop above finds a word that was expected and didn't come, since the lookup throws.
        // This line finds one that came and wasn't expected.
        Assert.Equal(shares.Split(", ").Length, seen.Count);
    }

    /// <summary>Neither the back key nor closing the game helps against bad luck.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_has_begun_to_turn_the_lucky_wheel_takes_what_it_says(bool killed)
    {
        using var player = InArena();
        PlayUntil(player, 2);
        Fall(player);
        var (before, gathered) = (Gold, Battle.goldEndGame);
        player.Game.Run(3);
        PopupManager.Instance.CloseCurrentPopup();
        player.Game.Run(1);
        Battle.OpenSpin();
        player.Game.Run(0.5);
        player.Game.Press("Turn");
        player.Game.Run(1);
        // Read shortly after the turn has begun. The purse must already hold the outcome, because
        // neither killing the game nor the back key may change it from here on.
        var paid = Gold;
        // The wheel may give nothing or one, two or three times what was gathered. With 100
        // gathered the purse has grown by 0, 100, 200 or 300, and a sum in between would mean a
        // wrong payment.
        Assert.Contains(paid - before, new[] { 0, gathered, 2 * gathered, 3 * gathered });
        if (killed)
        {
            player.ReturnKilled();
            player.Game.Load("mainMenu");
            player.Game.Run(1);
        }
        else
        {
            Controls.Tap(Controls.Back);
            player.Game.Run(0.5);
            Assert.False(Battle.isLockChange);
            player.Game.Run(8);
            player.Game.Press("Home");
            player.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
        }
        Assert.Equal(paid, Gold);
    }

    /// <summary>
    /// The typed number is brought into the range from 1 to 500: "900" becomes 500, "0" and an
    /// empty field become 1. For somebody who is no tester "37" does nothing and the run stays in
    /// its first round.
    /// </summary>
    [Theory]
    [InlineData("37", true, 37)]
    [InlineData("900", true, 500)]
    [InlineData("0", true, 1)]
    [InlineData("", true, 1)]
    [InlineData("37", false, 1)]
    public void Testers_choose_the_round(string typed, bool isTest, int round)
    {
        using var player = InArena();
        player.Hub.isTest = isTest;
        Battle.cheatRound.Value = typed;
        Battle.CheatRound();
        Assert.Equal(round, Battle.Round);
    }

    [Fact]
    public void Who_has_gathered_nothing_is_offered_no_luck()
    {
        using var player = InArena();
        // Ends the run right after its start, before anything is gathered. OpenSpin must then
        // leave the wheel closed, and the way home must still work.
        Battle.GameOver(false);
        player.Game.RunUntil(() => Battle.canBackToMenu, 10);
        player.Game.Run(3);
        PopupManager.Instance.CloseCurrentPopup();
        Battle.OpenSpin();
        player.Game.Run(0.5);
        Assert.False(((ControlUITrickMode)ControlUIModeBase.controls!).controlSpinTrickMode.IsOpened);
        player.Game.Press("Home");
        player.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
    }

    /// <summary>Gems float as high as he can jump.</summary>
    [Fact]
    public void Who_plays_by_himself_gathers_what_has_fallen_and_then_stands()
    {
        using var player = InArena();
        Battle.boxSpinMap.Lock();
        // The gems fall in turn 3 inside the right and the left edge, odd ones on the right, so he
        // has to cross the field for each. Waiting for the exact count before the next one shows
        // that none is left lying.
        for (var gem = 1; gem <= 6; gem++)
        {
            SmartPool.Spawn(Battle.fieldLoot!.objSoul!, new(gem % 2 == 0 ? AIBase.leftBox + 3 : AIBase.rightBox - 3, 1, 0)).Get<SoulInGame>()!.ThrowSoul(1);
            player.Game.RunUntil(() => Battle.gemEndGame == gem, 8);
        }
        player.Game.Run(5);
        // After some time with nothing left to fetch, his place is taken twice with a pause
        // between. Equal places and the idle clip show that he really stands and doesn't pace to
        // and fro.
        var place = Battle.mController!.positionX;
        player.Game.Run(1);
        Assert.Equal((place, "idle"), (Battle.mController.positionX, Battle.mController.skeletonAnimation!.Current(0).Clip));
    }

    /// <summary>That is the gamble, also for who plays by himself. What strengthens him shows its sign then; health shows its number anyway.</summary>
    [Fact]
    public void Nobody_sees_what_he_drinks_before_he_has_it()
    {
        using var player = InArena();
        Battle.boxSpinMap.Lock();
        HashSet<object> closed = [], taken = [];
        // What a drink holds is left to chance, so more are dropped until five different ones were
        // seen. The bound of 200 turns a kind that doesn't come into a failed comparison instead
        // of an endless loop.
        for (var tries = 0; taken.Count < 5 && tries < 200; tries++)
        {
            var drink = Battle.fieldLoot!.DropBonus(Battle.mController!.Object.ScenePlace + new Vector3(1.5f, 0.5f, 0), isSure: true)!;
            // Notes the look before the drink is taken. The set must end with a single entry,
            // since a second one would mean that picture, height or shine gives the content away.
            closed.Add((drink.look.Sprite, drink.look.Height, drink.shine.Colour));
            player.Game.RunUntil(() => drink.isGone, 8);
            player.Game.Frames(1);
            // Once taken, the picture has changed from the closed one to the content's own. If it
            // still shows "drop_reward", the drink isn't counted and another one is tried.
            if (drink.look.Sprite != "drop_reward") taken.Add((drink.look.Sprite, drink.imgObj is { On: true }));
        }
        Assert.Single(closed);
        Assert.Equivalent(new[] { ("drop_attack", true), ("drop_defence", true), ("potion", false), ("drop_speed", true), ("drop_poison", false) }, taken, strict: true);
    }

    /// <summary>Some fall as they come in, before they are through the gate.</summary>
    [Theory]
    [InlineData(-3)]
    [InlineData(27)]
    public void He_gets_what_monsters_leave_behind_a_gate(float x)
    {
        const int puffling = 12;
        using var player = InArena();
        Battle.boxSpinMap.Lock();
        var monster = Battle.managerMapBase.SpawnPoint.SpawnEnemy(puffling, 1, false);
        // Both places, -3 and 27, lie behind a gate, one on each side, where he can't simply walk
        // up to the loot.
        monster.SetPosition(new(x, 1, 0));
        while (!Battle.listPickup.Any(find => find is SoulInGame)) Battle.fieldLoot!.DropSoul(monster);
        monster.OnDead();
        // Added up after the death, when the coins are out, and before he has gathered them. Coins
        // count by their value and gems by their number, and the wait below asks for exactly these
        // sums.
        var gold = Battle.listPickup.OfType<CoinInGame>().Sum(coin => coin.valueCoin);
        var gems = Battle.listPickup.OfType<SoulInGame>().Count();
        Assert.True(gold > 0);
        player.Game.RunUntil(() => (Battle.goldEndGame, Battle.gemEndGame) == (gold, gems), 8);
    }

    /// <summary>A Thistle Fox with the strength of a Puffling, and in its next life with its own.</summary>
    [Fact]
    public void Who_hits_much_harder_than_he_looks_bears_a_sign()
    {
        const int fox = 9, puffling = 12;
        using var player = InArena();
        Battle.mController!.autoController.SetAutoPlayer(false);
        var spawner = Battle.managerMapBase.SpawnPoint;
        spawner.randomIdEnemy = new() { [fox] = puffling, [puffling] = fox };
        // With the two kinds exchanged, the fox must bear the sign and the puffling not. Without
        // the exchange the fox must be free of it again.
        Assert.False(Warns(puffling));
        Assert.True(Warns(fox));
        spawner.randomIdEnemy = [];
        Assert.False(Warns(fox));

        // Spawns one monster, notes whether its sign is lit and puts it away again. As the fox
        // comes up twice, a sign left burning from its earlier life would show in the last check.
        bool Warns(int kind)
        {
            var monster = spawner.SpawnEnemy(kind, 1, false);
            var warns = monster.posShowLostHp!.Child("Fierce") is { On: true };
            // That light means more health and more gold.
            Assert.DoesNotContain(monster.transRoot!.Children, aura => aura.On);
            monster.SetDeactive();
            return warns;
        }
    }

    /// <summary>While a wheel turns, and in the middle of a fight.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_gives_up_keeps_what_he_has(bool fighting)
    {
        using var player = InArena();
        PlayUntil(player, 2);
        // Picks the moment of giving up: a running fight, or a map wheel that is still turning.
        // The second is the harder case, since the wheel could otherwise go on and begin the next
        // round after the end.
        player.Game.RunUntil(() => fighting ? Battle.timeToFinish > 0 : Battle.spinMap.spin.spinning, 60);
        var before = Gold;
        Controls.Tap(Controls.Back);
        player.Game.Run(0.5);
        player.Game.Press("Leave");
        player.Game.Run(0.5);
        PopupManager.Instance.controlNotification.ClickYes!();
        player.Game.Run(5);
        Assert.Equal((true, 2, false), (Battle.canBackToMenu, Battle.Round, Battle.spinMap.spin.spinning));
        // Taken while the battle is still there. That it is above zero is checked below, as the
        // comparison of the purse would prove little with nothing gathered.
        var gathered = Battle.goldEndGame;
        GoHome(player);
        Assert.Equal((true, before + gathered), (gathered > 0, Gold));
    }

    /// <summary>Three runs a day cost no gems; midnight makes it a new day.</summary>
    [Theory]
    [InlineData(0, 0, "Free", 0)]
    [InlineData(2, 0, "0", 0)]
    [InlineData(3, 0, "40", 40)]
    [InlineData(4, 0, "50", 50)]
    [InlineData(4, 1, "Free", 0)]
    public void Later_runs_of_a_day_cost_gems(int played, int daysAgo, string shown, int fare)
    {
        using var player = BeforeRun.InMenu(TypeMode.TrickMode);
        (player.Hero.countPlayTrickMode, player.Hero.timePlayTrickMode) = (played, new(Clock.Local.AddDays(-daysAgo)));
        // The window works out the fare from the record, so it is closed and opened again after
        // the record has been changed.
        Navigator.CloseToNonePopup();
        player.OpenRequest(TypeMode.TrickMode);
        // The third run of a day is still without cost but shows "0" and not "Free". After three
        // runs the fare is 40, after four 50. Four runs from yesterday count for nothing, and the
        // first of the new day is "Free".
        Assert.Equal(shown, Menu.controlRequestTrickMode!.lbFareValue.Text);
        var souls = Ledger.GetResourceSoul;
        player.Game.Press("Fight");
        Assert.Equal(souls - fare, Ledger.GetResourceSoul);
    }

    /// <summary>He pays what the open window says, and that is the first run of the new day: he had left it open overnight, and paid 50 gems.</summary>
    [Fact]
    public void A_run_past_midnight_counts_for_the_new_day()
    {
        using var player = BeforeRun.InMenu(TypeMode.TrickMode);
        (player.Hero.countPlayTrickMode, player.Hero.timePlayTrickMode) = (4, new(Clock.Local));
        Navigator.CloseToNonePopup();
        player.OpenRequest(TypeMode.TrickMode);
        // Fourteen hours reach the next day if the clock stands at ten in the morning or later.
        // The window stays open meanwhile, so its fare has to be renewed without opening it again.
        player.Game.Later(TimeSpan.FromHours(14));
        player.Game.Run(1);
        Assert.Equal("Free", Menu.controlRequestTrickMode!.lbFareValue.Text);
        var souls = Ledger.GetResourceSoul;
        player.Game.Press("Fight");
        // The count must be 1 for the new day, not 5, and the gems must be untouched.
        Assert.Equal((souls, 1), (Ledger.GetResourceSoul, player.Hero.TrickRunsToday));
    }

    /// <summary>The same where a ticket goes on from the last run's end.</summary>
    [Fact]
    public void A_ticket_past_midnight_costs_no_gems()
    {
        using var player = BeforeRun.InMenu(TypeMode.TrickMode);
        (player.Hero.countPlayTrickMode, player.Hero.timePlayTrickMode, player.Hero.skipRoundTrickMode) = (4, new(Clock.Local), 2);
        player.Put(TypeResourcesValue.Skip, 9);
        Navigator.CloseToNonePopup();
        player.OpenRequest(TypeMode.TrickMode);
        // The ticket window is open before midnight, so it too would hold the old day's fare if it
        // looked just once, at opening.
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.SkipTrickMode);
        player.Game.Later(TimeSpan.FromHours(14));
        player.Game.Run(1);
        var souls = Ledger.GetResourceSoul;
        Scenes.Find<ControlUISkipTrickMode>()!.OnClickSkip();
        Assert.Equal((souls, 1), (Ledger.GetResourceSoul, player.Hero.TrickRunsToday));
    }

    /// <summary>The first round begins with nothing, ticket or not.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void A_ticket_is_sold_only_where_it_skips_something(int fallenIn, bool sold)
    {
        using var player = BeforeRun.InMenu(TypeMode.TrickMode);
        // Set before the window is opened, because the button is shown or hidden by it. Falling in
        // round 1 leaves nothing to skip; from round 2 on a ticket saves something.
        player.Hero.skipRoundTrickMode = fallenIn;
        Navigator.CloseToNonePopup();
        player.OpenRequest(TypeMode.TrickMode);
        Assert.Equal(sold, Scenes.Find<ControlRequestTrickMode>()!.btnSkipBattle.On);
    }

    [Fact]
    public void A_ticket_leads_on_to_the_round_where_the_last_run_has_ended()
    {
        using var player = BeforeRun.InMenu(TypeMode.TrickMode);
        // Describes the end of an earlier run. The ticket must hand round, gold and experience on
        // to the new battle, where they are compared below.
        player.Hero.skipRoundTrickMode = 21;
        player.Hero.skipTimeTrickMode = 900;
        player.Hero.skipGoldTrickMode = 700;
        player.Hero.skipExpTrickMode = 50;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.SkipTrickMode);
        player.Game.Run(0.5);
        var tickets = player.Ledger.GetResourceSkip;
        Scenes.Find<ControlUISkipTrickMode>()!.OnClickSkip();
        // Skipping to round 21 costs three tickets, taken at the click and before the battle has
        // been loaded.
        Assert.Equal(tickets - 3, player.Ledger.GetResourceSkip);
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerTrickMode { mController.isControl: true }, 10);
        Assert.Equal((21, 700, 50), (Battle.Round, Battle.goldEndGame, Battle.expEndGame));
        // The round is drawn with one picture per digit, and unused ones are switched off. Joining
        // the names of those still on gives "2" and "1", so "21".
        Assert.Equal("21", string.Concat(Battle.numberRoundController.digits.Where(digit => digit.Object.On).Select(digit => digit.Sprite)));

        // Who gives up at once has earned nothing, whatever the lucky wheel would have made of it.
        var before = (Gold, player.Hero.Level, player.Hero.Exp);
        Battle.GameOver(false);
        player.Game.RunUntil(() => Battle.canBackToMenu, 10);
        // A wheel that trebles would pay 2100 if it took the 700 brought along for new earnings.
        // That gold was paid after the earlier run, so the purse must not grow.
        Battle.RewardSpin(3);
        GoHome(player);
        // Gold, level and experience are as before, and the 700 and 50 are still kept for a later
        // ticket, so giving up at once costs nothing of them.
        Assert.Equal((before, 700, 50), ((Gold, player.Hero.Level, player.Hero.Exp), player.Hero.skipGoldTrickMode, player.Hero.skipExpTrickMode));
    }
}
