/// <summary>The signpost's way through his evenings.</summary>
sealed partial class Curve
{
    /// <summary>Today's, each once for as long as it stood. In brackets: where he has won before, and what for he comes again.</summary>
    readonly List<string> signs = [];

    StageOnOffer last = new(TypeLevelMap.Normal, 0, 0);

    /// <summary>So often it has led him to another land, though not all lamps burnt in the one where he was.</summary>
    int left;

    /// <summary>For who plays each evening: where it led him, how often to another land before all lamps burnt, and how often he fell.</summary>
    public static IEnumerable<string> Signs(Hands by, int days)
    {
        using var curve = new Curve(Paces[0], by);
        yield return $"{"day",3}  {"level",5}  {"lit",3}  {"left",5}  {"falls",5}  signs";
        for (curve.day = 1; curve.day <= days; curve.day++)
        {
            curve.signs.Clear();
            var before = curve.falls;
            curve.Play();
            yield return $"{curve.day,3}  {Hero.Level + 1,5}  {curve.lit,3}  {curve.left,5}  {curve.falls - before,5}  {string.Join(", ", curve.signs)}";
        }
    }

    void Read(StageOnOffer sign)
    {
        var isNew = !Campaign.IsCompletedStage(sign.Difficulty, sign.Map, sign.Stage);
        var text = isNew ? Name(sign) : $"({Name(sign)}: {sign.Why})";
        if (signs.LastOrDefault() != text) signs.Add(text);
        if (sign.Map != last.Map && Campaign.GetMapDataLevel(last.Map)?.GetDataMap(last.Difficulty).Count < UtilityGame.MAX_STAGE_IN_MAP) left++;
        last = sign;
    }
}
