namespace Game;

/// <summary>What its breaths do to the hero: shares of the blow and of his speed, and for how many seconds.</summary>
[Asset]
public sealed class Boss4SkillConfig : ITable
{
    public float fireDamage, poisonDamage, slow, durationFire, durationFrozen, durationPoison, durationSlow;

    public void LoadData(TextAsset dataCsv)
    {
        if (CSVReader.Read(dataCsv) is [var row, ..]) row.Fill(this);
    }

    void ITable.Load(TableTexts texts) => LoadData(texts.Main);
}

/// <summary>What its fallen heads leave the hero: shares of his own strength, and how much more the last one gives.</summary>
[Asset]
public sealed class Boss4DropConfig : ITable
{
    public float moveSpeed, atkSpeed, damage, multiRate;

    public void LoadData(TextAsset dataCsv)
    {
        if (CSVReader.Read(dataCsv) is [var row, ..]) row.Fill(this);
    }

    void ITable.Load(TableTexts texts) => LoadData(texts.Main);
}
