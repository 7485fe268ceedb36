using static Game.TypeLevelMap;

namespace Game;

/// <summary>
/// Where the signpost leads the selected hero, and "Next" after a victory. Behind other heroes he follows their lamps, as far as the first road goes.
/// Then he lights new ones: all that he can win in his land, before he looks for another. Where he can win none, he dares the next one until he falls,
/// and then gets stronger at old ones.
/// </summary>
public partial class MapLevelManager
{
    /// <summary>
    /// Tolls. Who only strikes loses one fight of ten where it isn't higher than the first. Below the second he has outgrown what others have lit.
    /// `tests/Campaign -- --signs` tells where they lead him.
    /// </summary>
    const float TooHard = 24, Outgrown = 3.5f;

    /// <summary>In the hero's own land it may be so many times as high: he finishes it before he looks for another.</summary>
    const float AtHome = 1.7f;

    /// <summary>Where no land is worth the way he dares the next lamp of up to so many times the toll, until he falls at such a one.</summary>
    const float Dares = 2;

    /// <summary>So many new lamps make another land worth the way.</summary>
    const int WorthTheWay = 3;

    /// <summary>So many old ones he fights in turn to get stronger.</summary>
    const int InTurn = 5;

    public StageOnOffer WhereHeGoesOn()
    {
        if (Hub.GetHeroStat() is not { } hero) return new(Normal, mapProcessing, stageProcessing);
        var road = Road;
        var next = NextBehindOthers(hero, road);
        if (next != null && CanWin(hero, next)) return For("other_road", next);
        if (next == null && NewLamp(hero, road) is { } lamp) return lamp;

        var won = road.TakeWhile(it => it != next).Where(it => IsWon(it) && CanWin(hero, it)).ToList();
        if (won.Count == 0) return road[0];
        return IsWon(road[^1]) && !IsTooHard(hero, road[^1]) ? AtTheEnd(won) : ToGetStronger(hero, won);
    }

    /// <summary>All heroes share the lamps, and one may have joined the others lately, or be born again. What he has outgrown he passes by.</summary>
    StageOnOffer? NextBehindOthers(Dictionary<StatType, int> hero, List<StageOnOffer> road) =>
        road.Find(it => it.Difficulty == Normal && it.Id > Hub.currentDataPlayer!.lastLamp && IsWon(it) && Toll(hero, it) >= Outgrown);

    /// <summary>In his land, or else in the first one that is worth the way.</summary>
    StageOnOffer? NewLamp(Dictionary<StatType, int> hero, List<StageOnOffer> road)
    {
        var dark = road.FindAll(it => !IsWon(it) && WayTo(it) != null);
        // Where he has fallen, all that is as hard waits, too.
        var lost = dark.FindAll(it => Defeats.Now.Warns(hero, it.Id));
        var inReach = dark.FindAll(it => CanWin(hero, it) && CanWin(hero, WayTo(it)!) && !lost.Exists(fell => Toll(hero, fell) <= Toll(hero, it)));
        if (inReach.FindAll(IsWhereHeIs) is [var first, ..] here) return WayTo(here.Find(IsOpen) ?? first);

        var next = inReach.Find(it => inReach.Count(it.IsBeside) >= Math.Min(WorthTheWay, dark.Count(it.IsBeside)))
            ?? (lost.Exists(IsDaring) ? null : dark.Find(it => IsOpen(it) && !IsFarTooHard(hero, it) && IsDaring(it)));
        if (next == null) return null;
        // The stars that open lamps of that land are won on the way.
        if (inReach.Find(it => it.IsBeside(next) && !IsOpen(it)) is { } shut) return WayTo(shut);
        var isNew = next.Difficulty > Normal && !road.Exists(it => it.IsBeside(next) && IsWon(it));
        return isNew ? For("new_road", next) : next;

        bool IsDaring(StageOnOffer it) => Toll(hero, it) <= Dares * TooHard;
    }

    /// <summary>
    /// One of the last lamps in the hardest land that he can win, and another one after each victory. He leaves his own for one twice as hard.
    /// A land in which it would always be the same two only counts where there is no other.
    /// </summary>
    StageOnOffer ToGetStronger(Dictionary<StatType, int> hero, List<StageOnOffer> won)
    {
        var land = won.GroupBy(static it => (it.Difficulty, it.Map)).Select(static lamps => lamps.ToList())
            .MaxBy(lamps => (lamps.Count >= WorthTheWay, lamps.Max(it => Toll(hero, it) * (IsWhereHeIs(it) ? 2 : 1))))!;
        var few = land[^Math.Min(InTurn, land.Count)..];
        return For("other_road", few[GameCounter.Instance.allTimeCounterData.winBattleCount % few.Count]);
    }

    /// <summary>Nothing is too hard for him any more.</summary>
    StageOnOffer AtTheEnd(List<StageOnOffer> won)
    {
        won.Reverse();
        return won.Find(it => StarsOf(it) < MostStars) is { } poor ? For("missing_stars", poor) : LateGoal.Among(won);
    }

    bool CanWin(Dictionary<StatType, int> hero, StageOnOffer it) =>
        !IsTooHard(hero, it) && !IsFarTooHard(hero, it) && !Defeats.Now.Warns(hero, it.Id);

    bool IsTooHard(Dictionary<StatType, int> hero, StageOnOffer it) => Toll(hero, it) > TooHard * (IsWhereHeIs(it) ? AtHome : 1);

    static StageOnOffer For(string why, StageOnOffer it) => it with { Why = Localize.Text(why) };
}
