using System.Globalization;

namespace Game;

/// <summary>Dollar prices in the player's money, for what the store itself doesn't price.</summary>
public static class ObjectDataHelper
{
    sealed class Found
    {
        public ExchangeRate? Rate;
    }

    /// <summary>The last one looked up. Countries are found as they are written, and known again in any letters.</summary>
    static ref ExchangeRate? cacheExchangeRate => ref Application.State<Found>().Rate;

    /// <summary>Rounded to whole dollars first; in dollars where the country has no rate.</summary>
    public static string GetLocalPrice(float priceUSD, string countryCode = "") =>
        RateOf(countryCode) is { } rate
            ? $"{UtilityGame.ConvertKMT(rate.exchangeRate * MathF.Round(priceUSD))} {rate.currency}"
            : priceUSD.ToString(CultureInfo.InvariantCulture) + "$";

    public static float GetValuePriceLocal(float priceUSD, string countryCode = "") =>
        RateOf(countryCode) is { } rate ? rate.exchangeRate * priceUSD : priceUSD;

    public static string GetCurrency(string countryCode) => Find(countryCode)?.currency ?? "USD";

    /// <summary>The rate of today, instead of the table's. Money that isn't in the table would have no name.</summary>
    public static void TakeRate(string countryCode, float rate)
    {
        if (float.IsFinite(rate) && rate > 0 && Find(countryCode) is { } row)
            cacheExchangeRate = new() { countryCode = row.countryCode, country = row.country, currency = row.currency, exchangeRate = rate };
    }

    /// <summary>Where the store takes dollars, the player's own country doesn't matter.</summary>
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
