namespace Game;

[Asset]
public sealed class DataCreatedPlayer : ITable
{
    public CSVDataCreateplayer dataCreatePlayer = new();

    public void LoadDataCreatePlayer(TextAsset data) => dataCreatePlayer = CSVReader.ReadFirst(data).Record<CSVDataCreateplayer>();

    void ITable.Load(TableTexts texts) => LoadDataCreatePlayer(texts.Main);
}

/// What a new account starts with.
public sealed class CSVDataCreateplayer
{
    public int gold, soul, skip, stamina;
    /// The level that opens the arena's bets.
    public int betUnlockLevel;
    [Column("rateDropSoulSurvival")] public float rateDropPotion;
}
