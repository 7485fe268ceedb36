namespace LocalServer;

/// <summary>The opponents on the ladder.</summary>
static class Opponents
{
    /// <summary>How far opponents are from the player's level at the lowest rank, and how much closer they come with each rank.</summary>
    const int Weakest = -13, Strongest = -4, ARank = 2;
    const int StrangersASeason = 10, MostWins = 50, MostMarks = 2;

    /// <summary>The places of opponents that the game makes up itself.</summary>
    public static IEnumerable<string> Strangers => Enumerable.Range(0, StrangersASeason).Select(place => $"stranger{place}");

    /// <summary>All opponents, the weakest first.</summary>
    public static IEnumerable<DataUser> Of(LadderPlayer player) =>
        Member.All.Where(member => member.Distance - player.rank * ARank is >= Weakest and <= Strongest).Select(member => new DataUser
        {
            dt = Facing(member, player),
            dtl = new()
            {
                id = member.Id,
                rk = Rank(member, player.rank),
                wi = Wins(member),
                wa = member.Favourite("defeats", Enumerable.Range(0, MostMarks + 1)),
            },
        });

    /// <summary>At the lowest ranks opponents wear few jewels.</summary>
    public static DataPlayerInGamePlay Facing(Member member, LadderPlayer player)
    {
        var hero = member.Facing(player.hero.l);
        hero.al = [.. hero.al.Take(2 * (player.rank + 1))];
        hero.po = Hub.GetBattlePoint(hero);
        return hero;
    }

    /// <summary>The player's rank, or one next to it.</summary>
    public static int Rank(Member member, int player) =>
        Math.Clamp(player + member.Favourite("rank", [-1, 0, 1]), 0, ObjectDataManager.Instance.rankladderData.listRankLadder.Count - 1);

    /// <summary>Members win more and more during the season.</summary>
    public static int Wins(Member member) => (int)(MostWins * member.Zeal * Calendar.Passed);
}
