namespace Game;

/// How monsters and rewards change with the difficulty.
[Asset]
public sealed class DataGameDiff : ITable
{
    /// From easy to hell.
    public List<DataGameDifficult> listDataGameDifficult = [];

    public void LoadDataGameDifficult(TextAsset data) =>
        listDataGameDifficult = [.. CSVReader.Read(data).Select(row => row.Record<DataGameDifficult>())];

    void ITable.Load(TableTexts texts) => LoadDataGameDifficult(texts.Main);
}

/// Factors, but `moveSpeed`, which is added.
public sealed class DataGameDifficult
{
    public string difficult = "";
    public float damage, def, hp, moveSpeed, attackSpeed, critDamage, critRate, gold, exp, score;
    /// Shown beside the rewards of a stage.
    public float bonusGold, bonusExp;

    /// Changes nothing.
    public static DataGameDifficult Neutral =>
        new() { damage = 1, def = 1, hp = 1, attackSpeed = 1, critDamage = 1, critRate = 1, gold = 1, exp = 1, score = 1 };
}
