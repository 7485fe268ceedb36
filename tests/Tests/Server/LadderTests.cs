/// <summary>The ladder as the game asks for it, and the server that comes along answers.</summary>
public sealed class LadderTests : IDisposable
{
    const int Level = 20;

    readonly Player player = Player.InMenu(Level, heroes: 2);

    public LadderTests()
    {
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        // With an empty name the hero would never be uploaded, and the server would not know him.
        player.Hero.namePVP = "Tester";
    }

    public void Dispose() => player.Dispose();

    static ServerModuleLadder Ladder => ServerManager.Instance.ModuleLadder;

    static string Said(PlayerRewardLadder reward) => $"{reward.lp} points for {reward.lw} wins, from rank {reward.lrr} to {reward.cr} in season {reward.lsr}";

    /// <summary>
    /// Worked out at each call, as it changes with the chosen hero slot. Who needs the id of an
    /// earlier slot must keep it before switching.
    /// </summary>
    string Id => player.Hero.GetPVPId();

    /// <summary>Waits for the answer, which comes once.</summary>
    T Ask<T>(Action<Action<T>> question)
    {
        List<T> answers = [];
        question(answers.Add);
        player.Game.RunUntil(() => answers.Count > 0, 40);
        // A second answer would come in these frames and make Single fail.
        player.Game.Frames(5);
        return Assert.Single(answers);
    }

    (ErrorCode Code, AllDataGroupMem? Group) Group() =>
        Ask<(ErrorCode, AllDataGroupMem?)>(told => Ladder.GetGroupData(Id, Season, (code, group) => told((code, group))));

    /// <summary>
    /// Asks anew at each use, so Season follows the clock. A test that needs an earlier season
    /// keeps its number.
    /// </summary>
    TimeAndSesionLadder Times => Ask<TimeAndSesionLadder?>(told => Ladder.GetTimeEndLadder((_, times) => told(times)))!;
    int Season => Times.ss;

    (int Code, string Text) Reward() => Ask<(int, string)>(told => Ladder.GetRewardedLadder(Id, (code, text) => told((code, text))));

    int Fight(string beaten, int season = 0) =>
        Ask<int>(told => Ladder.UpdateWinLose(Records.Write(new WinLoseUpdate { id = Id, did = beaten, ss = season }), told));

    void Upload()
    {
        // Unchanged heroes are not sent again, so what was sent last is forgotten first. The
        // frames afterwards let the answer arrive.
        player.Hub.controlUpdatePlayerData.ClearOldData();
        player.Hub.controlUpdatePlayerData.CheckAndUpdatePlayerData();
        player.Game.Frames(3);
    }

    [Fact]
    public void Fifty_heroes_wait_and_those_beaten_stay_down_whoever_is_asked()
    {
        // Before the first upload the server doesn't know the hero and has no group for him.
        Assert.Equal((ErrorCode.Server_User_Not_Exist, null), Group());
        Upload();
        var group = Group().Group!;
        Assert.Equal((50, 50, 10), (group.ldtu.Count, group.ldtu.Select(member => member.dt.n).Distinct().Count(), group.lbid.Count));
        Assert.Equal(50, player.Hero.numTurnBattleLadder);

        var (person, stranger) = (group.ldtu[0].dtl.id, group.ldtu[^1].dtl.id);
        // Four fights: two heroes beaten for the first time, one of them again, and one fight with
        // nobody beaten. The server accepts them all.
        foreach (var beaten in (string[])[person, stranger, person, ""]) Assert.Equal(Answer.Good, Fight(beaten));
        // The game's own copy knows nothing of it yet; the server does.
        Assert.Empty(Group().Group!.ldid);
        // Now the game's copy is too old, and the server is asked again.
        player.Game.Later(TimeSpan.FromSeconds(ServerModuleLadder.TIME_CACHE_GROUP));
        var later = Group().Group!;
        Assert.Equal([person, stranger], later.ldid);
        // Only the two first victories count as wins, but all four fights cost a turn: 50 - 4 =
        // 46.
        Assert.Equal((2, 1, 46), (later.pdt.wi, later.pdt.wa, player.Hero.numTurnBattleLadder));
        // Those beaten move to the end of the group. The names below show that nobody was
        // exchanged for another.
        Assert.Equal([person, stranger], later.ldtu.TakeLast(2).Select(member => member.dtl.id).Order());
        Assert.Equal(
            group.ldtu.Select(member => member.dt.n).Order(),
            later.ldtu.Select(member => member.dt.n).Order());
    }

    [Fact]
    public void Each_hero_slot_is_a_person_of_its_own()
    {
        Upload();
        Group();
        // A victory of the first slot, which must not turn up in the list of the second.
        Fight("league100");
        player.Hub.SelectPlayerStartGame(1);
        player.Hero.namePVP = "Other";
        player.SetLevel(Level);
        // The upload of the first slot doesn't count for this one.
        Assert.Equal(ErrorCode.Server_User_Not_Exist, Group().Code);
        Upload();
        Assert.Empty(Group().Group!.ldid);
    }

