namespace Game;

/// <summary>How strong the bosses of the first trial are, by map.</summary>
[Asset]
public sealed class DataBossTutorials
{
    public List<DataLevelConfig> dataBossTutorials = [];
}
