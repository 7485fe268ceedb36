/*
 * Answers what power-ups and revivals cost or give at a map level, falling back to a logged
 * substitute for unknown input.
 */
namespace Game;

public partial class ObjectDataManager
{
    public CSVDataPowerUp GetDataPowerUp(int mapLevel)
    {
        // The cast turns a negative level into a huge number, -1 into 4294967295, so one
        // comparison rejects both ends.
        if ((uint)mapLevel < listDataPowerUp.Count) return listDataPowerUp[mapLevel];
        Log.Error($"Error Data Power Up: {mapLevel}");
        // The fallback needs at least one row in the table.
        return listDataPowerUp[0];
    }

    /// <summary>
    /// Ids follow the order of UtilityGame.listNamePowerUp: 2 is attack speed.
    /// </summary>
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

    /// <summary>
    /// An unknown id gives the defence percentage here, but the damage price above.
    /// </summary>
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

    static T Unknown<T>(int powerUpId, T instead)
    {
        Log.Error($"PowerId is not exist: {powerUpId}");
        return instead;
    }

    public CSVDataRevivePrice GetDataRevive(int levelMap)
    {
        if ((uint)levelMap < listDataRevivePrice.Count) return listDataRevivePrice[levelMap];
        Log.Info($"Get Data Revive Failed: {levelMap}");
        return listDataRevivePrice[0];
    }
}
