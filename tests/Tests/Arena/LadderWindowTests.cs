/*
 * Climbs the ladder through the windows of the menu: opening it, fighting, seasons and their
 * prizes, the shop, the list of the group, and servers that fail or come late. Open shows the
 * ladder, Begin starts the fight from it and End finishes the fight and comes back to the window.
 * Win tells the server of wins without fights, which is how the tests reach a rank quickly.
 * Seasons change by moving the clock two days and entering the menu again. Ladder and Fight are
 * looked up at each use, because the scenes behind them are replaced on the way.
 */
using System.Text.RegularExpressions;
using static Game.TypeResourcesValue;

/// <summary>The ladder as players climb it.</summary>
public sealed class LadderWindowTests : IDisposable
{
    const int Level = 20;

    /// <summary>
    /// A name for a file that needn't exist. Just the test from the signpost uses it, and deleting
    /// a missing file does no harm.
    /// </summary>
    readonly string profile = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
    readonly Player player = Player.InMenu(Level);

    public LadderWindowTests()
    {
        player.Win(stages: 30);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        // The menu is entered once more, so that it is built with the stages won and the account
        // logged in.
        player.EnterMenu();
    }

    public void Dispose()
    {
        player.Dispose();
        File.Delete(profile);
    }

    static ControlUILadder Ladder => Menu.controlUiLadder!;
    static ManagerLadderMode Fight => (ManagerLadderMode)ManagerModeBase.Instance;

    string Next => Ladder.characters[0].nameOther.Text;

    void Open()
    {
        // The name is set first, so that the ladder doesn't stop to ask for one.
        player.Hero.namePVP = player.Hero.Name;
        Ladder.Calculator();
        player.Game.RunUntil(() => Ladder.IsOpened, 5);
        player.Game.Run(0.5);
    }

