using static Game.TypeResourcesValue;
using static Game.TypeWindowInMainMenu;

/// <summary>An evening in the arena, as the player lives it: by keys, and with the server that comes along.</summary>
public sealed class ArenaEveningTests : IDisposable
{
    const int Level = 35, Longest = 30;

    readonly Player player = Player.InMenu(Level);

    public ArenaEveningTests()
    {
        player.Win(stages: 45);
        player.SetLevel(Level);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        player.Hero.namePVP = "Tester";
        player.Hub.controlUpdatePlayerData.ClearOldData();
        player.Hub.controlUpdatePlayerData.CheckAndUpdatePlayerData();
        ComeBack();
    }

    public void Dispose() => player.Dispose();

    static ControlUIPVPMainMenu Arena => Menu.controlUIPvpMainMenu!;
    static TypeWindowInMainMenu Front => Navigator.currentWindow;

    void Until(Func<bool> test) => player.Game.RunUntil(test, Longest);

    /// <summary>Offers may wait for him.</summary>
    void ComeBack()
    {
        player.EnterMenu();
        player.Game.Run(2);
        while (Front != TypeWindowInMainMenu.None) player.Game.Keys("x");
    }

    void Enter()
    {
        player.Game.Press("Rivals");
        player.Game.Keys("!");
        Until(() => Arena.IsOpened);
        player.Game.Run(2);
    }

    void Meet()
    {
        player.Game.Keys("!");
        Until(() => Arena.typePopup == TypePVPPopup.Vs);
        player.Game.Run(1);
    }

    static bool HasMusic => SoundManager.Instance.GetAudioBGM() > SoundManager.Instance.GetAudioMinVol();

    void Fight(bool isWon)
    {
        player.Game.Keys("!");
        player.Game.Run(0.3);
        Assert.False(HasMusic);
        Until(() => Scenes.Current == "gameplayPVPMode" && ManagerModeBase.Instance is ManagerPVPMode { mController.isControl: true });
        ((ManagerPVPMode)ManagerModeBase.Instance).GameOver(isEnemy: isWon);
        player.Game.Run(8);
        Assert.True(HasMusic);
    }

    void Return()
    {
        player.Game.Keys("!");
        Until(() => Scenes.Current == "mainMenu" && Arena.IsOpened);
        player.Game.Run(2);
    }

    [Fact]
    public void Behind_the_gate_it_is_quiet_until_somebody_comes_or_the_fight_begins()
    {
        const float silence = -80;
        var own = SoundManager.Instance.initCurrBGM;
        Enter();
        player.Game.Keys("!");
        Assert.Equal(silence, SoundManager.Instance.GetAudioBGM());
        Until(() => Arena.typePopup == TypePVPPopup.Vs);
        player.Game.Run(1);
        Assert.Equal(own, SoundManager.Instance.GetAudioBGM());
        player.Game.Keys("!");
        Until(() => Scenes.Current == "gameplayPVPMode");
        Assert.Equal(silence, SoundManager.Instance.GetAudioBGM());
        Until(() => ManagerModeBase.Instance is ManagerPVPMode { mController.isControl: true });
        player.Game.Run(2);
        Assert.Equal(own, SoundManager.Instance.GetAudioBGM());
    }

