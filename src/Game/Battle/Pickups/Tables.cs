using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public DataPointInGame pointingameData => Table(ref field, static from => from.LoadPointInGame());
    public EventCoinMapData eventCoinMapData => Table(ref field, static from => from.LoadEventCoinMap());
    public List<CSVDataPotionInGame> listDataPotionInGame => pointingameData?.listDataPotionInGame ?? [];
}

public sealed partial class LoadResourceController
{
    public DataPointInGame? LoadPointInGame() => Load<DataPointInGame>(FORDER_DATA, "PointInGameData");
    public EventCoinMapData? LoadEventCoinMap() => Load<EventCoinMapData>(FORDER_DATA, "EventCoinMapData");
}
