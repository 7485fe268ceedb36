namespace Game;

/// <summary>What the player has done, read from the counters and the campaign. It stands in the save without a field of its own.</summary>
public sealed partial class DataPersonalRecord
{
    static AllTimeCounterData Done => GameCounter.Instance.allTimeCounterData;
    static List<MapDataLevel> Lands => Hub.dataCreatePlayer!.listDataMap ?? [];

    public TimeInGame CreateTime => Done.createTime;
    public int TotalPlayedTimeMinutes => Done.totalPlayedTimeMinutes;
    public int TotalStagePassed => Done.passBattleCount;
    public int MonsterKilled => GameCounter.Instance.GetAllTimeKilledMonstersCount();
    public int HighestCombo => Done.highestCombo;
    public int HighestElo => Done.highestElo;
    public int JoinedBattesArena => Done.joinedBattesArena;
    public int WinBattlesArena => Done.winPVPBattleCount;
    public int WinBetTimes => Done.winPVPBattleInBetCount;
    public int HighestWinStreak => Done.highestWinstreak;

    public int StarGot => Lands.Sum(land => land.AllLists.Sum(GetStarMapPassed));

    /// <summary>-1 while none is won.</summary>
    public static int GetStageMapPassed(List<MapDataState> listDataState) =>
        listDataState.Where(stage => stage.IsComplete).Select(stage => stage.mapLevel).DefaultIfEmpty(-1).Max();

    public static int GetStarMapPassed(List<MapDataState> listDataState) => listDataState.Sum(stage => stage.star);
}
