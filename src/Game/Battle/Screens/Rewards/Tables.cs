/*
 * Joins the video reward tables to the game's data. Each table property hands its own backing
 * field and a loader to Table, and the loader asks Load for the type alone; the path stands in
 * that type's Table attribute.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataVideoRewardInGame videorewardingameData => Table(ref field, static from => from.LoadVideoRewardInGame());
    /// <summary>
    /// Without a table this is an empty list, so callers can loop over it.
    /// </summary>
    public List<CSVDataVideoRewardInGame> listDataVideoRewardInGame => videorewardingameData?.listDataVideoRewardInGame ?? [];
    public DataSurvivalVideoReward survivalVideoRewardData => Table(ref field, static from => from.LoadSurvivalVideoReward());
    public DataTrickModevideoReward trickModeVideoRewardData => Table(ref field, static from => from.LoadTrickModevideoReward());
}

public sealed partial class LoadResourceController
{
    public DataVideoRewardInGame? LoadVideoRewardInGame() => Load<DataVideoRewardInGame>();
    public DataSurvivalVideoReward? LoadSurvivalVideoReward() => Load<DataSurvivalVideoReward>();
    public DataTrickModevideoReward? LoadTrickModevideoReward() => Load<DataTrickModevideoReward>();
}