    [Fact]
    public void From_the_signpost_to_a_won_fight_and_to_the_prize_of_the_week_which_comes_once()
    {
        Enter();
        Meet();
        var stamina = player.Has(Stamina);
        Fight(isWon: true);
        Assert.Equal(stamina - 15, player.Has(Stamina));
        Assert.Equal((1020, 1, false), (player.Hero.EloWeek, player.Hero.battleWin, player.Hero.isPlayingBattlePVP));
        Return();
        Assert.Equal((PVPMainMenu, TypePVPPopup.Leaderboard), (Front, Arena.typePopup));
        Assert.Equal("1020", Arena.controlLeaderBoard.listItemLeaderboardPVP[^1].lbElo.Text);

        // A board stays good for a while. The next one is a record, but one win leads past nobody who fights well.
        player.Game.Run(40);
        ComeBack();
        Enter();
        Assert.InRange(GameCounter.Instance.allTimeCounterData.bestPVPRank, 50, 150);

        // However late he comes back: it is the week in which he fought.
        player.Game.Later(TimeSpan.FromDays(21));
        ComeBack();
        var gems = player.Has(Soul);
        Enter();
        Assert.Equal((RewardPVP, "1020", 1000), (Front, Menu.controlUIPvpReward!.lbElo.Text, player.Hero.EloWeek));
        Assert.Equal("(5/1 - 12/1)", Menu.controlUIPvpReward.lbTime.Text);
        var rank = int.Parse(Menu.controlUIPvpReward.lbTitle.Text.Split(' ')[^1]);
        Assert.Equal($"Well fought! You have reached rank {rank}.", Menu.controlUIPvpReward.lbDescription.Text);
        Assert.Equal(ObjectDataManager.Instance.managerPvpData.PrizeOf(rank)!.listPrizeResources[0].value, player.Has(Soul) - gems);

        Assert.InRange(GameCounter.Instance.allTimeCounterData.bestPVPRank, 50, rank);

        gems = player.Has(Soul);
        player.ReturnKilled();
        ComeBack();
        Assert.Equal(gems, player.Has(Soul));
        Enter();
        Assert.Equal((PVPMainMenu, gems), (Front, player.Has(Soul)));
    }

    /// <summary>Their cards only tell what they do to monsters.</summary>
    [Fact]
    public void The_rules_say_that_jewels_do_less_here()
    {
        Enter();
        player.Game.Press("Rules");
        Assert.Contains("Against heroes, many trinkets do less", PopupManager.Instance.popupInfo!.txtDes.Text);
    }

    [Fact]
    public void Who_presses_twice_has_the_prize_of_a_week_once()
    {
        player.Hero.sessionPVP = 1;
        var gems = player.Has(Soul);
        Arena.CalculatorPanelPvpMainMenu();
        Arena.CalculatorPanelPvpMainMenu();
        Until(() => Arena.IsOpened);
        Assert.Equal(gems + 10, player.Has(Soul));
    }

    /// <summary>The others are only names.</summary>
    [Fact]
    public void The_first_three_show_how_they_are_built()
    {
        Enter();
        var rows = Arena.controlLeaderBoard.listItemLeaderboardPVP;
        for (var place = 0; place < 3; place++)
        {
            rows[place].Get<Button>()!.Press();
            player.Game.Run(1);
            var view = Menu.fightDataView!;
            Assert.Equal((FightData, rows[place].lbName.Text, false), (Front, view.txtName.Text, view.buttonFight.Shown));
            player.Game.Keys("x");
            player.Game.Run(1);
            Assert.Equal((PVPMainMenu, TypePVPPopup.Leaderboard), (Front, Arena.typePopup));
        }
        Assert.All(rows.Skip(3), row => Assert.Null(row.Get<Button>()));
    }

    /// <summary>His own name will do. One that somebody has, or nobody could say, is asked for.</summary>
    [Theory]
    [InlineData("Halfmoon", true)]
    [InlineData("Q", false)]
    [InlineData("", false)]
    public void Who_comes_for_the_first_time_has_a_name(string own, bool isFree)
    {
        var name = own == "" ? LocalServer.People.Names.First() : own;
        (player.Hero.Name, player.Hero.namePVP) = (name, "");
        player.Game.Press("Rivals");
        player.Game.Keys("!");
        if (!isFree)
        {
            Until(() => Front == InputNamePVP);
            var window = Menu.controlUiNamePVP!;
            window.txtNamePVP.Value = "Q";
            player.Game.Press("OK");
            Assert.Equal(UtilityGame.NameInvalid, window.txtNotification.Text);
            window.txtNamePVP.Value = "Halfmoon";
            Assert.Equal("", window.txtNotification.Text);
            player.Game.Press("OK");
        }
        Until(() => Arena.IsOpened);
        Assert.Equal(("Halfmoon", "Halfmoon", 1000), (player.Hero.Name, player.Hero.namePVP, player.Hero.EloWeek));
        player.Game.Run(1);
        Meet();
        Assert.Contains(Arena.controlVs.enemyItem.lbName.Text, LocalServer.People.Names);
    }

