namespace Game;

/// <summary>The lamps, as the signpost sees them.</summary>
public partial class MapLevelManager
{
    /// <summary>All lands, then all again on each harder difficulty.</summary>
    List<StageOnOffer> Road =>
    [
        .. from difficulty in UtilityGame.listTypeMap
           from map in Enumerable.Range(0, NumberMap)
           from stage in Enumerable.Range(0, listAllMap[map].listMapState.Count)
           select new StageOnOffer(difficulty, map, stage),
    ];

    /// <summary>The lamp that he is about to light when he goes this way, or else the first one that is dark. None when all burn.</summary>
    public StageOnOffer? NewLampBehind(StageOnOffer way)
    {
        var dark = Road.FindAll(it => !IsWon(it));
        return dark.Find(it => WayTo(it)?.Id == way.Id) ?? dark.FirstOrDefault();
    }

    /// <summary>The lamp itself if it is open, or the one whose missing star keeps it shut. Nothing where that one is dark, too.</summary>
    StageOnOffer? WayTo(StageOnOffer lamp)
    {
        if (IsOpen(lamp)) return lamp;
        var easier = lamp with { Difficulty = lamp.Difficulty - 1 };
        return IsWon(easier) ? easier with { Why = Localize.Text("opens_lamp", UtilityGame.GetLocalizeTypeLevelMap(lamp.Difficulty)) } : null;
    }

    /// <summary>In the land of the lamp to which he has come, on that difficulty.</summary>
    static bool IsWhereHeIs(StageOnOffer it) => it.Id / 100 == Hub.currentDataPlayer!.lastLamp / 100;

    bool IsOpen(StageOnOffer it) => IsUnlocked(it.Difficulty, it.Map, it.Stage);
    bool IsWon(StageOnOffer it) => IsCompletedStage(it.Difficulty, it.Map, it.Stage);
    int StarsOf(StageOnOffer it) => GetMapStar(it.Map, it.Stage, it.Difficulty);
}
