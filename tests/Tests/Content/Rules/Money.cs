/// Countries are looked up exactly, and a new account fits its limits.
class Money : ContentRule
{
    const int MostStamina = 100;

    public override IEnumerable<string> Breaches() =>
    [
        .. Data.exchangerateData.listExchangeRate.GroupBy(row => row.countryCode)
            .Where(rows => rows.Count() > 1 || rows.Key.Length != 2 || rows.Key != rows.Key.ToUpperInvariant() || rows.First().exchangeRate <= 0)
            .Select(rows => $"the rate of \"{rows.Key}\" is wrong"),
        .. Unless(Data.exchangerateData.listExchangeRate.Exists(row => row is { countryCode: "US", exchangeRate: 1 }), "a dollar is not a dollar"),
        .. Unless(Data.dataCreatePlayer is { gold: > 0, stamina: > 0 and <= MostStamina, rateDropPotion: >= 0 and < 1 }, "a new account is out of its limits"),
    ];
}
