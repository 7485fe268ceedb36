using static Game.TypeLevelMap;

namespace Game;

/// <summary>The lamps in the order in which heroes come to them.</summary>
public partial class MapLevelManager
{
    /// <summary>All lands, then each one again on all harder roads, as the next land asks for more than the hardest road through this one.</summary>
    List<StageOnOffer> Road =>
    [
        .. LandsOn(Normal),
        .. LandsOn([.. UtilityGame.listTypeMap.Where(static difficulty => difficulty > Normal)]),
    ];

    IEnumerable<StageOnOffer> LandsOn(params TypeLevelMap[] difficulties) =>
        from map in Enumerable.Range(0, NumberMap)
        from difficulty in difficulties
        from stage in Enumerable.Range(0, listAllMap[map].listMapState.Count)
        select new StageOnOffer(difficulty, map, stage);

    /// <summary>The first lamp after this land; none after the last one.</summary>
    public StageOnOffer? Behind(TypeLevelMap difficulty, int map) =>
        Road.SkipWhile(it => (it.Difficulty, it.Map) != (difficulty, map)).FirstOrDefault(it => (it.Difficulty, it.Map) != (difficulty, map));

    /// <summary>The lamp itself if it is open, or the one whose missing star keeps it shut. Nothing where that one is dark, too.</summary>
    StageOnOffer? WayTo(StageOnOffer lamp)
    {
        if (IsUnlocked(lamp.Difficulty, lamp.Map, lamp.Stage)) return lamp;
        var easier = lamp with { Difficulty = lamp.Difficulty - 1 };
        return IsWon(easier) ? easier with { Why = Localize.Text("opens_lamp", UtilityGame.GetLocalizeTypeLevelMap(lamp.Difficulty)) } : null;
    }

    /// <summary>Where the selected hero has come to. Nowhere yet if a few blows would kill him there, as when he is born again.</summary>
    int PlaceOn(List<StageOnOffer> road) =>
        road.FindIndex(it => it.Id == Hub.currentDataPlayer!.lastLamp && !IsFarTooHard(it.Difficulty, it.Map, it.Stage));

    /// <summary>His place once he has won this lamp. He goes back only for a new one of the first road: what was left behind on others isn't his place.</summary>
    public int PlaceAfter(StageOnOffer lamp)
    {
        var road = Road;
        var isNext = lamp.Difficulty == Normal && !IsWon(lamp);
        return isNext || road.IndexOf(lamp) > PlaceOn(road) ? lamp.Id : Hub.currentDataPlayer!.lastLamp;
    }

    bool IsWon(StageOnOffer it) => IsCompletedStage(it.Difficulty, it.Map, it.Stage);
    int StarsOf(StageOnOffer it) => GetMapStar(it.Map, it.Stage, it.Difficulty);
}
