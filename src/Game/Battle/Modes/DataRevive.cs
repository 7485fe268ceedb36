namespace Game;

/// <summary>What a revive gives back.</summary>
[Table("Data/ReviveValueData")]
public sealed class DataReviveValue : ITable
{
    public CSVDataReviveValue dataReviveValue = new();

    public void LoadDataReviveValue(TextAsset csv) => dataReviveValue = CSVReader.ReadFirst(csv).Record<CSVDataReviveValue>();

    void ITable.Load(TableTexts texts) => LoadDataReviveValue(texts.Main);
}

/// <summary>Shares of the full health, and seconds taken off the clock.</summary>
public sealed class CSVDataReviveValue
{
    /// <summary>Whoever fell late has at least so many seconds: else he would pay to lose by the clock.</summary>
    const int LeastLeft = 30;

    public float gameOverPercentHpRevive;
    public int gameOverTimeRevive;
    public float timeOverPercentHpRevive;
    public int timeOverTimeRevive;

    /// <summary>Seconds that this battle's clock gives back now.</summary>
    public int TimeBack(ManagerModeBase battle, bool isTimeOut) => Math.Min(battle.TotalTimePlay, isTimeOut
        ? timeOverTimeRevive
        : Math.Max(gameOverTimeRevive, battle.TotalTimePlay + LeastLeft - battle.timeToFinish));
}

/// <summary>What a revive costs, by map level. Nothing uses it yet.</summary>
[Table("Data/RevivePriceData")]
public sealed class DataRevivePrice : ITable
{
    public List<CSVDataRevivePrice> listDataRevivePrice = [];

    public void LoadDataRevivePrice(TextAsset data) =>
        listDataRevivePrice = [.. CSVReader.Read(data).Select(row => row.Record<CSVDataRevivePrice>())];

    void ITable.Load(TableTexts texts) => LoadDataRevivePrice(texts.Main);
}

public sealed class CSVDataRevivePrice
{
    public int level;
    public int gameOverRevive;
    /// <summary>The currency.</summary>
    public string valueGameOver = "";
    public int timeOverRevive;
    public string valueTimeOver = "";
}
