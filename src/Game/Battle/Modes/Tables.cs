/*
 * Gives out the revive tables: each table property hands Table its own backing field and a loader
 * from LoadResourceController, and GetDataRevive picks a price row by level.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataReviveValue revivevalueData => Table(ref field, static from => from.LoadReviveValue());
    public CSVDataReviveValue dataReviveValue => revivevalueData?.dataReviveValue!;
    public DataRevivePrice revivepriceData => Table(ref field, static from => from.LoadRevivePrice());
    public List<CSVDataRevivePrice> listDataRevivePrice => revivepriceData?.listDataRevivePrice ?? [];

    public CSVDataRevivePrice GetDataRevive(int levelMap)
    {
        // As uint a negative number turns huge, so -1 fails this one test too and gets row 0.
        if ((uint)levelMap < listDataRevivePrice.Count) return listDataRevivePrice[levelMap];
        Log.Info($"Get Data Revive Failed: {levelMap}");
        return listDataRevivePrice[0];
    }
}

public sealed partial class LoadResourceController
{
    public DataReviveValue? LoadReviveValue() => Load<DataReviveValue>();
    public DataRevivePrice? LoadRevivePrice() => Load<DataRevivePrice>();
}
