namespace Game;

/// The stages of one raid.
[Asset]
public sealed class RaidTotalLevel
{
    public string nameMap = "";
    public List<RaidLevel> listMapState = [];
}

/// One stage of a raid, as it is designed.
[Asset]
public class RaidLevel : SpawnPoint
{
    public TypeLevelMap typeMap = TypeLevelMap.Normal;
    /// In seconds, as for a stage of the campaign.
    public int timeInMap, time3Star, time2Star;
    public List<Item> reward = [];
    /// For a video.
    public Item adReward = new();
    public int levelRequier;
    /// How strong a hero should be.
    public int battleP;
    public Sound? bgAudio;

    public override void LoadDataPower(ObjectDataManager data) => LoadDataPower(typeMap, data);
}
