using static Game.TypeLevelMap;

namespace Game;

/// <summary>What the player has done, read from the counters and the campaign. It stands in the save without a field of its own.</summary>
public sealed class DataPersonalRecord
{
    /// <summary>The hardest first.</summary>
    static readonly TypeLevelMap[] Difficulties = [Hell, Nightmare, Extreme, Hard, Normal];

    static AllTimeCounterData Done => GameCounter.Instance.allTimeCounterData;
    static List<MapDataLevel> Lands => GameManager.Instance.dataCreatePlayer!.listDataMap ?? [];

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

    /// <summary>The last land that has a won stage, and there the hardest difficulty that has one.</summary>
    public string HighestMapPassed
    {
        get
        {
            for (var land = Lands.Count - 1; land >= 0; land--)
            {
                foreach (var difficulty in Difficulties)
                    if (GetStageMapPassed(Lands[land].GetDataMap(difficulty)) is >= 0 and var stage)
                        return StageNames.Full(difficulty, land, stage);
                if (GetStageMapPassed(Lands[land].listDataEasy) is >= 0 and var easy) return StageNames.Full(Normal, land, easy);
            }
            return StageNames.Full(Normal, 0, 0);
        }
    }

    /// <summary>-1 while none is won.</summary>
    public static int GetStageMapPassed(List<MapDataState> listDataState) =>
        listDataState.Where(stage => stage.complete).Select(stage => stage.mapLevel).DefaultIfEmpty(-1).Max();

    public static int GetStarMapPassed(List<MapDataState> listDataState) => listDataState.Sum(stage => stage.star);
}
