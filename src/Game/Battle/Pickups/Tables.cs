/*
 * Gives the battle's pickup tables, each fetched through Table with its own loader.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataPointInGame pointingameData => Table(ref field, static from => from.LoadPointInGame());
    public EventCoinMapData eventCoinMapData => Table(ref field, static from => from.LoadEventCoinMap());
    /// <summary>
    /// Without a table or its list this is a new empty list, so callers can loop without a null
    /// check.
    /// </summary>
    public List<CSVDataPotionInGame> listDataPotionInGame => pointingameData?.listDataPotionInGame ?? [];
}

public sealed partial class LoadResourceController
{
    public DataPointInGame? LoadPointInGame() => Load<DataPointInGame>();
    public EventCoinMapData? LoadEventCoinMap() => Load<EventCoinMapData>();
}
