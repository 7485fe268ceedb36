/// <summary>The fastest of a stage, as the league knows them.</summary>
public class RankingTests
{
    /// <summary>
    /// A round counts a million, and a shorter time adds more: 12 rounds in 345 seconds give
    /// 12,000,000 + (100,000 - 345) = 12,099,655. Beyond 100,000 seconds the time adds nothing
    /// instead of taking from the rounds. Round 2,500 is held at 2,147,000,000, which still fits
    /// into an int.
    /// </summary>
    [Theory]
    [InlineData(12, 345, 12_099_655)]
    [InlineData(12, 100_001, 12_000_000)]
    [InlineData(2_500, 10, 2_147_000_000)]
    public void A_trick_run_counts_by_round_then_time(int round, int seconds, int points) =>
        Assert.Equal(points, RankHelper.PointsOfTrick(round, seconds));

    /// <summary>Only for who is signed in; of each hero the best, and on its own stage.</summary>
    [Fact]
    public void The_request_names_the_fastest_of_its_stage()
    {
        using var player = Player.InMenu(10, heroes: 2);
        // Sent before anybody is signed in, so it must leave no trace: the board is empty here,
        // and this time, the best of all, is missing from it later.
        Tell(50);
        Assert.True(Board(player).none.On);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        Tell(90);
        // Stands between a slower and a later, slower time: the best must replace the first and
        // not be replaced by the last.
        Tell(70);
        Tell(80);
        player.Hub.SelectPlayerStartGame(1);
        Tell(65);
        // Hero 1 leads with 65 seconds, or 01:05. Hero 0 appears once, with his best time of 70.
        Assert.Equal(["Hero 1 01:05", "Hero 0 01:10"], Shown(Board(player)));
        Assert.Empty(Shown(Board(player, stage: 1)));
    }

    /// <summary>
    /// Reports for whichever hero is selected at the moment, so tests select the hero first.
    /// </summary>
    static void Tell(int seconds) => RankHelper.SentRankPointToServer(RankType.Campaign, seconds, RankHelper.BoardOf(TypeLevelMap.Normal, 0, 0));

    /// <summary>
    /// Selecting the stage makes the window ask for its ranking, and the short run gives the answer
    /// time to arrive. The view returned is the same at each call with the same menu.
    /// </summary>
    static RankingPVEOut Board(Player player, int stage = 0)
    {
        var request = SceneMainMenu.Instance.controlsUI.controlRequestMap!;
        request.RequestSelectMap(TypeLevelMap.Normal, 0, stage);
        player.Game.Run(0.2);
        return request.rankingPVE;
    }

    /// <summary>
    /// Rows without an entry are switched off and not removed, so they have to be left out here.
    /// The query is lazy and reads the labels when the assertion walks through it.
    /// </summary>
    static IEnumerable<string> Shown(RankingPVEOut board) =>
        board.viewTopPVE.Where(row => row.Object.On).Select(row => $"{row.nameUser.Text} {row.point1.Text}");

    /// <summary>As his brother reads them at the same computer.</summary>
    [Theory]
    [InlineData("Кира")]
    [InlineData("李雷")]
    [InlineData("Zoë")]
    public void Names_stand_there_in_their_own_letters(string name)
    {
        using var player = Player.InMenu(10);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        player.Hero.Name = name;
        Tell(70);
        // From here on another account is looking, so the name has to come from the ranking and
        // not from the reader's own hero.
        player.Device.idGoogle = "4712";
        Assert.Equal([$"{name} 01:10"], Shown(Board(player)));
    }

    [Fact]
    public void Who_has_taken_another_name_stands_there_under_that()
    {
        using var player = Player.InMenu(10);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        Tell(70);
        // The time was sent under the old name, and no new one follows: the entry already there
        // must change its name.
        player.Hub.TakeName("Halfmoon");
        Assert.Equal(["Halfmoon 01:10"], Shown(Board(player)));
    }

    /// <summary>His times would have been hers, and her own ones too slow for the board.</summary>
    [Fact]
    public void A_new_hero_has_no_results_of_one_who_is_gone()
    {
        using var player = Player.InMenu(10, heroes: 2);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        player.Hub.SelectPlayerStartGame(1);
        Tell(70);
        player.Hub.RemovePlayer(1);
        player.Hub.CreateHero(1, "Berta");
        player.Hub.SelectPlayerStartGame(1);
        Tell(80);
        // The old result stays under the old name. Berta has an entry of her own although she took
        // the same place, and her slower 80 seconds weren't held against his 70.
        Assert.Equal(["Hero 1 01:10", "Berta 01:20"], Shown(Board(player)));
    }

