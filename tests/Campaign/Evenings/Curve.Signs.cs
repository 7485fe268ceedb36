/// <summary>The signpost's way through his evenings.</summary>
sealed partial class Curve
{
    /// <summary>Today's signs, each once for as long as it stayed.</summary>
    readonly List<StageOnOffer> signs = [];

    (TypeLevelMap Difficulty, int Land) road;
    int roads;

    /// <summary>For who plays each evening: where it led him, on how many roads by then, and how often he fell.</summary>
    public static IEnumerable<string> Signs(Hands by, int days)
    {
        using var curve = new Curve(Paces[0], by);
        yield return $"{"day",3}  {"level",5}  {"roads",5}  {"falls",5}  signs";
        for (curve.day = 1; curve.day <= days; curve.day++)
        {
            curve.signs.Clear();
            var before = curve.falls;
            curve.Play();
            yield return $"{curve.day,3}  {Hero.Level + 1,5}  {curve.roads,5}  {curve.falls - before,5}  {string.Join(", ", curve.signs.Select(Name))}";
        }
    }

    void Read(StageOnOffer sign)
    {
        if (signs.LastOrDefault() == sign) return;
        signs.Add(sign);
        if (road != (sign.Difficulty, sign.Map)) roads++;
        road = (sign.Difficulty, sign.Map);
    }
}
