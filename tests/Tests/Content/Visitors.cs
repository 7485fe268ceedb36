/// <summary>Who comes when, by the year's table.</summary>
static class Visitors
{
    static List<LocalServer.EventWeeks> Year => Assets.Get<LocalServer.EventYear>("Data/EventYearData")!.rows;

    /// <summary>Who comes by himself. All others stand beside one of them.</summary>
    public static LimitedEventType[] Guests => [.. Year.Where(static row => !row.isBeside).Select(static row => row.kind)];

    /// <summary>A week that he stays with this pack, by turns: the first is 0. Tests begin in the second week of the year.</summary>
    public static int WeekOf(LimitedEventType guest, int pack = 0, int turn = 0)
    {
        const int first = 2;
        return (
            from row in Year
            where row.kind == guest
            from week in row.weeks.Index()
            where week.Item >= first && row.packs[week.Index % row.packs.Length] == pack
            select week.Item).Skip(turn).FirstOrDefault(first);
    }
}
