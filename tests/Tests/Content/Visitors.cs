/// <summary>Who comes when, by the year's table.</summary>
static class Visitors
{
    static List<LocalServer.EventWeeks> Year => Assets.Get<LocalServer.EventYear>("Data/EventYearData")!.rows;

    /// <summary>Who comes by himself. All others stand beside one of them.</summary>
    public static LimitedEventType[] Guests => [.. Year.Where(static row => !row.isBeside).Select(static row => row.kind)];

    /// <summary>The first week that he stays with this pack. Tests begin in the second of the year.</summary>
    public static int WeekOf(LimitedEventType guest, int pack = 0)
    {
        const int first = 2;
        return (
            from row in Year
            where row.kind == guest
            from turn in row.weeks.Index()
            where turn.Item >= first && row.packs[turn.Index % row.packs.Length] == pack
            select turn.Item).FirstOrDefault(first);
    }
}
