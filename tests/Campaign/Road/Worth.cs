/// <summary>Whether a harder difficulty is worth going to: what a lamp of a land pays there, beside one of the last ordinary land.</summary>
public sealed record Worth(TypeLevelMap Difficulty, int Land, double Gold, double GoldShare, double Experience, double ExperienceShare)
{
    /// <summary>Of a game that is only there for its tables.</summary>
    public static List<Worth> Of(TypeLevelMap difficulty)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var (lands, factors) = (MapLevelManager.Instance.listAllMap, Journey.Factors(difficulty));
        var last = Average(lands[^1]);
        return [.. lands.Select((land, index) =>
        {
            var pay = Average(land);
            var (gold, experience) = (pay.Gold * factors.gold, pay.Experience * factors.exp);
            return new Worth(difficulty, index + 1, gold, gold / last.Gold, experience, experience / last.Experience);
        })];
    }

    static (double Gold, double Experience) Average(MapTotalLevel land)
    {
        var pays = land.listMapState.ConvertAll(Journey.Pay);
        return (pays.Average(static pay => pay.Gold), pays.Average(static pay => pay.Experience));
    }

    public static IEnumerable<string> Lines(TypeLevelMap difficulty) =>
        ["a lamp of each land pays  gold  beside the last ordinary land  experience", .. Of(difficulty).Select(static land => $"{land}")];

    public override string ToString() => FormattableString.Invariant(
        $"{Difficulty,-9} {Land}  {Gold,9:0}  {GoldShare,6:0%}  {Experience,9:0}  {ExperienceShare,6:0%}");
}