    /// <summary>And is led to where the new one is.</summary>
    [Fact]
    public void Who_has_an_old_version_is_told_so()
    {
        FBManager.Instance.StorePage = "https://store.example/duskroad";
        Web.Answer(Routes.Join.Path, Reply.Of("""{"er":407}"""));
        player.Game.Press("Rivals");
        player.Game.Keys("!");
        Until(PopupManager.Instance.IsNotificationOpening);
        player.Game.Press("OK");
        Assert.Contains("store.example", PopupManager.Instance.controlNotification.txtDes.Text);
    }

    /// <summary>He reads it as often as he comes, and once that he is welcome again. Where the server only fails, nobody is accused.</summary>
    [Fact]
    public void Who_is_banned_is_told_so_and_when_it_is_over()
    {
        player.Game.Application.Host.ForDevelopers = true;
        Config.Instance!.AdminPassword = "lamp oil";
        Order(Routes.Ban);
        Assert.Equal((UtilityGame.BannedUser, UtilityGame.BannedUser), (Told(), Told()));
        player.ReturnKilled();
        ComeBack();
        Config.Instance!.AdminPassword = "lamp oil";
        Order(Routes.Unban);
        Assert.Equal(UtilityGame.Unban, Told());
        Until(() => Arena.IsOpened);
        player.Game.Keys("x");
        Enter();
        player.Game.Keys("x");
        Web.Answer(Routes.Join.Path, Reply.Of("""{"er":404}"""));
        Assert.Equal(UtilityGame.DisconnectServer, Told());

        void Order(Route<Answer> order) => ServerManager.Instance.Ask(order, static (code, _) => Assert.Equal(Answer.Good, code), ("id", player.Hero.GetPVPId()));

        string Told()
        {
            Arena.CalculatorPanelPvpMainMenu();
            Until(PopupManager.Instance.IsNotificationOpening);
            var text = PopupManager.Instance.controlNotification.txtDes.Text;
            player.Game.Keys("!");
            player.Game.Run(1);
            return text;
        }
    }

    /// <summary>It costs as much as a defeat with its bets, and only once.</summary>
    [Fact]
    public void Who_kills_the_game_before_the_fight_has_lost_it()
    {
        player.Put(Gold, 5000);
        Enter();
        Meet();
        Arena.controlVs.AddBetGold();
        player.ReturnKilled();
        ComeBack();
        Enter();
        player.Game.Keys("!");
        Assert.Equal((985, 4900L, TypePVPPopup.Leaderboard), (player.Hero.EloWeek, player.Has(Gold), Arena.typePopup));
        player.Game.Keys("!");
        Meet();
        Assert.Equal((985, 4900L), (player.Hero.EloWeek, player.Has(Gold)));
    }

    /// <summary>Until the hero has control nothing is lost. From then on whoever leaves has lost, with his bet.</summary>
    [Theory]
    [InlineData(false, 1000, 5000)]
    [InlineData(true, 985, 4900)]
    public void A_fight_that_never_began_costs_nothing(bool hasBegun, int points, int gold)
    {
        player.Put(Gold, 5000);
        Enter();
        Meet();
        Arena.controlVs.AddBetGold();
        var stamina = player.Has(Stamina);
        player.Game.Keys("!");
        Until(() => ManagerModeBase.Instance is ManagerPVPMode { controlUIReadyFight.Shown: true });
        if (hasBegun) Until(() => ManagerModeBase.Instance is ManagerPVPMode { mController.isControl: true });
        player.Game.Frames(2);
        player.ReturnKilled();
        ComeBack();
        PopupManager.Instance.CloseNotificationPopUp(true);
        Assert.Equal(hasBegun ? stamina - 15 : stamina, player.Has(Stamina));
        Enter();
        player.Game.Keys("!");
        player.Game.Run(5);
        Assert.Equal((points, gold), (player.Hero.EloWeek, player.Has(Gold)));
    }

