using static Game.TypeLevelMap;

namespace Game;

public partial class DataPersonalRecord
{
    /// <summary>The last land that has a won stage, and there the hardest difficulty that has one.</summary>
    public string HighestMapPassed
    {
        get
        {
            for (var land = Lands.Count - 1; land >= 0; land--)
            {
                foreach (var difficulty in UtilityGame.listTypeMap.Reverse())
                    if (GetStageMapPassed(Lands[land].GetDataMap(difficulty)) is >= 0 and var stage)
                        return StageNames.Full(difficulty, land, stage);
                if (GetStageMapPassed(Lands[land].listDataEasy) is >= 0 and var easy) return StageNames.Full(Normal, land, easy);
            }
            return StageNames.Full(Normal, 0, 0);
        }
    }
}
