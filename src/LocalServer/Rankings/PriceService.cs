namespace LocalServer;

/// <summary>What a dollar is worth elsewhere, as the game's own table has it.</summary>
sealed class PriceService : Service
{
    public override void Open(Server server) => server.On(Routes.LocalPrices, static form =>
        ObjectDataManager.Instance.exchangerateData.listExchangeRate.Find(row => row.countryCode == form["cd"]) is { } row
            ? new() { cd = row.countryCode, ex = row.exchangeRate }
            : new() { er = (int)ErrorCode.Normal_Error });
}
