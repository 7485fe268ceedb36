using static Game.TypeLevelMap;

namespace Game;

/// <summary>
/// Where the signpost leads the selected hero, and "Next" after a victory. Behind other heroes he follows their lamps, as far as the first road goes.
/// Then he lights new ones: all that he can win in his land, before he looks for another. Where he can win none, he dares harder ones until he falls,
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

    /// <summary>Where no land is worth the way he dares lamps of up to so many times the toll, until he falls at such a one.</summary>
    const float Dares = 2;

    /// <summary>So many new lamps make another land worth the way.</summary>
    const int WorthTheWay = 3;

    /// <summary>To get stronger he fights in so many lands in turn, at so many old ones of each.</summary>
    const int LandsInTurn = 5, LampsInTurn = 6;

    public StageOnOffer WhereHeGoesOn()
    {
        if (Hub.GetHeroStat() is not { } hero) return new(Normal, mapProcessing, stageProcessing);
        var road = Road;
        var next = NextBehindOthers(hero, road);
        if (next != null && CanWin(hero, next)) return For("other_road", next);
        if (next == null && NewLamp(hero, road) is { } lamp) return lamp;

        var won = road.TakeWhile(it => it != next).Where(it => IsWon(it) && CanWin(hero, it)).ToList();
        if (won.Count == 0) return road[0];
        return ToWinAgain(IsWon(road[^1]) && !IsTooHard(hero, road[^1]) ? won : [ToGetStronger(hero, won)]);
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

        var dares = lost.Exists(IsDaring) ? [] : dark.FindAll(it => IsOpen(it) && IsDaring(it));
        if ((FirstOf(inReach) ?? dares.Find(IsWhereHeIs) ?? FirstOf(dares)) is not { } next) return null;
        // The stars that open lamps of that land are won on the way.
        if (inReach.Find(it => it.IsBeside(next) && !IsOpen(it)) is { } shut) return WayTo(shut);
        var isNew = next.Difficulty > Normal && !road.Exists(it => it.IsBeside(next) && IsWon(it));
        return isNew ? For("new_road", next) : next;

        bool IsDaring(StageOnOffer it) => !IsFarTooHard(hero, it) && Toll(hero, it) <= Dares * TooHard;
        StageOnOffer? FirstOf(List<StageOnOffer> lamps) => lamps.Find(it => lamps.Count(it.IsBeside) >= Math.Min(WorthTheWay, dark.Count(it.IsBeside)));
    }

    /// <summary>Through the last lands of his road that he hasn't outgrown, and the last lamps of each: another one after each victory.</summary>
    StageOnOffer ToGetStronger(Dictionary<StatType, int> hero, List<StageOnOffer> won)
    {
        var lands = won.GroupBy(static it => (it.Difficulty, it.Map)).Select(static land => land.TakeLast(LampsInTurn).ToList()).ToList();
        var worth = lands.FindAll(land => land.Count >= WorthTheWay && Toll(hero, land[^1]) >= Outgrown).TakeLast(LandsInTurn);
        var lamps = worth.DefaultIfEmpty(lands[^1]).SelectMany(static land => land).ToList();
        return lamps[GameCounter.Instance.allTimeCounterData.winBattleCount % lamps.Count];
    }

    /// <summary>Missing stars, then materials and better times.</summary>
    StageOnOffer ToWinAgain(List<StageOnOffer> won)
    {
        won.Reverse();
        return won.Find(it => StarsOf(it) < MostStars) is { } poor ? For("missing_stars", poor) : LateGoal.Among(won);
    }

    bool CanWin(Dictionary<StatType, int> hero, StageOnOffer it) => !IsTooHard(hero, it) && !Defeats.Now.Warns(hero, it.Id);

    /// <summary>Whoever buys only weapons pays a low toll also where a few blows fell him.</summary>
    bool IsTooHard(Dictionary<StatType, int> hero, StageOnOffer it) =>
        IsFarTooHard(hero, it) || Toll(hero, it) > TooHard * (IsWhereHeIs(it) ? AtHome : 1);

    static StageOnOffer For(string why, StageOnOffer it) => it with { Why = Localize.Text(why) };
}
