namespace LocalServer;

/// <summary>What a player's heroes have reached. Their save holds it, so that it comes and goes with them.</summary>
sealed class Reached
{
    public List<LadderPlayer> ladder = [];
    public List<ArenaPlayer> arena = [];
}

/// <summary>Tells the standings of a player's heroes, and takes those of others in their place.</summary>
sealed class StandingService : Service
{
    static LadderBook Ladder => Book<LadderBook>.Page;
    static ArenaBook Arena => Book<ArenaBook>.Page;

    public override void Open(Server server)
    {
        server.On(Routes.HandOver, HandOver);
        server.On(Routes.Standings, static form => new()
        {
            dt = Packed.Write(new Reached
            {
                ladder = Ladder.players.FindAll(one => IsHis(form, one.hero.id)),
                arena = Arena.players.FindAll(one => IsHis(form, one.id)),
            }),
        });
        server.On(Routes.BringStandings, static form =>
        {
            if (Packed.Read<Reached>(form["dt"]) is not { } brought) return new() { er = (int)ErrorCode.Normal_Error };
            foreach (var hero in brought.ladder.Select(static one => one.hero).Concat(brought.arena.Select(static one => one.hero))) OutsideHero.Check(hero);
            foreach (var one in brought.ladder)
            {
                if (Ladder.Find(one.hero.id) is { isCarried: false } known) (one.rank, one.wins) = new[] { (one.rank, one.wins), (known.rank, known.wins) }.Max();
                one.isCarried = true;
            }
            // A server of 1.1.0 knew only who had fought there: what the other one lacks of his heroes, nobody else can tell.
            var old = form["id"].Split(' ').Where(static id => Ladder.Find(id) is { isCarried: false }).ToList();
            brought.ladder = [.. brought.ladder.UnionBy(Ladder.players.Where(one => old.Contains(one.hero.id)), static one => one.hero.id)];
            brought.arena = [.. brought.arena.UnionBy(Arena.players.Where(one => old.Contains(one.id)), static one => one.id)];
            Replace(Ladder.players, brought.ladder, one => IsHis(form, one.hero.id));
            Replace(Arena.players, brought.arena, one => IsHis(form, one.id));
            return form["to"] == "" || form["to"] == form["id"] ? new() : HandOver(form);
        });
    }

    /// <summary>Heroes have got other ids. Whoever had these before makes room.</summary>
    static Answer HandOver(Form form)
    {
        var heirs = form["id"].Split(' ').Zip(form["to"].Split(' ')).DistinctBy(static pair => pair.First).ToDictionary();
        Ladder.players.RemoveAll(one => heirs.ContainsValue(one.hero.id));
        Arena.players.RemoveAll(one => heirs.ContainsValue(one.id));
        foreach (var one in Ladder.players) one.hero.id = Now(one.hero.id);
        foreach (var one in Arena.players) one.id = one.hero.id = Now(one.id);
        foreach (var result in Book<RankingBook>.Page.results) result.id = Now(result.id);
        foreach (var score in Book<DuelBook>.Page.scores) (score.id_1, score.id_2) = (Now(score.id_1), Now(score.id_2));
        return new();

        string Now(string id) => heirs.GetValueOrDefault(id, id);
    }

    /// <summary>The ids of his heroes begin with his own. Who has no profile has none there.</summary>
    static bool IsHis(Form form, string hero) => form["ac"] is { Length: > 0 } player && hero.StartsWith(player, StringComparison.Ordinal);

    static void Replace<T>(List<T> known, List<T> brought, Predicate<T> isHis)
    {
        known.RemoveAll(isHis);
        known.AddRange(brought.FindAll(isHis));
    }
}
