namespace LocalServer;

/// <summary>The arena's board of a week: the league, and the heroes of this machine who have fought.</summary>
static class Standings
{
    const int Start = 1000, MostGain = 700, FirstLoss = 100, MostFights = 70;

    /// <summary>The lowest and the highest share of wins in the league.</summary>
    const float LeastWon = 0.3f, MostWon = 0.8f;

    const double FirstNight = 0.1;

    /// <summary>
    /// How far the league has come this week. It gains most points at the start: otherwise all would have the same on a Monday,
    /// and a single win would lead past them.
    /// </summary>
    public static double Passed => Math.Sqrt(Math.Max(Calendar.PassedOfWeek, FirstNight));

    /// <param name="passed">How much of the week is over, from 0 to 1.</param>
    public static int Points(this Member member, double passed) =>
        (int)(Start + (MostGain * Math.Pow(member.Zeal, 3) - FirstLoss) * passed);

    public static int Fights(this Member member, double passed) => (int)(MostFights * member.Zeal * passed);

    /// <summary>The share of wins, as whole fights can give it. Half without any fight, as for players.</summary>
    public static float Won(this Member member, double passed)
    {
        var (fights, share) = (member.Fights(passed), LeastWon + (MostWon - LeastWon) * (float)member.Zeal);
        return fights < 1 ? 0.5f : MathF.Round(share * fights) / fights;
    }

    /// <summary>How many members of the league have more points. A hero without a fight stands last.</summary>
    public static int Rank(int? points, double passed) => Member.All.Count(member => points == null || member.Points(passed) > points);

    /// <summary>The board of this week. The league's levels are near this one.</summary>
    public static List<Standing> Now(int level)
    {
        var (week, passed) = (Calendar.Week, Passed);
        return
        [
            .. Book<ArenaBook>.Page.players
                .Where(player => player.week == week)
                .Select(player => new Standing(Line(player), () => player.hero))
                .Concat(Member.All.Select(member => new Standing(Line(member, level, passed), () => member.Facing(level))))
                .OrderByDescending(standing => standing.Line.el),
        ];
    }

    static BaseUserLeaderBoard Line(ArenaPlayer player) => new()
    {
        id = player.id,
        na = player.hero.n,
        lv = player.hero.l,
        el = player.points,
        bc = player.fights,
        wr = (float)player.wins / player.fights,
    };

    static BaseUserLeaderBoard Line(Member member, int level, double passed) => new()
    {
        id = member.Id,
        na = member.Name,
        lv = member.LevelFor(level),
        el = member.Points(passed),
        bc = member.Fights(passed),
        wr = member.Won(passed),
    };
}

/// <summary>A line of the board, and how to get its hero.</summary>
sealed record Standing(BaseUserLeaderBoard Line, Func<DataPlayerInGamePlay> Hero);