    /// <summary>Who lacks gold for his bet finds the shop in the arena: its cross and its keys lead back to the two.</summary>
    [Fact]
    public void The_shop_comes_into_the_arena()
    {
        player.Put(Gold, 5000);
        Enter();
        Meet();
        Arena.controlVs.AddBetGold();
        player.Put(Gold, 100);
        for (var press = 0; press < 3; press++) Arena.controlVs.AddBetGold();
        player.Game.Run(1);
        Assert.Equal((Shop, TypeTabShop.Package, true), (Front, Menu.controlShop!.typeShopSelect, Arena.IsOpened));
        player.Game.Keys("x");
        player.Game.Run(1);
        Assert.Equal((PVPMainMenu, true, 100), (Front, Arena is { controlVs.Shown: true, typePopup: TypePVPPopup.Vs }, player.Has(Gold)));
        player.Game.Keys("x");
        player.Game.Press("Yes");
        player.Game.Run(2);
        Assert.Equal((990, TypePVPPopup.Leaderboard), (player.Hero.EloWeek, Arena.typePopup));
    }

    /// <summary>Each way out asks what the cross asks; back leads to the two again.</summary>
    [Theory]
    [InlineData("No", 1000, true)]
    [InlineData("Yes", 990, false)]
    public void The_shop_is_no_way_out_of_a_fight(string answer, int points, bool waits)
    {
        player.Put(Gold, 5000);
        Enter();
        Meet();
        Arena.controlVs.AddBetGold();
        Menu.controlShop!.OpenPanelShopPackage();
        player.Game.Press("Gear");
        player.Game.Press(answer);
        player.Game.Run(1);
        Assert.Equal((waits ? Shop : Update, points, waits), (Front, player.Hero.EloWeek, player.Hero.isPlayingBattlePVP));
        player.Game.Keys("x");
        player.Game.Run(1);
        Assert.Equal((waits, 5000), (Arena.controlVs.Shown, player.Has(Gold)));
    }

    [Fact]
    public void Who_leaves_an_opponent_pays_and_meets_a_stranger_next()
    {
        Enter();
        Meet();
        player.Game.Keys("x");
        player.Game.Press("Yes");
        Until(() => Arena.typePopup == TypePVPPopup.Leaderboard);
        player.Game.Run(1);
        Assert.Equal((990, false), (player.Hero.EloWeek, player.Hero.isPlayingBattlePVP));
        Meet();
        Assert.DoesNotContain(Arena.controlVs.enemyItem.lbName.Text, LocalServer.People.Names);
        Assert.InRange(int.Parse(Arena.controlVs.enemyItem.lbLevel.Text), Level - 3, Level + 3);
    }

    /// <summary>Escape and "Yes", while the gate still opens.</summary>
    [Fact]
    public void Who_leaves_in_a_hurry_finds_the_board()
    {
        Enter();
        player.Game.Keys("!");
        Until(() => Arena.typePopup == TypePVPPopup.Vs);
        Controls.Tap(Controls.Back);
        player.Game.Frames(2);
        PopupManager.Instance.controlNotification.ClickBtnYes();
        player.Game.Run(2);
        Assert.Equal((990, TypePVPPopup.Leaderboard, false), (player.Hero.EloWeek, Arena.typePopup, Arena.controlFinding.Object.On));
    }

    /// <summary>He couldn't fight him, and leaving costs points.</summary>
    [Fact]
    public void Who_lacks_the_stamina_for_a_fight_meets_nobody()
    {
        Enter();
        player.Put(Stamina, 14);
        player.Game.Keys("!");
        player.Game.Run(5);
        Assert.Equal((TypePVPPopup.Leaderboard, PopupType.BuyItem, false), (Arena.typePopup, PopupManager.Instance.currentPopup, player.Hero.isPlayingBattlePVP));
        player.Game.Press("OK");
        player.Game.Keys("x");
        Assert.Equal((ArenaMode, 1000), (Front, player.Hero.EloWeek));
    }

