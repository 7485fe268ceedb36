namespace LocalServer;

/// <summary>
/// What a player's heroes have reached on the ladder and in the arena. It lies beside the copy of his save, so that the server of his other
/// computer goes on with it.
/// </summary>
sealed class Reached
{
    public List<LadderPlayer> ladder = [];
    public List<ArenaPlayer> arena = [];

    static List<LadderPlayer> Ladder => Book<LadderBook>.Page.players;
    static List<ArenaPlayer> Arena => Book<ArenaBook>.Page.players;

    /// <param name="copy">Its id begins with the player's, as those of his heroes do.</param>
    public static string By(string copy)
    {
        var player = copy.Split('-')[0];
        return Packed.Write(new Reached
        {
            ladder = Ladder.FindAll(one => one.hero.id.StartsWith(player, StringComparison.Ordinal)),
            arena = Arena.FindAll(one => one.id.StartsWith(player, StringComparison.Ordinal)),
        });
    }

    /// <summary>Takes over what has come further than here, so an old copy sets nobody back.</summary>
    /// <param name="packed">"" in copies of earlier versions.</param>
    public static void GoOn(string packed)
    {
        if (Packed.Read<Reached>(packed) is not { } there) return;
        foreach (var hero in there.ladder.Select(static one => one.hero).Concat(there.arena.Select(static one => one.hero))) OutsideHero.Check(hero);
        Merge(there.ladder, Ladder, static one => one.hero.id, Progress);
        Merge(there.arena, Arena, static one => one.id, Progress);
    }

    static void Merge<T>(List<T> there, List<T> here, Func<T, string> id, Func<T, IComparable> progress)
    {
        foreach (var one in there.Where(one => !Book<LadderBook>.Page.gone.Contains(id(one))))
        {
            var place = here.FindIndex(known => id(known) == id(one));
            // In front: the last one on the ladder is always the hero who was here last.
            if (place < 0) here.Insert(0, one);
            else if (progress(here[place]).CompareTo(progress(one)) < 0) here[place] = one;
        }
    }

    // Each number only grows, or begins anew when one before it has grown. A season or week that lies ahead was stamped by a wrong clock.
    static IComparable Progress(LadderPlayer one) =>
        (ObjectDataManager.Instance.rankladderData.Climb(one.rank, one.wins), one.reward.lsr, Math.Min(one.season, Calendar.Season), one.fights, one.toldIn);

    static IComparable Progress(ArenaPlayer one) => (Math.Min(one.week, Calendar.Week), one.fights, one.toldIn);
}
