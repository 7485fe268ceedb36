namespace Game;

/// <summary>The stages of one raid.</summary>
[Asset]
public sealed class RaidTotalLevel
{
    public string nameMap = "";
    public List<RaidLevel> listMapState = [];
}

/// <summary>One stage of a raid, as it is designed.</summary>
[Asset]
public partial class RaidLevel : SpawnPoint
{
    public TypeLevelMap typeMap = TypeLevelMap.Normal;
    /// <summary>In seconds, as for a stage of the campaign.</summary>
    public int timeInMap, time3Star, time2Star;
    public List<Item> reward = [];
    /// <summary>For a video.</summary>
    public Item adReward = new();
    public int levelRequier;
    /// <summary>How strong a hero should be.</summary>
    public int battleP;
    public Sound? bgAudio;

    public override void LoadDataPower(ObjectDataManager data) => LoadDataPower(typeMap, data);
}
