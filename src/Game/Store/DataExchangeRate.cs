namespace Game;

[Table("Data/ExchangeRateData")]
public sealed class DataExchangeRate : ITable
{
    public List<ExchangeRate> listExchangeRate = [];

    public void LoadExchangeRate(TextAsset table) =>
        listExchangeRate = [.. CSVReader.Read(table).Select(row => row.Record<ExchangeRate>())];

    void ITable.Load(TableTexts texts) => LoadExchangeRate(texts.Main);
}

public sealed class ExchangeRate
{
    /// <summary>Two capital letters.</summary>
    public string countryCode = "";
    public string country = "";
    /// <summary>Shown behind a price.</summary>
    public string currency = "";
    /// <summary>How many units a US dollar is worth.</summary>
    public float exchangeRate;
}
