/// <summary>What an evening's fights ask of whoever fights them.</summary>
sealed partial class Curve
{
    static readonly Hands[] AllHands = [Hands.None, Hands.Blind, Hands.Beginner, Hands.Striker, Hands.Fencer];

    /// <summary>This evening's. Again: where he had won with all stars.</summary>
    readonly List<(StageRun Run, bool Again)> fights = [];

    /// <summary>Else he wins without a fight what he has won with all stars.</summary>
    bool fightsAgain;

    /// <summary>The level in which he goes to bed, and the evening's fights.</summary>
    sealed record Asked(int Level, IReadOnlyList<(StageRun Run, bool Again)> Fights);

    /// <summary>
    /// Side by side all kinds of hands: his level, how many fights he lost for new lamps and stars,
    /// the health that was left him in all of them, and the same where he had won before.
    /// </summary>
    /// <param name="tickets">The most that he uses in an evening.</param>
    /// <param name="starts">So many players of each kind, who have other luck.</param>
    public static IEnumerable<string> Asks(int days, int tickets, int starts)
    {
        var players =
            from pace in Paces
            from hands in AllHands
            from seed in Enumerable.Range(1, starts)
            select (Pace: pace, Hands: hands, Seed: seed);
        var lived = players.AsParallel().AsOrdered().Select(player => Evenings(player.Pace, player.Hands, days, tickets, player.Seed));
        foreach (var (pace, all) in Paces.Zip(lived.Chunk(AllHands.Length * starts)))
        {
            yield return $"{pace.Name}, at most {tickets} tickets an evening, {starts} starts";
            yield return "day" + string.Concat(AllHands.Select(static hands => $"  {(hands == Hands.None ? "himself" : $"{hands}".ToLowerInvariant()),-52}"));
            for (var i = 0; i < all[0].Count; i++)
                yield return $"{1 + i * pace.Every,3}" + string.Concat(all.Chunk(starts).Select(same => $"  {Told([.. same.Select(evenings => evenings[i])]),-52}"));
            yield return "";
        }
    }

    static List<Asked> Evenings(Pace pace, Hands by, int days, int tickets, int seed)
    {
        using var curve = new Curve(pace, by, seed: seed) { tickets = tickets, fightsAgain = true };
        List<Asked> evenings = [];
        for (curve.day = 1; curve.day <= days; curve.day += pace.Every)
        {
            curve.fights.Clear();
            curve.Play();
            evenings.Add(new(Hero.Level + 1, [.. curve.fights]));
        }
        return evenings;
    }

    static string Told(IReadOnlyList<Asked> evenings)
    {
        return FormattableString.Invariant($"level {evenings.Average(static evening => evening.Level),3:0}, lost {Lost(again: false)}; again {Lost(again: true)}");

        string Lost(bool again)
        {
            var runs = evenings.SelectMany(static evening => evening.Fights).Where(fight => fight.Again == again).Select(static fight => fight.Run).ToList();
            return runs.Count == 0 ? "-" : FormattableString.Invariant(
                $"{(double)runs.Count(static run => !run.IsWon) / evenings.Count,4:0.0} of {(double)runs.Count / evenings.Count,4:0.0}, {runs.Average(static run => run.Health),3:0%}");
        }
    }
}
