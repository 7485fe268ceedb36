/// <summary>Results that the server must hear: none is lost, and none counts twice.</summary>
public sealed class LetterTests : IDisposable
{
    readonly Player player = Player.InMenu(level: 40);

    static ServerManager Server => ServerManager.Instance;

    public LetterTests()
    {
        player.SignIn();
        player.Hero.namePVP = "Tester";
        player.Hub.controlUpdatePlayerData.UpdatePlayerData();
        player.Game.Frames(3);
    }

    public void Dispose() => player.Dispose();

    T Ask<T>(Route<T> route, params ReadOnlySpan<(string, string)> form) where T : Answer
    {
        T? told = null;
        Server.Ask(route, (_, answer) => told = answer, form);
        player.Game.RunUntil(() => told != null, 5);
        return told!;
    }

    string Me => player.Hero.GetPVPId();

    /// <summary>Turns left, wins and marks on the ladder; points of a duel; rank of a time on the first stage.</summary>
    string Standing()
    {
        var ladder = Ask(Routes.LadderMembers, ("id", Me));
        var group = Packed.Read<AllDataGroupMem>(ladder.dt)!;
        var duel = Packed.Read<OpponentFightScore>(Ask(Routes.DuelScore, ("id", Me), ("ide", "league3")).dt)!;
        Records.TryRead<RankResultData>(Ask(Routes.Ranking, ("tr", "2"), ("sl", "10"), ("mp", "0")).data, out var board);
        return $"{ladder.tr} {group.pdt.wi} {group.pdt.wa}, {duel.win_1}:{duel.win_2}, {board!.users.Count}";
    }

    void Play()
    {
        Server.ModuleLadder.UpdateWinLose(Records.Write(new WinLoseUpdate { id = Me, did = "league5" }), _ => { });
        Server.ModuleLadder.UpdateWinLose(Records.Write(new WinLoseUpdate { id = Me }), _ => { });
        Server.ModuleFriend.UpdateResultToServer("league3", isWin: true);
        Server.UpdateRanking(Records.Write(new UserRanking { tr = 2, id = Me, na = "Tester", rp = 30 }));
        player.Game.Run(1);
    }

    /// <summary>Heroes of one player may share a name. Others get it when its hero has gone.</summary>
    [Theory]
    [InlineData(Copies.Id, false, Answer.Good)]
    [InlineData("9999999999", false, (int)ErrorCode.Change_Name)]
    [InlineData("9999999999", true, Answer.Good)]
    public void A_name_belongs_to_one_player_while_its_hero_lives(string account, bool hasGone, int code)
    {
        player.Game.Load(nameof(NameScene.SelectCharacter));
        if (hasGone) player.Hub.RemovePlayer(player.Hub.selectedSlotId);
        player.Game.Run(1);
        player.Device.idGoogle = account;
        var told = 0;
        Server.CheckRequiredChangeName(account + 1, "tester", answer => told = answer);
        player.Game.Run(1);
        Assert.Equal(code, told);
    }

    /// <summary>The server has counted, and the game doesn't know: it tells again. Or nothing has reached the server, even until the next evening.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Each_result_counts_once(bool isHeard, bool isKilled)
    {
        Assert.Equal("50 0 0, 0:0, 0", Standing());
        foreach (var route in (Route[])[Routes.LadderResult, Routes.DuelResult, Routes.RankingResult])
            if (isHeard) LostAnswer.On(route);
            else LostAnswer.Silence(route);
        Play();
        if (isKilled) player.ReturnKilled();
        // Any word from the server shows that it is back.
        for (var tries = 0; tries < 5; tries++) Ask(Routes.Time);
        player.Game.Run(1);
        Assert.Equal("48 1 1, 1:0, 1", Standing());
    }
}
