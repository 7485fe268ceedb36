using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public DataPointInGame pointingameData => Table(ref field, static from => from.LoadPointInGame());
    public List<CSVDataPotionInGame> listDataPotionInGame => pointingameData?.listDataPotionInGame ?? [];
}

public sealed partial class LoadResourceController
{
    public DataPointInGame? LoadPointInGame() => Load<DataPointInGame>(FORDER_DATA, "PointInGameData");
}