    /// <summary>From Monday noon on. Wins that were left over count on, the points come once, also for who was away.</summary>
    [Fact]
    public void A_week_has_three_seasons_and_each_pays_once()
    {
        Upload();
        var first = Season;
        var weakest = Group().Group!.ldtu[0].dt;
        Win(25);
        // Monday noon and 1.4 days is Tuesday evening, still the first season, which ends at
        // midnight. The next 0.2 days lead past it into Wednesday.
        player.Game.Later(TimeSpan.FromDays(1.4));
        Assert.Equal((first, "20260107000000"), (Times.ss, Times.te));

        // The game ends with the season, and begins in the next one.
        player.Game.Later(TimeSpan.FromDays(0.2));
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
        Assert.Equal((first + 1, "20260107000000", "20260109000000"), (Times.ss, Times.ts, Times.te));
        // A fight that took too long counts for no season.
        Upload();
        // This fight names no season, and the group of the new one has not been fetched yet.
        Assert.Equal((int)ErrorCode.Maintain, Fight("league30"));
        // A letter about a victory may come late.
        Assert.Equal(Answer.Good, Fight("league30", first));
        // The 26 wins are the 25 from before and the late one, which was added to the season it
        // named.
        var reward = Records.Read<PlayerRewardLadder>(Reward().Text);
        Assert.Equal($"120 points for 26 wins, from rank 0 to 2 in season {first}", Said(reward));
        // The first answer may have got lost.
        Assert.Equal(120, Records.Read<PlayerRewardLadder>(Reward().Text).lp);
        var fresh = Group().Group!;
        // 26 wins lifted him two ranks and 6 are left over, so a rank takes 10. The list of the
        // beaten and the turns begin anew.
        Assert.Equal(
            "6 wins, rank 2, 0 beaten, 50 turns",
            $"{fresh.pdt.wi} wins, rank {fresh.pdt.rk}, {fresh.ldid.Count} beaten, {player.Hero.numTurnBattleLadder} turns");
        // A higher rank meets stronger ones.
        Assert.True(fresh.ldtu[0].dt.l > weakest.l && fresh.ldtu[0].dt.po > weakest.po);

        // Killed, and away for the rest of the season and all of the next.
        Win(1);
        player.Game.Frames(1);
        player.ReturnKilled();
        // From early Wednesday to early Monday: one whole season passes without him.
        player.Game.Later(TimeSpan.FromDays(5));
        Assert.Equal((first + 3, "20260112000000"), (Times.ss, Times.ts));
        reward = Records.Read<PlayerRewardLadder>(Reward().Text);
        // The pay is for the last season in which he fought, not for the one he missed. One win
        // brings the same 120 points as 26 did, as he ends at rank 2 both times.
        Assert.Equal($"120 points for 1 wins, from rank 2 to 2 in season {first + 1}", Said(reward));

        player.Game.Later(TimeSpan.FromDays(2));
        // Another season has begun. The last pay was given already, and he has not fought since.
        Assert.Equal((int)ErrorCode.Normal_Error, Reward().Code);
    }

    void Win(int count)
    {
        // Always begins with league0, as only different heroes count as wins. In a new season the
        // same names count again.
        for (var i = 0; i < count; i++) Fight($"league{i}");
    }

    /// <summary>Whatever comes instead of an answer, who asked hears of it, once.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("""{"er":200,"dt":"AAAA""")]
    [InlineData("<html>Welcome to the hotel's network</html>")]
    [InlineData("""{"er":200,"dt":"no packed text"}""")]
    public void A_wrong_answer_or_half_of_one_ends_the_waiting(string reply)
    {
        Upload();
        // Set after the upload, so that the hero is known and only the answers are wrong.
        foreach (var route in Routes.All) Web.Answer(route.Path, Reply.Of(reply));
        // The outer text can be read and says 200, only its content can't be unpacked. Who needs
        // just the code is told that all is well; who needs the content hears of a lost
        // connection.
        var isWhole = reply.Contains("no packed");
        Assert.Equal(ErrorCode.Disconnect, Ask<ErrorCode>(told => Ladder.GetGroupData(Id, 1, (code, _) => told(code))));
        Assert.Equal(Answer.Disconnected, Ask<int>(told => Ladder.GetLeaderBoardLadder((code, _) => told(code))));
        Assert.Equal(isWhole ? Answer.Good : Answer.Disconnected, Fight(""));
        Assert.Equal(isWhole ? Answer.Good : Answer.Disconnected, Ask<int>(told => Ladder.GetTimeEndLadder((code, _) => told(code))));
        Assert.Equal(Answer.Disconnected, Ask<int>(told => ServerManager.Instance.GetRanking(0, 3, 0, board => told(board.er))));
        // A broken answer must not be stored, since the stored group is what helps out when the
        // server can't answer.
        Assert.False(Preferences.Has(UtilityGame.KeyGroupLadder + "0"));
    }

