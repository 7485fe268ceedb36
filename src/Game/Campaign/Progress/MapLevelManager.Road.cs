using static Game.TypeLevelMap;

namespace Game;

/// <summary>Where the signpost leads, and "Next" after a victory: along one road until its thief has fallen.</summary>
public partial class MapLevelManager
{
    /// <summary>Lands with fewer lamps to win come last, unless these are the last of their land.</summary>
    const int WorthARoad = 3;

    /// <summary>Who has fallen at so many lamps of a land leaves it until he is stronger.</summary>
    const int DefeatsEnough = 2;

    /// <summary>
    /// The next lamp of the land where the hero has lit his last one, on that difficulty. Then the campaign's own next stage, and at its end the strongest
    /// land that he can win. A lamp that he can't win, or has just lost, waits until he is stronger. Where no other is left: missing stars, then something
    /// to win among the stages of his strength.
    /// </summary>
    public StageOnOffer WhereHeGoesOn()
    {
        StageOnOffer own = new(Normal, mapProcessing, stageProcessing);
        if (Hub.GetHeroStat() is not { } hero) return own;
        var (isNew, last) = (IsLeftBehind, All.FirstOrDefault(it => it.Id == Hub.currentDataPlayer!.lastLamp));
        var isOver = last == null || IsCompletedMap(last.Difficulty, last.Map);
        if (!isNew && !IsAtTheEnd && (isOver || last!.Difficulty == Normal)) return own;

        var lost = All.Where(it => Defeats.Now.Warns(hero, it.Id)).ToList();
        var dark = All.Where(it => !IsWon(it) && !lost.Contains(it) && lost.Count(it.IsBeside) < DefeatsEnough
            && WayTo(it) is { } way && !lost.Exists(fell => fell.Id == way.Id)).ToList();
        if (!isOver && dark.Find(it => it.IsBeside(last!) && IsFair(hero, isNew: false, it)) is { } next) return WayTo(next)!;
        if (!isNew && !IsAtTheEnd) return own;
        if (IsAtTheEnd && StrongestLand(dark.FindAll(it => IsFair(hero, isNew, it))) is [var first, ..])
        {
            var way = WayTo(first)!;
            return way.Why != "" || last == null ? way : way with { Why = Localize.Text(isOver ? "new_road" : "other_road") };
        }

        List<StageOnOffer> won = [.. All.Where(it => IsWon(it) && IsFair(hero, isNew, it) && !lost.Contains(it)).OrderByDescending(HealthIn)];
        if (won.Count == 0) return new(Normal, 0, 0);
        // Who has nothing more to learn may go anywhere.
        var least = Hub.HeroLv.Lv == UtilityGame.MAX_HERO_LEVEL ? 0 : OwnStrength * HealthIn(won[0]);
        var worthy = won.FindAll(it => HealthIn(it) >= least);
        // Of those with the fewest stars, one on his own road.
        var poorest = (isNew ? worthy : won).OrderBy(StarsOf).ThenByDescending(it => last != null && it.IsBeside(last)).First();
        if (isNew) return poorest with { Why = Localize.Text("other_road") };
        return StarsOf(poorest) < MostStars ? poorest with { Why = Localize.Text("missing_stars") } : LateGoal.Among(worthy);
    }

    /// <summary>Of a land whose thief he can win before any other.</summary>
    List<StageOnOffer>? StrongestLand(List<StageOnOffer> dark) => dark
        .GroupBy(static it => (it.Difficulty, it.Map), static (_, lamps) => lamps.ToList())
        .MaxBy(lamps => (IsWorthARoad(lamps), lamps[^1].Stage == UtilityGame.MAX_STAGE_ID, HealthIn(lamps[^1])));

    bool IsWorthARoad(List<StageOnOffer> lamps) =>
        lamps.Count >= WorthARoad || lamps.Count == All.Count(it => it.IsBeside(lamps[0]) && !IsWon(it));

    /// <summary>The lamp itself if it is open, or the one whose missing star keeps it shut. Nothing where that one is dark, too.</summary>
    StageOnOffer? WayTo(StageOnOffer lamp)
    {
        if (IsUnlocked(lamp.Difficulty, lamp.Map, lamp.Stage)) return lamp;
        var easier = lamp with { Difficulty = lamp.Difficulty - 1 };
        return IsWon(easier) ? easier with { Why = Localize.Text("opens_lamp", UtilityGame.GetLocalizeTypeLevelMap(lamp.Difficulty)) } : null;
    }

    IEnumerable<StageOnOffer> All =>
        from difficulty in UtilityGame.listTypeMap
        from map in Enumerable.Range(0, NumberMap)
        from stage in Enumerable.Range(0, listAllMap[map].listMapState.Count)
        select new StageOnOffer(difficulty, map, stage);

    bool IsWon(StageOnOffer it) => IsCompletedStage(it.Difficulty, it.Map, it.Stage);
    int StarsOf(StageOnOffer it) => GetMapStar(it.Map, it.Stage, it.Difficulty);
}
