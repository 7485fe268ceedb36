/*
 * Answers the game's ladder questions from the heroes kept in LadderBook. A snapshot has to come
 * first, as See is what adds a hero, and questions about an unknown id end in an error. Those that
 * go through For bring the hero into the present season and move him to the end of the book, where
 * Boards looks for the latest visitor. Count does neither, so it judges a result by the season the
 * hero is still in.
 */
namespace LocalServer;

/// <summary>The ladder: fifty opponents in a season, each to be beaten once.</summary>
sealed class LadderService : Service
{
    const int Turns = 50, MostMarks = 2;

    static LadderBook Players => Book<LadderBook>.Page;

    public override void Open(Server server)
    {
        server.On(Routes.LadderSnapshot, form => See(Packed.Read<DataPlayerInGamePlay>(form["dt"])));
        server.On(Routes.LadderMembers, form => For(form["id"], Group));
        server.On(Routes.LadderResult, form => Count(Records.TryRead<WinLoseUpdate>(form["dt"], out var fight) ? fight : new()));
        server.On(Routes.LadderReward, form => For(form["id"], player => player.Reward() is { } reward
            ? new DataResult { dt = Records.Write(reward) }
            : new() { er = (int)ErrorCode.Normal_Error }));
        // For has already begun the present season, so only a fight in the one just before it is
        // Good: in season 8 a lastFought of 7 passes, and 6 does not.
        server.On(Routes.LadderBefore, form => For(form["id"], player => new Answer
        {
            er = player.lastFought == player.season - 1 ? Answer.Good : (int)ErrorCode.Normal_Error,
        }));
        server.On(Routes.LadderRewards, _ => new()
        {
            dt = ObjectDataManager.Instance.rankladderData.listRankLadder.ConvertAll(rank => new RewardLadder { id = rank.id, lp = rank.rankReward }),
        });
        server.On(Routes.LadderBoard, _ => new() { dt = Packed.Write(Boards.Write(Players.players)) });
    }

    /// <summary>Answers for a hero whom the server knows.</summary>
    static T For<T>(string id, Func<LadderPlayer, T> answer) where T : Answer, new()
    {
        if (Players.Find(id) is not { } player) return new() { er = (int)ErrorCode.Server_User_Not_Exist };
        player.Begin();
        Players.Come(player);
        return answer(player);
    }

    static Answer See(DataPlayerInGamePlay? hero)
    {
        if (hero is not { id: not "" }) return new() { er = (int)ErrorCode.Normal_Error };
        OutsideHero.Check(hero);
        var player = Players.Find(hero.id);
        // A new hero's gain starts at 0. A known one keeps his season and firstPower here, until
        // Begin moves them on.
        player ??= new() { season = Calendar.Season, firstPower = hero.po, isCarried = true };
        player.hero = hero;
        if (Book<ArenaBook>.Page.Find(hero.id) is { } fighter) fighter.hero = hero;
        Players.Come(player);
        return new();
    }

    /// <summary>Counts a defeat once, however often it is sent. A letter that is late still counts for its season, until the hero begins the next one.</summary>
    static Answer Count(WinLoseUpdate fight)
    {
        if (Players.Find(fight.id) is not { } player) return new() { er = (int)ErrorCode.Server_User_Not_Exist };
        // With the hero in season 7 and the calendar at 8, an ss of 7 counts, while 8 and 0 are
        // refused until Begin has run.
        if (fight.ss != player.season && (fight.ss != 0 || player.season < Calendar.Season)) return new() { er = (int)ErrorCode.Maintain };
        player.fights++;
        if (fight.did == "") player.defeats++;
        else if (!player.beaten.Contains(fight.did))
        {
            player.beaten.Add(fight.did);
            player.wins++;
        }
        return new();
    }

    /// <summary>
    /// After 12 fights tr is 38, and from 50 on it stays 0. wi can include wins left from earlier
    /// seasons, while tw has only this season's opponents.
    /// </summary>
    static DataLadderResult Group(LadderPlayer player) => new()
    {
        tr = Math.Max(0, Turns - player.fights),
        dt = Packed.Write(new AllDataGroupMem
        {
            ldtu = [.. Opponents.Of(player)],
            lbid = [.. Opponents.Strangers],
            ldid = player.beaten,
            pdt = new()
            {
                id = player.hero.id,
                wi = player.wins,
                rk = player.rank,
                wa = Math.Min(player.defeats, MostMarks),
                tw = player.beaten.Count,
                poh = player.hero.po,
                poch = Math.Max(0, player.hero.po - player.firstPower),
            },
        }),
    };
}
