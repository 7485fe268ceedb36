using static Game.TypeLevelMap;

namespace Game;

/// <summary>
/// Where the signpost leads, and "Next" after a victory. All lamps lie on one road, and each hero has a place of his own there. From it he goes on,
/// lamp by lamp. What he has outgrown is passed by, and what is too hard for him sends him a few lamps back.
/// </summary>
public partial class MapLevelManager
{
    /// <summary>
    /// Tolls. Who only strikes loses one fight of ten where it isn't higher than the first. Below the second he has outgrown what others have lit.
    /// `tests/Campaign -- --signs` tells where they lead him.
    /// </summary>
    const float TooHard = 45, Outgrown = 3.5f;

    /// <summary>A thief's toll may be so many times as high.</summary>
    const float AtAThief = 2;

    const int AFewLamps = 5;

    public StageOnOffer WhereHeGoesOn()
    {
        if (Hub.GetHeroStat() is not { } hero) return new(Normal, mapProcessing, stageProcessing);
        var road = Road;
        var place = PlaceOn(road);
        var land = road[Math.Max(place, 0)];
        var ahead = road.Where((it, i) => IsWon(it) ? i > place && Toll(hero, it) >= Outgrown : WayTo(it) != null).ToList();
        var next = ahead.Find(land.IsBeside) ?? ahead.FirstOrDefault();
        // The stars that open a land's lamps come before it.
        var way = next == null ? null : ahead.Where(next.IsBeside).Select(WayTo).FirstOrDefault(static way => way!.Why != "") ?? next;
        if (way != null && CanWin(hero, way))
            return way.Why != "" ? way : IsWon(way) ? For("other_road", way) : way.Difficulty == Normal || way.IsBeside(land) ? way : For("new_road", way);

        var back = road.TakeWhile(it => it != next).Where(it => WayTo(it) == it && CanWin(hero, it)).ToList();
        if (back.Count == 0) return road[0];
        if (back.Find(it => !IsWon(it)) is { } left) return For("other_road", left);
        if (next == null) return AtTheEnd(back);
        var few = back[^Math.Min(AFewLamps, back.Count)..];
        return For("other_road", few[GameCounter.Instance.allTimeCounterData.winBattleCount % few.Count]);
    }

    /// <summary>All lamps burn.</summary>
    StageOnOffer AtTheEnd(List<StageOnOffer> road)
    {
        road.Reverse();
        return road.Find(it => StarsOf(it) < MostStars) is { } poor ? For("missing_stars", poor) : LateGoal.Among(road);
    }

    bool CanWin(Dictionary<StatType, int> hero, StageOnOffer it) => !IsTooHard(hero, it) && !Defeats.Now.Warns(hero, it.Id);

    bool IsTooHard(Dictionary<StatType, int> hero, StageOnOffer it) =>
        Toll(hero, it) > (it.Stage == UtilityGame.MAX_STAGE_ID ? AtAThief : 1) * TooHard;

    static StageOnOffer For(string why, StageOnOffer it) => it with { Why = Localize.Text(why) };
}
