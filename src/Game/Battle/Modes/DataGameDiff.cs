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
}
