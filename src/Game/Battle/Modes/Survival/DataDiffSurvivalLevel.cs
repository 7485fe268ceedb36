namespace Game;

/// <summary>From when on monsters leave what they leave on a harder difficulty.</summary>
[Table("Data/DiffSurvivalLevelData")]
public sealed class DataDiffSurvivalLevel : ITable
{
    /// <summary>Their times rise.</summary>
    public List<DifficultSurvivalLevel> listDataDifficultSurvivalLevel = [];

    public void LoadDataDifficultSurvivalLevel(TextAsset csv) =>
        listDataDifficultSurvivalLevel =
            [.. CSVReader.Read(csv).Select(row => new DifficultSurvivalLevel(row.Enum<TypeLevelMap>("difficult"), row.Int("timeChange")))];

    void ITable.Load(TableTexts texts) => LoadDataDifficultSurvivalLevel(texts.Main);
}

public readonly record struct DifficultSurvivalLevel(TypeLevelMap typeMap, int time);
