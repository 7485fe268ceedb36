namespace Game;

/// <summary>The shape of one skill, the same at every level: how many shots, how far, how long.</summary>
[Asset]
public abstract class StatsSkill : ITable
{
    public virtual void LoadData(TextAsset table) => CSVReader.ReadFirst(table).Fill(this);

    void ITable.Load(TableTexts texts) => LoadData(texts.Main);
}