    [Theory]
    [InlineData(95, 3)]
    [InlineData(94, 4)]
    public void A_full_board_hears_only_of_who_comes_onto_it(int seconds, int known)
    {
        using var player = Player.InMenu(10);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        var board = RankHelper.BoardOf(TypeLevelMap.Normal, 0, 0);
        // Three entries fill the board, with 95 seconds as the last place.
        foreach (var time in (ReadOnlySpan<int>)[80, 90, 95])
            ServerManager.Instance.UpdateRanking(Records.Write(new UserRanking { tr = (int)RankType.Campaign, id = $"{time}", rp = time, mp = board }));
        SceneMainMenu.Instance.controlsUI.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 0);
        player.Game.Run(0.2);
        RankHelper.SentRankPointToServer(RankType.Campaign, seconds, board);
        var told = 0;
        // Asks for up to 9 entries, more than the board shows, so a fourth one is counted. The
        // answer arrives in a callback, hence the run before the check.
        RankHelper.GetRankData(new() { type = RankType.Campaign, limit = 9, mapId = board }, all => told = all!.users.Count);
        player.Game.Run(0.2);
        // A tie with the last place isn't sent, so 95 leaves three entries, while 94 makes four.
        Assert.Equal(known, told);
    }

    /// <summary>Only who hasn't won the stage can be the first, and only a server that answers knows that nobody has.</summary>
    [Theory]
    [InlineData(false, true, true)]
    [InlineData(true, true, false)]
    [InlineData(false, false, false)]
    public void An_empty_board_invites_whom_it_can(bool isWon, bool answers, bool invites)
    {
        using var player = Player.InMenu(10);
        if (isWon) MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, 0, 3, 40, 40, 0, 0);
        // An empty reply stands for a server that doesn't answer properly; it must not be taken
        // for an empty board.
        if (!answers) Web.Answer(Routes.Ranking.Path, Reply.Of(""));
        var request = SceneMainMenu.Instance.controlsUI.controlRequestMap!;
        request.RequestSelectMap(TypeLevelMap.Normal, 0, 0);
        player.Game.Run(0.2);
        // The invitation needs both an unwon stage and a real answer, so only the first row shows
        // it.
        Assert.Equal(invites, request.rankingPVE is { Object.On: true, none.On: true });
    }

    /// <summary>The furthest first; when the server is silent, the window says so, and the next visit to the menu asks again.</summary>
    [Fact]
    public void The_modes_name_who_came_furthest_through_the_trick_rounds()
    {
        using var player = Player.InMenu(10);
        // The pattern with var keeps the result of a single Open, so that two of its properties
        // are compared without opening the window twice.
        Assert.Equal((false, true), Open() is var empty ? (empty.gridParent.On, empty.none.On) : default);
        // The window asks again only after a new visit to the menu, so each change on the server
        // is followed by one.
        player.EnterMenu();
        foreach (var (name, round, time) in (ReadOnlySpan<(string, int, int)>)[("Ann", 3, 87_655), ("Ben", 2_500, 1), ("Cid", 3, 100)])
            ServerManager.Instance.UpdateRanking(Records.Write(new UserRanking
            {
                tr = (int)RankType.TrickMode, id = name, na = name, rp = RankHelper.PointsOfTrick(round, time),
            }));
        var board = Open();
        // Ben's round and time are shown at their upper bounds with a plus; 1666:39 is 99,999
        // seconds. Cid and Ann share round 3, so 100 seconds, 01:40, come before 87,655, 1460:55.
        // The fourth row has no entry and shows dots.
        Assert.Equal(["Ben 1999+ 1666:39+", "Cid 3 01:40", "Ann 3 1460:55", "...  "],
            board.viewTopTrick.Take(4).Select(row => $"{row.nameUser.Text} {row.point1.Text} {row.point2!.Text}"));
        Web.Answer(Routes.Ranking.Path, Reply.Of(""));
        player.EnterMenu();
        Assert.Equal((false, true), Open() is var silent ? (silent.gridParent.On, silent.textStory.On) : default);
        // Puts the answering server back in place of the empty reply.
        LocalServer.InPlace.Open();
        player.EnterMenu();
        Assert.Equal((true, false), Open() is var back ? (back.gridParent.On, back.textStory.On) : default);

        RankingTrickOut Open()
        {
            Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Mode);
            player.Game.Run(1);
            return Scenes.Find<RankingTrickOut>()!;
        }
    }

    /// <summary>As time passes, the run overtakes one after the other; those behind move down. Each place is celebrated once (*).</summary>
    [Fact]
    public void A_survival_run_climbs_while_it_lasts()
    {
        using var player = Player.InMenu(10);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        foreach (var (name, time) in (ReadOnlySpan<(string, int)>)[("Ann", 300), ("Ben", 200), ("Cid", 100)])
            ServerManager.Instance.UpdateRanking(Records.Write(new UserRanking { id = name, na = name, rp = time }));
        MapLevelManager.Instance.StartSurvival([]);
        // Waits until the hero can be controlled, because the clock is moved by hand afterwards.
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerSurvivalMode { mController.isControl: true }, 20);
        // The hero's 100 seconds only equal Cid's, and a tie doesn't overtake. At 101 he takes the
        // third row and Cid drops out; at 201 he passes Ben, who moves down.
        Assert.Equal("Ann Ben Cid", After(100));
        Assert.Equal("Ann Ben Hero 0*", After(101));
        Assert.Equal("Ann Ben Hero 0", After(102));
        Assert.Equal("Ann Hero 0* Ben", After(201));

        string After(int seconds)
        {
            // Sets the clock one second early and lets it tick to the wanted value, so the board
            // meets the change as in a real run.
            ManagerModeBase.Instance.TotalTimePlay = seconds - 1;
            player.Game.RunUntil(() => ManagerModeBase.Instance.TotalTimePlay == seconds, 3);
            // Long enough for the climb to begin, but short of the next second.
            player.Game.Run(0.9);
            var board = Scenes.Find<RankingSurvivalIn>()!;
            // Pairs each row with its own animation. The star is set only while the climb is still
            // playing, so at 102 seconds, with no new place won, it must be missing.
            return string.Join(' ', board.viewTopSurvival.Zip(board.animationsIn, static (row, motion) =>
                row.nameUser.Text + (motion.State == RankingSurvivalIn.Climbs && !motion.HasEnded(0) ? "*" : "")));
        }
    }
}
