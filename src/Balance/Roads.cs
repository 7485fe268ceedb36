namespace Balance;

/// <summary>The stages of all lands, a file for each. Each stage has one idea, which its first ten seconds show.</summary>
public static partial class Roads
{
    public static IEnumerable<string> Names => All.SelectMany(land => land).Select(road => road.Idea);

    internal static readonly IReadOnlyList<Road[]> All = [DuskRoad, MoonWood, SourFen, EmberCanyon, FrostPass, NightCitadel];
}
