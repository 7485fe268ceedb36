namespace LocalServer;

/// <summary>The boards of the ladder, with the league and the heroes of this machine.</summary>
static class Boards
{
    /// <summary>The highest gain of the battle point in a season.</summary>
    const double MostGain = 0.1;

    public static DataLeaderBoardTabResult Write(List<LadderPlayer> players)
    {
        // The league's levels are near that of the hero who was here last.
        var last = players.LastOrDefault() ?? new();
        List<LadderDataJsonLadder> all = [.. players.Select(Line), .. Member.All.Select(member => Line(member, last))];
        return new()
        {
            bpl = Tab(all, line => line.poh),
            wll = Tab(all, line => line.tw),
            bpcl = Tab(all, line => line.poch),
        };
    }

    static DataLeaderBoardTab Tab(List<LadderDataJsonLadder> all, Func<LadderDataJsonLadder, int> points)
    {
        LadderDataJsonLadder[] order = [.. all.OrderByDescending(points)];
        // All players are in the list, so the last entry stands for "below it", too.
        return new() { dt = order, dtl = new() { poh = points(order[^1]), tw = points(order[^1]), poch = points(order[^1]) } };
    }

    /// <summary>A hero who hasn't been here yet still has the numbers of his last season.</summary>
    static LadderDataJsonLadder Line(LadderPlayer player)
    {
        var isHere = player.season == Calendar.Season;
        return new()
        {
            id = player.hero.id,
            na = player.hero.n,
            lv = player.hero.l,
            rk = player.rank,
            poh = player.hero.po,
            poch = isHere ? Math.Max(0, player.hero.po - player.firstPower) : 0,
            wi = player.wins,
            wa = player.defeats,
            tw = isHere ? player.beaten.Count : 0,
        };
    }

    static LadderDataJsonLadder Line(Member member, LadderPlayer player)
    {
        var (hero, wins) = (Opponents.Facing(member, player), Opponents.Wins(member));
        return new()
        {
            id = member.Id,
            na = member.Name,
            lv = hero.l,
            rk = Opponents.Rank(member, player.rank),
            poh = hero.po,
            poch = (int)(hero.po * MostGain * member.Zeal * Calendar.Passed),
            wi = wins,
            tw = wins,
        };
    }
}