    /// <summary>Two are free, each costs points.</summary>
    [Fact]
    public void Another_opponent_costs_gems_from_the_third_on()
    {
        player.Put(Soul, 12);
        Enter();
        Meet();
        for (var (next, gems) = (1, new long[] { 12, 12, 2 }); next <= gems.Length; next++)
        {
            Arena.OnClickFindNext();
            player.Game.Run(3);
            Assert.Equal((gems[next - 1], 1000 - 5 * next), (player.Has(Soul), player.Hero.EloWeek));
        }
        Arena.OnClickFindNext();
        player.Game.Run(3);
        Assert.Equal((2L, 985, TypePVPPopup.Vs), (player.Has(Soul), player.Hero.EloWeek, Arena.typePopup));
    }

    /// <summary>Nobody knows the price then. The player may ask once more.</summary>
    [Fact]
    public void Another_opponent_waits_for_the_time_of_the_server()
    {
        Enter();
        Web.Answer(Routes.Time.Path, Reply.Failed("gone"));
        Meet();
        Arena.OnClickFindNext();
        player.Game.Run(1);
        Assert.Equal((TypePVPPopup.Vs, 1000), (Arena.typePopup, player.Hero.EloWeek));
        var time = System.Text.Encoding.UTF8.GetBytes($"{{\"er\":200,\"ti\":\"{Clock.Utc:yyyyMMddHHmmss}\"}}");
        Web.Answer(Routes.Time.Path, new Reply { Status = 200, Bytes = time });
        player.Game.Press("Yes");
        player.Game.Run(1);
        player.Game.Press("Yes");
        player.Game.Run(4);
        Assert.Equal((TypePVPPopup.Vs, 995), (Arena.typePopup, player.Hero.EloWeek));
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(200, "{\"er\":404}")]
    [InlineData(200, "{\"er\":200,\"na\":\"Nobody\",\"dt\":\"rubbish\"}")]
    [InlineData(200, "rubbish")]
    public void Whatever_the_server_says_the_gate_opens_again(int status, string answer)
    {
        Enter();
        var reply = new Reply { Status = status, Error = status == 0 ? "gone" : "", Bytes = System.Text.Encoding.UTF8.GetBytes(answer) };
        Web.Answer(Routes.Matching.Path, _ => reply);
        player.Game.Keys("!");
        player.Game.Run(4);
        Assert.Equal((TypePVPPopup.Leaderboard, false, true), (Arena.typePopup, Arena.controlFinding.Object.On, HasMusic));
        Assert.True(PopupManager.Instance.IsNotificationOpening());
        Assert.False(player.Hero.isPlayingBattlePVP);
    }

    /// <summary>Whoever comes after the work finds the arena as ever, and how long its week lasts.</summary>
    [Fact]
    public void After_work_on_the_server_the_week_goes_on()
    {
        ServerManager.Instance.isMaintain = true;
        ServerManager.Instance.endOfWeek = default;
        Enter();
        Assert.StartsWith("Ends in ", Arena.lbTime.Text);
        Meet();
        ServerManager.Instance.isMaintain = true;
        Arena.OnClickFight();
        player.Game.Run(1);
        Assert.Equal((false, false, 1000), (Arena.IsOpened, player.Hero.isPlayingBattlePVP, player.Hero.EloWeek));
    }

    [Fact]
    public void An_answer_that_comes_too_late_changes_nothing()
    {
        Enter();
        var config = Config.Instance;
        Config.Instance = null;
        player.Game.Keys("!");
        player.Game.Run(12);
        Assert.Equal((TypePVPPopup.Leaderboard, false), (Arena.typePopup, Arena.controlFinding.Object.On));
        Assert.True(PopupManager.Instance.IsNotificationOpening());
        Config.Instance = config;
        player.Game.Run(3);
        Assert.Equal((TypePVPPopup.Leaderboard, false), (Arena.typePopup, player.Hero.isPlayingBattlePVP));
    }

    [Fact]
    public void Without_stamina_nobody_fights_and_nothing_is_taken()
    {
        Enter();
        Meet();
        player.Put(Stamina, 14);
        player.Game.Keys("!");
        player.Game.Run(1);
        Assert.Equal((14L, TypePVPPopup.Vs, false), (player.Has(Stamina), Arena.typePopup, PopupManager.Instance.IsAllPopupClose()));
    }
}
