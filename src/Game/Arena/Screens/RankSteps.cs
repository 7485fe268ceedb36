/*
 * Draws the ranks around the hero's own as they stood before the last win, then glides the bar to
 * the present, where Climb notices a new rank by the whole part of the way.
 */
namespace Game;

/// <summary>The ranks next to the hero's own, and how far the next one is.</summary>
public sealed class RankSteps : Component
{
    const float Opens = 0.5f, Climbs = 0.7f;

    public RankLamps ranks = null!;
    public Label wins = null!;

    int own;

    static DataRankLadder Ranks => ObjectDataManager.Instance.rankladderData;

    /// <summary>Lets the last win arrive on the bar, after a victory.</summary>
    public void Show(DataLadder standing, bool hasWon)
    {
        var (reached, left) = Ranks.Climb(standing.rk, standing.wi);
        // Keeps the reached rank in the middle except near the ends: with 5 lamps and 12 ranks,
        // rank 6 gives 4, and rank 11 gives 7.
        var first = Math.Clamp(reached - ranks.lamps.Length / 2, 0, Ranks.listRankLadder.Count - ranks.lamps.Length);
        ranks.Begin(first);
        wins.Text = Ranks.WinsAfter(reached) is { } needed ? $"{left}/{needed}" : "";
        if (reached - first < ranks.links.Length) wins.Object.Place = wins.Object.Place with { X = ranks.links[reached - first].Object.Place.X };

        var now = Ranks.Way(standing.rk, standing.wi);
        var before = hasWon ? Ranks.Way(standing.rk, standing.wi - 1) : now;
        Look(before);
        if (before < now) Glide.Value(this, before, now, Climbs, Climb).Delay(Opens);
    }

    void Climb(float way)
    {
        // Look overwrites `own`, so the old rank is taken first: a step from 3.9 to 4.1 turns 3
        // into 4 and punches that lamp.
        var old = own;
        Look(way);
        if (own > old) Glide.Punch(ranks.Of(own).Object, 0.4f, 0.4f);
    }

    void Look(float way) => ranks.Show(way, own = (int)way);
}
