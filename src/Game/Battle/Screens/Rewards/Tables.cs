using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public DataVideoRewardInGame videorewardingameData => Table(ref field, static from => from.LoadVideoRewardInGame());
    public List<CSVDataVideoRewardInGame> listDataVideoRewardInGame => videorewardingameData?.listDataVideoRewardInGame ?? [];
    public DataSurvivalVideoReward survivalVideoRewardData => Table(ref field, static from => from.LoadSurvivalVideoReward());
    public DataGiftsADay giftsADay => Table(ref field, static from => from.LoadGiftsADay());
    public DataTrickModevideoReward trickModeVideoRewardData => Table(ref field, static from => from.LoadTrickModevideoReward());
}

public sealed partial class LoadResourceController
{
    public DataVideoRewardInGame? LoadVideoRewardInGame() => Load<DataVideoRewardInGame>(FORDER_DATA, "VideoRewardInGameData");
    public DataSurvivalVideoReward? LoadSurvivalVideoReward() => Load<DataSurvivalVideoReward>(FORDER_DATA, "SurvivalVideoRewardData");
    public DataGiftsADay? LoadGiftsADay() => Load<DataGiftsADay>(FORDER_DATA, "GiftsADayData");
    public DataTrickModevideoReward? LoadTrickModevideoReward() => Load<DataTrickModevideoReward>(FORDER_DATA, "TrickModevideoReward");
}
