/// <summary>What an evening's fights ask of whoever fights them.</summary>
sealed partial class Curve
{
    static readonly Hands[] AllHands = [Hands.None, Hands.Striker, Hands.Fencer];

    /// <summary>This evening's, for new lamps and missing stars.</summary>
    readonly List<StageRun> fights = [];

    /// <summary>
    /// Side by side who plays himself, who only strikes, and who also answers: the level in which he goes to bed, the fights that he lost,
    /// and the health that was left him in all of them.
    /// </summary>
    /// <param name="tickets">The most that he uses in an evening.</param>
    public static IEnumerable<string> Asks(int days, int tickets)
    {
        var players = Paces.SelectMany(static pace => AllHands.Select(hands => (Pace: pace, Hands: hands))).AsParallel().AsOrdered()
            .Select(player => Evenings(player.Pace, player.Hands, days, tickets)).Chunk(AllHands.Length);
        foreach (var (pace, evenings) in Paces.Zip(players))
        {
            yield return $"{pace.Name}, at most {tickets} tickets an evening";
            yield return "day" + string.Concat(AllHands.Select(static hands => $"  {(hands == Hands.None ? "himself" : $"{hands}".ToLowerInvariant()),-34}"));
            for (var i = 0; i < evenings[0].Count; i++)
                yield return $"{1 + i * pace.Every,3}" + string.Concat(evenings.Select(evening => $"  {evening[i],-34}"));
            yield return "";
        }
    }

    static List<string> Evenings(Pace pace, Hands by, int days, int tickets)
    {
        using var curve = new Curve(pace, by, later: default) { tickets = tickets };
        List<string> evenings = [];
        for (curve.day = 1; curve.day <= days; curve.day += pace.Every)
        {
            curve.fights.Clear();
            curve.Play();
            evenings.Add(curve.Asked);
        }
        return evenings;
    }

    string Asked => $"level {Hero.Level + 1,3}, lost {fights.Count(static fight => !fight.IsWon),2} of {fights.Count,2}"
        + (fights.Count > 0 ? $", {fights.Average(static fight => fight.Health),4:0%} left" : "");
}
