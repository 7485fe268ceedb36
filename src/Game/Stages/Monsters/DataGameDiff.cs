namespace Game;

/// <summary>How monsters and rewards change with the difficulty.</summary>
[Table("Data/GameDiffData")]
public sealed class DataGameDiff : ITable
{
    /// <summary>From easy to hell.</summary>
    public List<DataGameDifficult> listDataGameDifficult = [];

    public void LoadDataGameDifficult(TextAsset data) =>
        listDataGameDifficult = [.. CSVReader.Read(data).Select(row => row.Record<DataGameDifficult>())];

    void ITable.Load(TableTexts texts) => LoadDataGameDifficult(texts.Main);
}

/// <summary>Factors, but `moveSpeed`, which is added.</summary>
public sealed class DataGameDifficult
{
    public string difficult = "";
    public float damage, def, hp, moveSpeed, attackSpeed, critDamage, critRate, gold, exp, score;
    /// <summary>Shown beside the rewards of a stage.</summary>
    public float bonusGold, bonusExp;

    /// <summary>Leaves monsters and rewards as they are.</summary>
    public static DataGameDifficult Neutral =>
        new() { damage = 1, def = 1, hp = 1, attackSpeed = 1, critDamage = 1, critRate = 1, gold = 1, exp = 1, score = 1 };
}
