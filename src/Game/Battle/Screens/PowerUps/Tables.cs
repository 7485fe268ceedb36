/*
 * Finds what a power-up costs and gives on a stage. Both getters take the stage's row from
 * GetDataPowerUp and then pick a column by power-up id, so ids 0 to 3 must stand for the same
 * power-up in both switches.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataPowerUps powerupData => Table(ref field, static from => from.LoadPowerUp());
    public List<CSVDataPowerUp> listDataPowerUp => powerupData?.listDataPowerUp ?? [];

    public CSVDataPowerUp GetDataPowerUp(int mapLevel)
    {
        // As uint a negative level turns huge: -1 fails this single comparison just as a level
        // past the end does.
        if ((uint)mapLevel < listDataPowerUp.Count) return listDataPowerUp[mapLevel];
        Log.Error($"Error Data Power Up: {mapLevel}");
        return listDataPowerUp[0];
    }

    public int GetPricePowerUp(int mapLevel, int powerUpId)
    {
        var row = GetDataPowerUp(mapLevel);
        return powerUpId switch
        {
            0 => row.priceDamage,
            1 => row.priceHP,
            2 => row.priceSpeed,
            3 => row.priceDef,
            _ => Unknown(powerUpId, row.priceDamage),
        };
    }

    public float GetPercentPowerUp(int mapLevel, int powerUpId)
    {
        var row = GetDataPowerUp(mapLevel);
        return powerUpId switch
        {
            0 => row.percentDamage,
            1 => row.percentHP,
            2 => row.percentSpeed,
            3 => row.percentDef,
            _ => Unknown(powerUpId, row.percentDef),
        };
    }

    /// <summary>
    /// Lets a switch arm log an unknown id and still yield a value: the damage price there, the
    /// defence share here.
    /// </summary>
    static T Unknown<T>(int powerUpId, T instead)
    {
        Log.Error($"PowerId is not exist: {powerUpId}");
        return instead;
    }
}

public sealed partial class LoadResourceController
{
    public DataPowerUps? LoadPowerUp() => Load<DataPowerUps>();
}
