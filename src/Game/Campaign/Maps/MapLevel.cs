namespace Game;

/// One stage of the campaign, as it is designed.
[Asset]
public class MapLevel : SpawnPoint
{
    public string name = "";
    /// From 0.
    public int stageId;
    /// The last stage of a map.
    public bool isBoss;
    /// A strengthened monster comes that is no boss.
    public bool isSpecial;
    /// Before the difficulty multiplies them.
    public int rwGold, rwExp;
    /// The seconds of a battle, and how many must be left for three and for two stars.
    public int timeInMap, time3Star, time2Star;
    public Sound? bgAudio;
    /// What one battle costs.
    public int stamina;
    /// So many battles may be skipped each day.
    public int skip;

    public bool CheckSkipUnlimited() => skip < 0;

    public override void LoadDataSpawnPoint(TextAsset text, ObjectDataManager? data)
    {
        onLoadSpawnPoint = () => isSpecial = true;
        base.LoadDataSpawnPoint(text, data);
    }

    public override void LoadDataPower(ObjectDataManager data) => LoadDataPower(TypeLevelMap.Normal, data);
}
