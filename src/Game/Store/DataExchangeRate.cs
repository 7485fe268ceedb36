namespace Game;

[Asset]
public sealed class DataExchangeRate : ITable
{
    public List<ExchangeRate> listExchangeRate = [];

    public void LoadExchangeRate(TextAsset table) =>
        listExchangeRate = [.. CSVReader.Read(table).Select(row => row.Record<ExchangeRate>())];

    void ITable.Load(TableTexts texts) => LoadExchangeRate(texts.Main);
}

public sealed class ExchangeRate
{
    /// Two capital letters.
    public string countryCode = "";
    public string country = "";
    /// Shown behind a price.
    public string currency = "";
    /// Units a US dollar.
    public float exchangeRate;
}