    [Fact]
    public void While_the_server_is_polished_the_old_group_helps_out()
    {
        Upload();
        Group();
        Fight("league100");
        Web.Answer(Routes.LadderMembers.Path, Reply.Of("""{"er":401}"""));
        Web.Answer(Routes.LadderResult.Path, Reply.Of("""{"er":502}"""));
        // The server's 502 reaches the asker as it is; for a fight there is no stored answer to
        // fall back on.
        Assert.Equal((int)ErrorCode.Server_User_Not_Exist, Fight("league101"));
        Assert.Equal((ErrorCode.Success, 50), Group() is var (code, group) ? (code, group!.ldtu.Count) : default);
        // With the stored copy unreadable nothing can help out, and the server's own 401 comes
        // through.
        Preferences.Set(UtilityGame.KeyGroupLadder + "0", "damaged");
        Assert.Equal(ErrorCode.Maintain, Group().Code);
    }

    [Fact]
    public void Others_are_told_only_of_changes_and_again_when_it_failed()
    {
        var told = 0;
        // The handler reads this variable at each request, so changing it later changes the
        // answers.
        var code = 504;
        Web.Answer(Routes.LadderSnapshot.Path, _ =>
        {
            told++;
            return Reply.Of($$"""{"er":{{code}}}""");
        });
        player.Game.Run(65);
        // The hero is checked about every 30 seconds, and each failure leaves him due again. How
        // often that falls into 65 seconds depends on where the first check lies.
        Assert.InRange(told, 2, 3);
        code = Answer.Good;
        player.Game.Run(31);
        var known = told;
        // Long enough for three checks, none of which may send an unchanged hero.
        player.Game.Run(100);
        Assert.Equal(known, told);
        player.Hero.itemWeapon.level += 3;
        player.Game.Run(31);
        Assert.Equal(known + 1, told);
        player.Hero.namePVP = "";
        // Makes him due again, so that only the missing name can hold the upload back.
        player.Hub.controlUpdatePlayerData.ClearOldData();
        player.Game.Run(31);
        Assert.Equal(known + 1, told);
    }

    [Fact]
    public void The_boards_show_the_player_among_the_league()
    {
        Upload();
        Win(3);
        var board = Ask<DataLeaderBoardTabResult?>(told => Ladder.GetLeaderBoardLadder((_, board) => told(board)))!;
        // The 200 of the league and the player make 201 lines, and each board must show his three
        // wins.
        foreach (var tab in (DataLeaderBoardTab[])[board.bpl, board.wll, board.bpcl])
            Assert.Equal((201, true), (tab.dt.Length, tab.dt.Any(line => line.id == Id && line.tw == 3)));
        Assert.Equal(board.bpl.dt.Select(line => line.poh).OrderDescending(), board.bpl.dt.Select(line => line.poh));
    }

    /// <summary>A hero who rests would lead them for months, and the league be as strong as he is.</summary>
    [Fact]
    public void The_boards_are_of_this_season_and_near_the_hero_who_looks()
    {
        Upload();
        Group();
        Win(3);
        // Raised between two uploads, so that he has grown in this season and his line shows a
        // gain above 0.
        player.Hero.itemWeapon.level += 5;
        Upload();
        var first = Id;
        Assert.True(LineOf(first) is { tw: 3, poch: > 0 });

        player.Game.Later(TimeSpan.FromDays(7));
        player.Hub.SelectPlayerStartGame(1);
        player.Hero.namePVP = "Other";
        player.SetLevel(90);
        Upload();
        Group();
        // A new season: the first hero is still on the board, but with no wins and no gain.
        Assert.True(LineOf(first) is { tw: 0, poch: 0 });

        player.Hub.SelectPlayerStartGame(0);
        // Asking for the group tells the server who is looking now. The league then has to lie
        // near level 20, not near the 90 of the hero before.
        Group();
        Assert.InRange(LineOf("league199").lv, Level, Level + 24);
    }

    /// <summary>
    /// Throws when the id is not on the board, so it also checks that the line is there.
    /// </summary>
    LadderDataJsonLadder LineOf(string id) =>
        Ask<DataLeaderBoardTabResult?>(told => Ladder.GetLeaderBoardLadder((_, board) => told(board)))!.wll.dt.First(line => line.id == id);

    /// <summary>His own copy of the group is fresh, so the server would go on with the hero who looked last.</summary>
    [Fact]
    public void Who_comes_back_within_minutes_sees_the_league_at_his_own_level()
    {
        Upload();
        Group();
        player.Hub.SelectPlayerStartGame(1);
        player.Hero.namePVP = "Other";
        // Far outside the range checked below, so a league left over from this hero would be
        // noticed.
        player.SetLevel(90);
        Upload();
        Group();

        player.Hub.SelectPlayerStartGame(0);
        // Answered from the copy that he fetched a moment ago, and yet the board must follow him.
        Group();
        Assert.InRange(LineOf("league199").lv, Level, Level + 24);
    }
}
