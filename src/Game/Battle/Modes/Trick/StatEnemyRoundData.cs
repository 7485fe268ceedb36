/*
 * Reads the rows that add attack, defence and health in the trick mode from a CSV table, and finds
 * one by its id.
 */
namespace Game;

/// <summary>What each round of the trick mode adds to a monster.</summary>
[Table("TrickMode/StatEnemyRoundData")]
public sealed class StatEnemyRoundData : ITable
{
    public List<ItemStatEnemyRoundData> data = [];

    /// <summary>
    /// Null when no row has the id; if several share it, the first in the table wins.
    /// </summary>
    public ItemStatEnemyRoundData? GetEnemyDataById(int id) => data.Find(row => row.id == id);

    public void LoadStatEnemyRoundData(TextAsset csvRoundEnemy) =>
        data = [.. CSVReader.Read(csvRoundEnemy).Select(row => row.Record<ItemStatEnemyRoundData>())];

    void ITable.Load(TableTexts texts) => LoadStatEnemyRoundData(texts.Main);
}

public sealed class ItemStatEnemyRoundData
{
    public int id, atk, def, hp;
}
