namespace Game;

[Table("Data/CreatedPlayerData")]
public sealed class DataCreatedPlayer : ITable
{
    public CSVDataCreateplayer dataCreatePlayer = new();

    public void LoadDataCreatePlayer(TextAsset data) => dataCreatePlayer = CSVReader.ReadFirst(data).Record<CSVDataCreateplayer>();

    void ITable.Load(TableTexts texts) => LoadDataCreatePlayer(texts.Main);
}

/// <summary>What a new account starts with.</summary>
public sealed class CSVDataCreateplayer
{
    public int gold, soul, skip, stamina;
    /// <summary>The level that opens the arena's bets.</summary>
    public int betUnlockLevel;
    [Column("rateDropSoulSurvival")] public float rateDropPotion;
}
