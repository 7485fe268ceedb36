using System.Globalization;

namespace Game;

/// <summary>Writes dollar prices in the player's money, where the store names no price.</summary>
public static class ObjectDataHelper
{
    sealed class Found
    {
        public ExchangeRate? Rate;
    }

    /// <summary>The rate that was looked up last, or that of today.</summary>
    static ref ExchangeRate? cacheExchangeRate => ref Application.State<Found>().Rate;

    /// <summary>Whole dollars times the rate. Countries without a rate read the price in dollars.</summary>
    public static string GetLocalPrice(float priceUSD, string countryCode = "") =>
        RateOf(countryCode) is { } rate
            ? $"{UtilityGame.ConvertKMT(rate.exchangeRate * MathF.Round(priceUSD))} {rate.currency}"
            : IAPManager.InStoreMoney(priceUSD) ?? priceUSD.ToString(CultureInfo.InvariantCulture) + "$";

    public static float GetValuePriceLocal(float priceUSD, string countryCode = "") =>
        RateOf(countryCode) is { } rate ? rate.exchangeRate * priceUSD : priceUSD;

    public static string GetCurrency(string countryCode) => Find(countryCode)?.currency ?? "USD";

    /// <summary>Today's rate replaces that of the table. Countries that aren't in the table are left out, as their money would have no name.</summary>
    public static void TakeRate(string countryCode, float rate)
    {
        if (float.IsFinite(rate) && rate > 0 && Find(countryCode) is { } row)
            cacheExchangeRate = new() { countryCode = row.countryCode, country = row.country, currency = row.currency, exchangeRate = rate };
    }

    /// <summary>Where the store takes dollars, prices stay in dollars whatever the country.</summary>
    static ExchangeRate? RateOf(string countryCode)
    {
        if (countryCode == "")
        {
            if (Products.Dollar.Price == 1) return null;
            countryCode = UtilityGame.country_code;
        }
        return cacheExchangeRate is { } known && known.countryCode.Equals(countryCode, StringComparison.OrdinalIgnoreCase)
            ? known
            : Find(countryCode);
    }

    static ExchangeRate? Find(string countryCode)
    {
        var found = ObjectDataManager.Instance.exchangerateData.listExchangeRate.Find(row => row.countryCode == countryCode);
        if (found != null) cacheExchangeRate = found;
        return found;
    }
}
