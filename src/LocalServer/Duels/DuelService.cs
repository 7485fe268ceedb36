namespace LocalServer;

/// <summary>Duels with the league and with the other heroes of this machine. Scores begin anew each Monday.</summary>
sealed class DuelService : Service
{
    const int APage = 30, SeasonsAWeek = 3, NearLevels = 2, NearHeroes = 6;

    static int Week => Calendar.Season / SeasonsAWeek;

    static DuelBook Book => Book<DuelBook>.Page;

    /// <summary>The scores of this week. Reading never deletes those of another week, as the clock may be wrong.</summary>
    static List<OpponentFightScore> Scores => Book.week == Week ? Book.scores : [];

    public override void Open(Server server)
    {
        server.On(Routes.DuelSearch, Search);
        server.On(Routes.DuelHero, form => Find("", form["id"]) is { } hero
            ? new() { dt = Records.Write(hero) }
            : new() { er = (int)ErrorCode.Server_User_Not_Exist });
        server.On(Routes.DuelHeroes, form => Opponents(form["id"], Ids(form)));
        server.On(Routes.DuelScores, form => Opponents(form["id"], Fought(form["id"]).Except(Ids(form))));
        server.On(Routes.DuelScore, form => new() { dt = Packed.Write(Between(form["id"], form["ide"])) });
        server.On(Routes.DuelResult, Count);
        server.On(Routes.DuelHide, form =>
        {
            Scores.Remove(Between(form["id"], form["id_h"]));
            return new();
        });
        server.On(Routes.DuelReset, _ => new() { ti = Calendar.Text(Calendar.Start((Week + 1) * SeasonsAWeek)), ss = Week });
        // Members of the league never begin a duel themselves, so there is no news.
        server.On(Routes.DuelNews, _ => new() { er = (int)ErrorCode.Normal_Error });
    }

    static List<string> Ids(Form form) => Records.TryRead<List<string>>(form["ids"], out var ids) ? ids : [];

    /// <summary>The level of whoever asks. Those of the league are near it.</summary>
    static int LevelOf(string id) =>
        Book<LadderBook>.Page.Find(id)?.hero.l ?? ModeManager.Instance.RequireLevelToUnlockDuelMode - 1;

    static DataPlayerInGamePlay? Find(string asker, string id) =>
        Book<LadderBook>.Page.Find(id)?.hero ?? Member.All.FirstOrDefault(member => member.Id == id)?.Facing(LevelOf(asker));

    static SearchResult Search(Form form)
    {
        var (id, name) = (form["id"], form["na"].Trim());
        if (name == "") return Near(id);
        var heroes = Book<LadderBook>.Page.players.Select(player => player.hero).Where(hero => hero.id != id && IsCalled(hero.n));
        var members = Member.All.Where(member => IsCalled(member.Name)).ToArray();
        var page = heroes.Concat(members.Select(member => member.Facing(LevelOf(id))))
            .Skip(Math.Max(0, form.Number("pg")) * APage)
            .Take(APage).ToList();
        return new() { ct = heroes.Count() + members.Length, dt = Packed.Write(page) };

        bool IsCalled(string other) => other.Contains(name, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>Heroes of the same level, for a search without a name. They change each day, and leave out those fought this week.</summary>
    static SearchResult Near(string id)
    {
        var fought = Fought(id).ToHashSet();
        var near = Member.All.Where(member => Math.Abs(member.Distance) <= NearLevels)
            .OrderBy(member => fought.Contains(member.Id)).ThenBy(member => member.LotOf("duel", Calendar.Days))
            .Take(NearHeroes).OrderBy(member => member.Distance);
        return new() { ct = NearHeroes, dt = Packed.Write(near.Select(member => member.Facing(LevelOf(id))).ToList()) };
    }

    /// <summary>Heroes that the server doesn't know any more are left out.</summary>
    static DataResult Opponents(string id, IEnumerable<string> others) => new()
    {
        dt = Packed.Write(others.Select(other => Find(id, other)).OfType<DataPlayerInGamePlay>()
            .Select(hero => new OpponentFightData { df = hero, sc = Between(id, hero.id) }).ToList()),
    };

    static IEnumerable<string> Fought(string id) =>
        Scores.Where(score => score.id_1 == id || score.id_2 == id).Select(score => score.id_1 == id ? score.id_2 : score.id_1);

    /// <summary>The score of two heroes. It is empty when they haven't fought this week.</summary>
    static OpponentFightScore Between(string one, string other) =>
        Scores.Find(score => (score.id_1, score.id_2) == (one, other) || (score.id_1, score.id_2) == (other, one))
        ?? new() { id_f = $"{one}:{other}", id_1 = one, id_2 = other };

    static Answer Count(Form form)
    {
        var (one, other, winner) = (form["id_1"], form["id_2"], form["id_win"]);
        if (one == "" || winner != one && winner != other || Find(one, other) == null) return new() { er = (int)ErrorCode.Normal_Error };
        if (Book.week != Week) (Book.week, Book.scores) = (Week, []);
        var score = Between(one, other);
        score.AddWin(winner);
        if (!Scores.Contains(score)) Scores.Add(score);
        return new();
    }
}

/// <summary>The scores of one week.</summary>
sealed class DuelBook
{
    public int week;
    public List<OpponentFightScore> scores = [];
}