    void Begin()
    {
        player.Game.Keys("!");
        // Waiting for control and not just for the manager means that the fight has really begun.
        // The test of turns that come back depends on stopping before this point.
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerLadderMode { mController.isControl: true }, 30);
    }

    void End(bool isWin)
    {
        Fight.GameOver(isEnemy: isWin);
        player.Game.RunUntil(() => Fight.canBackToMenu, 10);
        player.Game.Run(0.5);
        Fight.LeaveToWindow();
        // While scenes change there may be no menu to ask for its ladder, so that is checked
        // first.
        player.Game.RunUntil(() => !SceneMainMenu.IsNull && Ladder.IsOpened, 30);
        player.Game.Run(0.5);
    }

    /// <summary>The server hasn't told them yet.</summary>
    [Fact]
    public void Nobody_can_be_chosen_before_he_is_there()
    {
        Ladder.SelectNext();
        Ladder.SelectRowDashboard(1);
        Assert.Equal(0, Ladder.Chosen);
    }

    /// <summary>By keys alone: the sign, the hub, a profile, a name, a won fight, a lost one, and the next opponent.</summary>
    [Fact]
    public void From_the_signpost_to_the_next_opponent()
    {
        player.Device.isLoggedGoogle = false;
        SocialManager.Instance.Service = new StandIns.LocalProfile(profile);
        player.Game.Press("Rivals");
        // Two presses with time between them lead through the windows for the profile and for the
        // name.
        for (var press = 0; press < 2; press++)
        {
            player.Game.Keys("!");
            player.Game.Run(1.5);
        }
        Assert.True(player.Device.isLoggedGoogle);
        player.Game.RunUntil(() => Ladder.IsOpened, 5);
        Assert.Equal((player.Hero.Name, 50), (player.Hero.namePVP, player.Hero.NumberTurnLadderAvailable));
        var first = Next;
        Begin();
        Assert.Equal(first, Fight.dataEnemy.n);
        End(isWin: true);
        // The win costs one of 50 turns and brings 5 points and another opponent. The defeat after
        // it brings 2 more, which makes 7, and leaves the same opponent waiting.
        Assert.Equal((49, 5, "1/10"), (player.Hero.NumberTurnLadderAvailable, player.Has(LadderPoint), Ladder.winsToNext.Text));
        Assert.NotEqual(first, Next);

        var second = Next;
        Begin();
        End(isWin: false);
        Assert.Equal((second, 48, 7), (Next, player.Hero.NumberTurnLadderAvailable, player.Has(LadderPoint)));
        player.Game.Keys("x");
        Assert.False(Ladder.IsOpened);
    }

    /// <summary>The tenth win lifts to the next rank, and the end of the fight shows it, however late the server answers.</summary>
    [Fact]
    public void A_victory_shows_the_new_rank()
    {
        Open();
        // Nine wins go straight to the server, so the fight below is the tenth. The game's copy of
        // the group doesn't know them and has to be forgotten before the menu asks again.
        Win(9);
        ServerModuleLadder.ForgetGroup();
        player.EnterMenu();
        Open();
        Begin();
        Fight.GameOver(isEnemy: true);
        player.Game.RunUntil(() => Fight.canBackToMenu, 10);
        var steps = Scenes.Find<ControlUIWinLoseLadder>()!.steps;
        var ranks = steps.ranks;
        // At first the rank above still has the common width, though the count already starts
        // again at 0/10. Two seconds later it has grown to the size of the own rank and the old
        // one has shrunk.
        Assert.Equal((ranks.size, "0/10"), (ranks.Of(1).Width, steps.wins.Text));
        player.Game.Run(2);
        Assert.Equal((ranks.size, ranks.ownSize, 0), (ranks.Of(0).Width, ranks.Of(1).Width, ranks.links[1].Value));
    }

    /// <summary>He reads what happened, and the turn is still his.</summary>
    [Fact]
    public void A_fight_that_cant_begin_costs_no_turn()
    {
        Open();
        player.Game.Expect("NullReferenceException");
        var group = Ladder.AllGroupDataLadder.ldtu;
        (var first, group[0].dt) = (group[0].dt, null!);
        Ladder.FightClick();
        player.Game.Run(1);
        Assert.Equal((50, 0, Localize.Text("error_anything")),
            (player.Hero.NumberTurnLadderAvailable, player.Hero.ladderFight, PopupManager.Instance.controlNotification.txtDes.Text));
        group[0].dt = first;
        // This press closes the message; the one in Begin starts the fight.
        player.Game.Keys("!");
        Begin();
    }

    /// <summary>
    /// Each win names another beaten opponent, "league0", "league1" and so on, so that none is
    /// taken for a repetition.
    /// </summary>
    void Win(int fights)
    {
        var group = Ladder.Standing;
        for (var i = 0; i < fights; i++)
            ServerManager.Instance.ModuleLadder.UpdateWinLose(Records.Write(new WinLoseUpdate { id = group.id, did = $"league{i}" }), _ => { });
        player.Game.Run(0.5);
    }

    static bool RewardIsOpen => Menu.controlUiLadderReward!.IsOpened;

    /// <summary>However the game ends after it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_season_pays_once(bool killed)
    {
        Open();
        Assert.False(RewardIsOpen);
        Win(12);
        // Bought turns end with the season: 50 are expected afterwards, not 53.
        player.Hero.numTurnBattleLadderBuyOnSeason = 3;
        // Two days are enough for the next season to begin, and entering the menu makes the game
        // ask for it.
        player.Game.Later(TimeSpan.FromDays(2));
        player.EnterMenu();
        Open();
        Assert.True(RewardIsOpen);
        var told = Menu.controlUiLadderReward!;
        Assert.Equal(
            "From Spark to Candle with 12 wins (05/01 - 06/01)",
            $"From {told.lbOldRank.Text} to {told.lbNewRank.Text} with {told.lbTotalWin.Text} wins {told.lbTime.Text}");
        // Of the 12 wins ten went into the new rank, so the next season starts at 2/10.
        Assert.Equal(
            "80 points, 50 turns, rank 1, 2/10 wins",
            $"{player.Has(LadderPoint)} points, {player.Hero.NumberTurnLadderAvailable} turns, rank {Ladder.MyRank}, {Ladder.winsToNext.Text} wins");

        // A kill loses whatever wasn't saved, an orderly return doesn't. In both cases the prize
        // must be marked as paid, or it would come again.
        if (killed) player.ReturnKilled();
        else
        {
            player.Return();
            player.Hub.SelectPlayerStartGame(0);
        }
        player.EnterMenu();
        Open();
        Assert.Equal((80, false), (player.Has(LadderPoint), RewardIsOpen));
    }

    [Fact]
    public void Who_presses_twice_has_the_prize_of_a_season_once()
    {
        Open();
        Win(1);
        player.Game.Later(TimeSpan.FromDays(2));
        player.EnterMenu();
        // The first call is still waiting for its answer when Open makes the second, so two
        // requests are on their way for one prize of 50 points.
        Ladder.Calculator();
        Open();
        Assert.Equal(50, player.Has(LadderPoint));
    }

    /// <summary>The server tells it in one season only.</summary>
    [Fact]
    public void Who_leaves_before_the_prize_of_a_season_comes_has_it_too()
    {
        Open();
        Win(1);
        player.Game.Later(TimeSpan.FromDays(2));
        player.EnterMenu();
        // The server's own book shows when it has told the prize. The player leaves at just that
        // moment, before the window has come up.
        var told = ToldIn();
        Ladder.Calculator();
        player.Game.RunUntil(() => ToldIn() != told, 5);
        Menu.controlUIBottom.PVPOnClick();
        player.Game.Run(1);
        player.Game.Later(TimeSpan.FromDays(2));
        player.EnterMenu();
        Open();
        // One win is worth 50 points, and they must arrive two days later, when the server no
        // longer speaks of that season.
        Assert.Equal(50, player.Has(LadderPoint));

        // Reads the number from the stored text of the server. Without a match the value is an
        // empty string, so a first entry counts as a change too.
        static string ToldIn() => Regex.Match(Preferences.Text("server/LadderBook"), "\"toldIn\":[0-9]+").Value;
    }

    /// <summary>The server tells its time in whole seconds, the game goes on in between.</summary>
    [Fact]
    public void A_reward_tells_its_days_at_any_part_of_a_second()
    {
        Open();
        Win(1);
        // Cuts off the present fraction of a second and adds 0.8, so the clock stands late in a
        // second. The 0.4 after entering the menu then carry it over into the next one, where a
        // careless difference of times could slip by a day.
        player.Game.Later(TimeSpan.FromDays(2.5) - TimeSpan.FromTicks(Clock.Utc.Ticks % TimeSpan.TicksPerSecond) + TimeSpan.FromSeconds(0.8));
        player.EnterMenu();
        player.Game.Later(TimeSpan.FromSeconds(0.4));
        Open();
        Assert.Equal("(05/01 - 06/01)", Menu.controlUiLadderReward!.lbTime.Text);
    }

    /// <summary>They begin on Mondays, Wednesdays and Fridays. The calendar's first Monday has season 0.</summary>
    [Theory]
    [InlineData(0, 1, 3, "(01/01 - 02/01)")]
    [InlineData(1, 2, 5, "(03/01 - 04/01)")]
    [InlineData(2, 3, 8, "(05/01 - 07/01)")]
    [InlineData(1, 5, 12, "(03/01 - 04/01)")]
    public void A_reward_tells_the_days_of_its_season(int season, int present, int begun, string days) =>
        Assert.Equal(days, ControlUILadderReward.Days(season, present, new(2024, 1, begun)));

    [Fact]
    public void The_shop_sells_so_much_a_season_and_more_to_higher_ranks()
    {
        Open();
        Win(1);
        Ladder.OpenShopLadder();
        player.Game.Run(0.5);
        var goods = Ladder.shopLadder.Get<ControlLadderShop>()!.goods;
        // There are no points yet, so the purchase ends in a message.
        goods[1].Buy();
        Assert.True(PopupManager.Instance.IsNotificationOpening());
        PopupManager.Instance.CloseNotificationPopUp(true);
        player.Put(LadderPoint, 1000);
        var tickets = player.Has(Skip);
        // The first goods can be bought twice a season and the fifth need a higher rank, so the
        // third and fourth tries must change nothing. Two purchases cost 120 of the 1000 points
        // and bring 4 tickets, which is 60 points for 2 tickets each.
        foreach (var place in (int[])[1, 1, 1, 4])
        {
            var points = player.Has(LadderPoint);
            goods[place].Buy();
            // Buying just asks; the points go when the question is answered with yes.
            Assert.Equal(points, player.Has(LadderPoint));
            PopupManager.Instance.controlNotification.ClickBtnYes();
            player.Game.Run(0.5);
        }
        Assert.Equal((880, tickets + 4), (player.Has(LadderPoint), player.Has(Skip)));
        Assert.Equal((false, false, "From Candle on"), (goods[1].buttonBuy.On, goods[4].buttonBuy.On, goods[4].quantity.Text));

        // What was bought and how often must be saved at once, or a kill would give the points or
        // the limit back. The new season then opens the goods again.
        player.ReturnKilled();
        Assert.Equal((880, tickets + 4, 2), (player.Has(LadderPoint), player.Has(Skip), player.Hero.countDataBuyShopLadder[1]));
        player.Game.Later(TimeSpan.FromDays(2));
        player.EnterMenu();
        Open();
        Ladder.OpenShopLadder();
        Assert.True(Ladder.shopLadder.Get<ControlLadderShop>()!.goods[1].buttonBuy.On);
    }

    [Fact]
    public void The_board_calls_the_player_by_his_present_name()
    {
        Open();
        // The name changes after the ladder has opened, so the board can't take it from what was
        // loaded then.
        player.Hero.namePVP = "Renamed";
        Ladder.OpenLeaderBoardLadder();
        player.Game.Run(0.5);
        Assert.Equal("Renamed", Ladder.leaderBoard.Get<ControlLadderLeaderBoard>()!.own.nameUser.Text);
    }

    /// <summary>The season goes on; its gift is asked for again the next time.</summary>
    [Fact]
    public void A_lost_fight_ends_no_season_whose_gift_is_late()
    {
        // An empty answer stands for a gift that is late. The defeat must end quietly, without the
        // notice that would send the player out of the ladder.
        Web.Answer("/ladder/get_reward_ladder", Reply.Of(""));
        Open();
        Begin();
        Fight.GameOver(isEnemy: false);
        player.Game.RunUntil(() => Fight.canBackToMenu, 10);
        player.Game.Run(0.5);
        Assert.False(PopupManager.Instance.IsNotificationOpening());
    }

    [Fact]
    public void Where_nobody_waits_there_is_no_fight()
    {
        // A good answer with 50 turns, but a group without opponents: the ladder opens, and the
        // fight can't be started by the button or by the call.
        var nobody = new DataLadderResult { er = Answer.Good, tr = 50, dt = Packed.Write(new AllDataGroupMem()) };
        Web.Answer("/ladder/get_group", Reply.Of(Records.Write(nobody)));
        Open();
        Ladder.FightClick();
        Assert.True(Ladder.IsOpened && !Ladder.fightButton.On);
        Assert.Equal(("", 50), (Ladder.battlePoint.Text, player.Hero.NumberTurnLadderAvailable));
    }

    /// <summary>
    /// The season starts 2 hours and 30 seconds after the server's time. A little later the
    /// countdown shows 02:00:2 and some last digit, which is why the tests compare just the
    /// beginning.
    /// </summary>
    const string SeasonToCome = """{"er":200,"ss":7,"ti":"20260105000000","ts":"20260105020030","te":"20260107000000"}""";

    [Fact]
    public void Before_a_season_the_player_is_told_when_it_begins()
    {
        Web.Answer("/ladder/get_time_ladder", Reply.Of(SeasonToCome));
        Open();
        Assert.StartsWith("02:00:2", Ladder.timeToStart.Text);
        Ladder.FightClick();
        Assert.Equal((true, 50), (Ladder.IsOpened, player.Hero.NumberTurnLadderAvailable));
        // Three hours carry the clock past the start. The open window still holds the old state,
        // so it has to close and tell of the new season.
        player.Game.Later(TimeSpan.FromHours(3));
        player.Game.Run(2);
        Assert.False(Ladder.IsOpened);
        Assert.Equal(Localize.Text("new_season_started"), PopupManager.Instance.controlNotification.txtDes.Text);
    }

    [Fact]
    public void Before_a_season_a_closed_ladder_says_when_it_opens()
    {
        Web.Answer("/ladder/get_time_ladder", Reply.Of(SeasonToCome));
        Web.Answer("/ladder/get_group", Reply.Of("""{"er":401}"""));
        player.Hero.namePVP = player.Hero.Name;
        // Calls Calculator itself, because Open would wait for a window that must not appear here.
        Ladder.Calculator();
        player.Game.RunUntil(PopupManager.Instance.IsNotificationOpening, 5);
        Assert.False(Ladder.IsOpened);
        Assert.Contains("02:00:", PopupManager.Instance.controlNotification.txtDes.Text);
    }

    [Fact]
    public void Nobody_buys_turns_of_a_season_that_is_over()
    {
        Open();
        player.Put(Soul, 500);
        Ladder.BuyTurn();
        player.Game.Run(1);
        // Kept in a local, so that its button can be pressed even after the season has taken the
        // dialog away. That late press must cost no soul and give no turn.
        var dialog = PopupManager.Instance.popupBuyTurn!;
        Assert.True(dialog.IsOpen);
        player.Game.Later(TimeSpan.FromDays(2));
        player.Game.Run(2);
        dialog.Buy();
        Assert.Equal((false, 500, 0), (dialog.IsOpen, player.Has(Soul), player.Hero.numTurnBattleLadderBuyOnSeason));
    }

    /// <summary>They would end with the season.</summary>
    [Fact]
    public void Who_has_beaten_all_is_sold_no_more_turns()
    {
        Open();
        Assert.True(Ladder.buttonTurns.Shown);
        // Marks each opponent of the group as beaten; opening the ladder again makes it decide
        // anew whether turns are on sale.
        foreach (var other in Ladder.AllGroupDataLadder.ldtu) LadderGroup.AddWin(other.dtl.id);
        Open();
        Assert.False(Ladder.buttonTurns.Shown);
    }

    /// <summary>Closing the program in a fight that goes badly saves neither the turn nor the mark.</summary>
    [Fact]
    public void A_fight_that_was_left_counts_as_lost()
    {
        Open();
        Begin();
        player.ReturnKilled();
        LanguageManager.Instance.InitLanguage();
        player.EnterMenu();
        Open();
        // The turn stays spent and the fight is entered as one defeat. The second visit must
        // neither tell it nor take another turn.
        Assert.Equal((Localize.Text("ladder_fight_left"), 49, 1),
            (PopupManager.Instance.controlNotification.txtDes.Text, player.Hero.NumberTurnLadderAvailable, Ladder.Standing.wa));
        PopupManager.Instance.CloseNotificationPopUp(true);
        Ladder.Close();
        player.Game.Run(1);
        Open();
        Assert.Equal((false, 49), (PopupManager.Instance.IsNotificationOpening(), player.Hero.NumberTurnLadderAvailable));
    }

    /// <summary>A free turn comes back as a free one, or he could keep today's for tomorrow.</summary>
    [Theory]
    [InlineData(50, 0, false)]
    [InlineData(0, 3, false)]
    [InlineData(50, 0, true)]
    public void A_turn_without_a_fight_comes_back(int free, int bought, bool isRetry)
    {
        Open();
        (player.Hero.numTurnBattleLadder, player.Hero.numTurnBattleLadderBuyOnSeason) = (free, bought);
        if (isRetry)
        {
            Begin();
            Fight.GameOver(isEnemy: false);
            player.Game.RunUntil(() => Fight.canBackToMenu, 10);
            // The first fight was really lost and its turn stays spent, so the count after it, not
            // 50, is what the retry has to give back.
            var (lost, again) = (Fight, player.Hero.numTurnBattleLadder);
            Fight.Retry();
            player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerLadderMode next && next != lost, 10);
            free = again;
        }
        else
        {
            player.Game.Keys("!");
            // Doesn't wait for control as Begin does: the game has to be killed before the fight
            // itself begins.
            player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerLadderMode, 10);
        }
        player.Game.Run(1);
        // Two starts in a row show that the turn and the message come once and aren't repeated.
        for (var start = 0; start < 2; start++)
        {
            player.ReturnKilled();
            Assert.Equal((free, bought, 0), (player.Hero.numTurnBattleLadder, player.Hero.numTurnBattleLadderBuyOnSeason, player.Hero.ladderFight));
            LanguageManager.Instance.InitLanguage();
            Assert.Equal(start == 0, PopupManager.Instance.TakePostscripts().Contains("You have your turn back."));
        }
    }

    /// <summary>Who is chosen there stands above the fight then; who is beaten waits at the end.</summary>
    [Fact]
    public void The_list_shows_everybody_and_leads_to_each()
    {
        Open();
        var first = Next;
        Begin();
        End(isWin: true);
        Begin();
        End(isWin: false);
        Ladder.OpenGroup();
        player.Game.Run(0.5);
        var page = Ladder.groupInfo.Get<ControlShowInfoGroup>()!;
        Assert.Equal((player.Hero.Name, $"Level {Level}", "1", 1),
            (page.own.nameUser.Text, page.own.level.Text, page.own.win.Text, page.own.hearts.Count(heart => heart.Colour == Colour.White)));
        // Takes a row other than the chosen one, or the click would prove nothing.
        var row = page.list.Object.Children.Select(child => child.Get<LadderInfoRow>()!).First(row => row is { IsSelected: false, Shown: true });
        var name = row.nameUser.Text;
        row.OnClickSelect();
        Assert.Equal((true, name, true), (Ladder.otherInfo.On, Next, Ladder.fightButton.On));

        // Row 49 is the last one, where the opponent beaten first now stands. He can be looked at,
        // but the button for a fight is off.
        Ladder.SelectRowDashboard(49);
        Assert.Equal((first, false), (Next, Ladder.fightButton.On));
    }

    /// <summary>Nobody waits for ever, nothing is lost, and the next try works.</summary>
    [Theory]
    [InlineData("/pvp/valid_join_pvp", "")]
    [InlineData("/ladder/get_time_ladder", "")]
    [InlineData("/ladder/get_time_ladder", """{"er":200,"ts":"soon"}""")]
    [InlineData("/ladder/get_group", "")]
    [InlineData("/ladder/get_group", """{"er":502}""")]
    [InlineData("/ladder/get_group", """{"er":200,"dt":"damaged"}""")]
    public void A_server_that_fails_is_told(string route, string answer)
    {
        Web.Answer(route, Reply.Of(answer));
        player.Hero.namePVP = player.Hero.Name;
        Ladder.Calculator();
        player.Game.RunUntil(PopupManager.Instance.IsNotificationOpening, 5);
        Assert.Equal((false, false), (Ladder.IsOpened, PopupManager.Instance.controlUIWaiting.IsOpen));
        PopupManager.Instance.CloseNotificationPopUp(true);
        // Puts the working local server back in place of the failing answer, so that Open can
        // prove that the failure has left nothing locked and taken no turn.
        LocalServer.InPlace.Open();
        Open();
        Assert.Equal(50, player.Hero.NumberTurnLadderAvailable);
    }
}
