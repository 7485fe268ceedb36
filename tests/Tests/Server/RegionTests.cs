public class RegionTests
{
    const string Page = "/region/check/unencrypt", Rate = """{"er":200,"cd":"GB","ex":0.5}""";

    /// <summary>What the page says of the player, what the server says of the money; the price of ten dollars, and the country that is kept.</summary>
    [Theory]
    [InlineData("""{"ip":"::1","country_code":"gb"}""", Rate, "5 GBP", "GB")]
    [InlineData("""{"country_code":"GB"}""", """{"er":404}""", "7.9 GBP", "GB")]
    [InlineData("""{"country_code":"DE"}""", Rate, "9.2 EUR", "DE")]
    [InlineData("""{"country_code":"XX"}""", """{"er":200,"cd":"XX","ex":900}""", "10$", "XX")]
    [InlineData("{}", Rate, "10$", "")]
    [InlineData("<html>", Rate, "10$", "")]
    public void Prices_are_in_the_money_of_the_players_country(string place, string rate, string price, string kept)
    {
        using var player = new Player();
        var server = ServerManager.Instance;
        Web.Answer(Page, Reply.Of(place));
        Web.Answer(Routes.LocalPrices.Path, Reply.Of(rate));
        Config.Instance!.RegionHost = "https://where.example";
        server.FindCountry();
        player.Game.Frames(8);
        Assert.Equal((price, kept), (ObjectDataHelper.GetLocalPrice(10), Preferences.Text(UtilityGame.country_code_key)));
        // A store that takes dollars everywhere.
        Till.Open(Path.GetTempFileName());
        Assert.Equal((StandIns.PracticeStore.Text(1000), 1), (ObjectDataHelper.GetLocalPrice(10), ObjectDataHelper.GetValuePriceLocal(1)));
    }
}
