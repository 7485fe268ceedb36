namespace Game;

/// <summary>Who comes to a survival run, and when.</summary>
[Table("Data/SurvivalEnemiesData")]
public sealed class DataSurvivalEnemies : ITable
{
    public List<SurvivalEnemy> listSurvivalEnemies = [];

    public void LoadDataSurvivalEnemySpawn(TextAsset csv) =>
        listSurvivalEnemies = [.. CSVReader.Read(csv).Select(row => row.Record<SurvivalEnemy>())];

    void ITable.Load(TableTexts texts) => LoadDataSurvivalEnemySpawn(texts.Main);
}

/// <summary>One kind of monster. All times are seconds.</summary>
public sealed class SurvivalEnemy
{
    public int id;
    public int firstSpawn, spawnFrequency, numberMonster;

    /// <summary>What each step adds, and how long it takes. The level grows from the first spawn on, all else from the beginning.</summary>
    public int timeIncreaseLevel, levelIncrease;
    public int timeIncreaseAtk, atkIncrease, timeIncreaseDef, defIncrease, timeIncreaseHp, hpIncrease;
    public int timeIncreaseGold, goldIncrease, timeIncreaseExp, expIncrease;
}
