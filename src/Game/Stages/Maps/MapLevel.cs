namespace Game;

/// <summary>One stage of the campaign, as it is designed.</summary>
[Asset]
public class MapLevel : SpawnPoint
{
    public string name = "";
    /// <summary>From 0.</summary>
    public int stageId;
    /// <summary>The last stage of a map.</summary>
    public bool isBoss;
    /// <summary>A strengthened monster comes that is no boss.</summary>
    public bool isSpecial;
    /// <summary>Before the difficulty multiplies them.</summary>
    public int rwGold, rwExp;
    /// <summary>The seconds of a battle, and how many must be left for three and for two stars.</summary>
    public int timeInMap, time3Star, time2Star;
    public Sound? bgAudio;
    /// <summary>From a boss's warning on.</summary>
    public Sound? bossAudio;
    /// <summary>What one battle costs.</summary>
    public int stamina;
    /// <summary>So many battles may be skipped each day.</summary>
    public int skip;

    public bool CheckSkipUnlimited() => skip < 0;

    public override void LoadDataSpawnPoint(TextAsset text, ObjectDataManager? data)
    {
        onLoadSpawnPoint = () => isSpecial = true;
        base.LoadDataSpawnPoint(text, data);
    }

    public override void LoadDataPower(ObjectDataManager data) => LoadDataPower(TypeLevelMap.Normal, data);
}
