/// <summary>
/// Checks how `ObjectDataHelper` turns dollars into a country's money, both as shown text and as
/// plain rate.
/// </summary>
public class LocalPriceTests
{
    /// <summary>Several countries one after the other: each is told as country and dollars.</summary>
    [Theory]
    [InlineData("GB 10", "7.9 GBP")]
    [InlineData("VN 0.99, vn 4.99", "25.4K VND, 127K VND")]
    [InlineData("vn 4.99", "4.99$")]
    [InlineData("US 2.5", "2 USD")]
    public void Dollars_become_the_players_money(string prices, string shown)
    {
        using var player = new Player();
        // The prices are asked in the order given, for one player. That matters: "vn" alone shows
        // dollars, but after "VN" it shows dong.
        var local = prices.Split(", ").Select(price => price.Split(' '))
            .Select(price => ObjectDataHelper.GetLocalPrice(float.Parse(price[1], System.Globalization.CultureInfo.InvariantCulture), price[0]));
        Assert.Equal(shown, string.Join(", ", local));
    }

    /// <summary>
    /// "XX" falls back to USD at a rate of 1.
    /// </summary>
    [Theory]
    [InlineData("JP", "JPY", 151)]
    [InlineData("XX", "USD", 1)]
    public void A_country_without_a_rate_pays_in_dollars(string country, string currency, float dollar)
    {
        using var player = new Player();
        Assert.Equal((currency, dollar), (ObjectDataHelper.GetCurrency(country), ObjectDataHelper.GetValuePriceLocal(1, country)));
    }
}
