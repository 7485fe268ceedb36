namespace Game;

/// <summary>How much stronger all monsters become while the run goes on.</summary>
[Table("Data/UpgradeMonsterByTimeSurvivalData")]
public sealed class DataUpgradeMonsterByTimeSurvival : ITable
{
    /// <summary>Their times rise.</summary>
    public List<UpgradeMonsterByTime> upgradeMonsterByTimeSurvival = [];

    public void LoadDataUpgradeMonsterSurvivalByTime(TextAsset csv) =>
        upgradeMonsterByTimeSurvival = [.. CSVReader.Read(csv).Select(row => row.Record<UpgradeMonsterByTime>())];

    void ITable.Load(TableTexts texts) => LoadDataUpgradeMonsterSurvivalByTime(texts.Main);
}

public sealed class UpgradeMonsterByTime
{
    public int id, time;

    /// <summary>Factors of what they can take and deal, and of what they leave.</summary>
    public float multiStats, multiPrize;
}
