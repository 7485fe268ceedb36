namespace Game;

/// <summary>The seven best heroes of the week, the first three with their looks, and the player's own line.</summary>
public sealed class ControlUILeaderBoardPVP : Component
{
    const int Best = 7;

    /// <summary>The seven best, then the player's own line.</summary>
    public List<ControlUIItemLeaderboardPVP> listItemLeaderboardPVP = [];
    public List<SkinPlayer> top3User = [];

    readonly DataPlayerInGamePlay[] heroes = [new(), new(), new()];
    readonly BaseUserLeaderBoard[] topBaseUser = new BaseUserLeaderBoard[Best + 1];

    public void UpdateDataTopUsers(LeaderBoardData data)
    {
        string[] packed = [data.t3.t0, data.t3.t1, data.t3.t2];
        for (var place = 0; place < packed.Length; place++)
        {
            heroes[place] = Packed.Read<DataPlayerInGamePlay>(packed[place]) ?? new();
            OutsideHero.Check(heroes[place]);
        }
        var best = data.l7;
        BaseUserLeaderBoard[] rows = [best.l0, best.l1, best.l2, best.l3, best.l4, best.l5, best.l6, Own(data.rk)];
        rows.CopyTo(topBaseUser, 0);
        if (data.rk >= 0) GameCounter.Instance.TrySaveBestPVPRank(data.rk + 1);
    }

    static BaseUserLeaderBoard Own(int rank)
    {
        var hero = Hub.currentDataPlayer!;
        return new() { id = hero.GetPVPId(), rk = rank, bc = hero.BattleCount, el = hero.EloWeek, lv = hero.Level, na = hero.namePVP, wr = hero.WinRating };
    }

    public void UpdateUITopUser()
    {
        for (var place = 0; place < heroes.Length; place++) top3User[place].Show(heroes[place]);
        for (var row = 0; row < topBaseUser.Length; row++)
            listItemLeaderboardPVP[row].UpdateUIInfo(topBaseUser[row], row < heroes.Length ? heroes[row] : null);
    }

    /// <summary>Shows the player's new points, as the board may be older.</summary>
    public void UpdateOwn()
    {
        if (topBaseUser[Best] is not { } own) return;
        topBaseUser[Best] = Own(own.rk);
        listItemLeaderboardPVP[Best].UpdateUIInfo(topBaseUser[Best], null);
    }
}
