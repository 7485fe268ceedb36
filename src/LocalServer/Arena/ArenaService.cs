namespace LocalServer;

/// <summary>The arena: opponents one after another, a board, and a prize each Monday.</summary>
sealed class ArenaService : Service
{
    /// <summary>Heroes up to this level, from 0, don't meet any above it.</summary>
    const int Learning = 99;

    /// <summary>So many points of all time lie between two levels. The highest bet goes by them.</summary>
    const int PointsALevel = 3;

    /// <summary>The place of a hero who hasn't fought this week.</summary>
    const int NoPlace = -1;

    /// <summary>The week of the last visit. Fights count for it until the next one, also after Sunday night.</summary>
    int? entered;

    static ArenaBook Players => Book<ArenaBook>.Page;
    static AdminBook Rules => AdminService.Rules;

    public override void Open(Server server)
    {
        server.On(Routes.ArenaSession, _ =>
        {
            entered = Calendar.Week;
            return new() { ss = Rules.week > 0 ? Rules.week : Calendar.Week };
        });
        server.On(Routes.ArenaTime, _ => new()
        {
            er = Rules.isClosed ? (int)ErrorCode.Maintain : Answer.Good,
            ts = Rules.weekStart != "" ? Rules.weekStart : Calendar.Text(Calendar.StartOfWeek(Calendar.Week)),
            te = Rules.weekEnd != "" ? Rules.weekEnd : Calendar.Text(Calendar.StartOfWeek(Calendar.Week + 1)),
            ti = Calendar.Text(Calendar.Now),
        });
        server.On(Routes.BattleEnd, Take);
        server.On(Routes.Matching, form => Match(form["id"]));
        server.On(Routes.Leaderboard, form => Board(form["id"]));
        server.On(Routes.LastRank, form => new() { rk = LastRank(Players.Find(form["id"])) });
    }

    Answer Take(Form form)
    {
        if (form["id"] == "" || Packed.Read<DataPlayerInGamePlay>(form["dt"]) is not { } hero)
            return new() { er = (int)ErrorCode.Normal_Error };
        OutsideHero.Check(hero);
        var player = Players.Find(form["id"]);
        if (player == null) Players.players.Add(player = new() { id = form["id"] });
        (player.hero, player.allTime) = (hero, form.Number("lel"));
        player.Take(entered ?? Calendar.Week, form.Number("wel"), form.Number("bc"), form.Number("bw"));
        return new();
    }

    /// <summary>The hero as he was last sent. Before his first fight only the ladder has him.</summary>
    static DataPlayerInGamePlay? Known(string id) => Players.Find(id)?.hero ?? Book<LadderBook>.Page.Find(id)?.hero;

    static FindMatchingData Match(string id)
    {
        if (Known(id) is not { } hero) return new() { er = (int)ErrorCode.None_Enemy, na = NameService.StrangersName() };
        var player = Players.Find(id);
        if (player == null) Players.players.Add(player = new() { id = id, hero = hero });
        var member = Member.All
            .Where(member => !player.met.Contains(member.Number) && (hero.l > Learning || member.LevelFor(hero.l) <= Learning))
            .OrderBy(member => Math.Abs(member.Distance - player.distance)).ThenBy(_ => Dice.Roll())
            .First();
        player.Meet(member);
        var (rival, passed) = (member.Facing(hero.l, player.ShareOfRival), Standings.Passed);
        return new()
        {
            na = member.Name,
            dt = Packed.Write(rival),
            lv = rival.l,
            el = Math.Max(0, player.allTime + PointsALevel * member.Distance),
            bc = member.Fights(passed),
            wr = member.Won(passed),
        };
    }

    static LeaderBoardData Board(string id)
    {
        var all = Standings.Now(Known(id)?.l ?? ModeManager.Instance.RequireLevelToUnlockPVP);
        for (var place = 0; place < all.Count; place++) all[place].Line.rk = place;
        return new()
        {
            rk = all.FindIndex(standing => standing.Line.id == id) is >= 0 and var own ? own : NoPlace,
            t3 = new() { t0 = Hero(0), t1 = Hero(1), t2 = Hero(2) },
            l7 = new()
            {
                l0 = all[0].Line, l1 = all[1].Line, l2 = all[2].Line, l3 = all[3].Line,
                l4 = all[4].Line, l5 = all[5].Line, l6 = all[6].Line,
            },
        };

        string Hero(int place) => Packed.Write(all[place].Hero());
    }

    static int LastRank(ArenaPlayer? player)
    {
        var points = player?.LastPoints(Calendar.Week);
        return Standings.Rank(points, passed: 1);
    }
}
