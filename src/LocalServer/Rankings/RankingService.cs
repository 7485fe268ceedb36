/*
 * Keeps one best result for each hero, kind and board in RankingBook, and builds the ranking lists
 * from them. Open first converts the survival points of an older book, then registers the
 * questions, so that new results never mix with unconverted ones. Take and Board both compare by
 * Worth, which turns campaign times round so that higher is better everywhere.
 */
namespace LocalServer;

/// <summary>The best results of the heroes on this machine: campaign stages, survival runs, trick rounds.</summary>
sealed class RankingService : Service
{
    static List<UserRanking> Results => Book<RankingBook>.Page.results;

    public override void Open(Server server)
    {
        ShortenOldRuns();
        server.On(Routes.RankingResult, form => Records.TryRead<UserRanking>(form["data"], out var result) ? Take(result) : new Answer
        {
            er = (int)ErrorCode.Normal_Error,
        });
        server.On(Routes.Ranking, form => new()
        {
            data = Records.Write(Board((RankType)form.Number("tr"), form.Number("mp"), Math.Max(1, form.Number("sl")))),
        });
    }

    /// <summary>
    /// The flag is set after the conversion, as a second pass would change the points again.
    /// </summary>
    static void ShortenOldRuns()
    {
        var book = Book<RankingBook>.Page;
        if (book.isSurvivalQuick) return;
        foreach (var result in book.results.Where(static result => result.tr == (int)RankType.Survival)) result.rp = SlowRuns.Today(result.rp);
        book.isSurvivalQuick = true;
    }

    /// <summary>Keeps the best result of each hero.</summary>
    static Answer Take(UserRanking result)
    {
        // An equal result changes nothing. In the campaign 80 replaces 90, as -80 is more than
        // -90.
        var old = Results.Find(other => (other.tr, other.mp, other.id) == (result.tr, result.mp, result.id));
        if (old != null && Worth(old) >= Worth(result)) return new();
        if (old != null) Results.Remove(old);
        Results.Add(result);
        return new();
    }

    static RankResultData Board(RankType kind, int board, int size)
    {
        // Open makes size at least 1, so a full list has a last entry for minPoint. A list with
        // free places gives 0.
        List<UserRanking> best = [.. Results.Where(result => result.tr == (int)kind && result.mp == board).OrderByDescending(Worth).Take(size)];
        return new()
        {
            minPoint = best.Count < size ? 0 : best[^1].rp,
            users = [.. best.Select((result, place) => new RankMapData
            {
                UserId = result.id,
                Name = result.na,
                Rank = place,
                HeroId = result.hi,
                Level = result.lv,
                Point = result.rp,
                MapId = result.mp,
            })],
        };
    }

    /// <summary>In the campaign less time is better.</summary>
    static int Worth(UserRanking result) => result.tr == (int)RankType.Campaign ? -result.rp : result.rp;
}

sealed class RankingBook
{
    public List<UserRanking> results = [];

    /// <summary>False in books whose survival times are those of slower monsters.</summary>
    public bool isSurvivalQuick;
}
