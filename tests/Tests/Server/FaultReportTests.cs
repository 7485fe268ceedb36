/*
 * Checks what a server named by the player is told about faults and purchases. Each test puts a
 * handler on one route that keeps what is sent, makes the fault or the sale happen, and runs a few
 * frames so that the message is out before it is looked at. ModuleLog is touched first, so that it
 * exists before there is anything to tell, and Config names the host before that too.
 */
using System.Text;

/// <summary>A server that the player has named hears what goes wrong, and not too much of it.</summary>
public class FaultReportTests
{
    [Theory]
    [InlineData("https://league.example", "late|next")]
    [InlineData("http://127.0.0.1:5050", "")]
    public void A_named_server_hears_each_fault_once(string host, string heard)
    {
        using var player = new Player();
        player.Game.Expect("InvalidOperationException");
        Assert.NotNull(ServerManager.Instance.ModuleLog);
        Config.Instance = Config.On(host);
        List<string> told = [];
        Web.Answer(Routes.LogException.Path, request =>
        {
            // The text begins with a line of type and message. Only the message is kept, to be
            // compared with the short words below.
            told.Add(Encoding.UTF8.GetString(request.Body!).Split(" \n")[0].Replace("InvalidOperationException: ", ""));
            return Reply.Of("");
        });
        // The faults fall at about 1, 4, 5, 9 and 10 seconds. "early" comes too soon after the
        // start, "soon" too close behind "late", and the second "late" is known already. "next" is
        // heard one second after that repeat, so a fault that isn't sent doesn't renew the pause.
        foreach (var (wait, fault) in new[] { (1.0, "early"), (3, "late"), (1, "soon"), (4, "late"), (1, "next") })
        {
            player.Game.Run(wait);
            Log.Exception(new InvalidOperationException(fault));
            player.Game.Frames(2);
        }
        Assert.Equal(heard, string.Join('|', told));
        Commands.Run("LogError next");
        Commands.Run("LogError next");
        player.Game.Frames(2);
        // Two faults and two commands make 4. Commands are sent each time, though "next" was heard
        // before and they follow at once.
        Assert.Equal(heard == "" ? 0 : 4, told.Count);
    }

    /// <summary>With the store's own words and its receipt, and without the buyer. Headers bear plain letters only.</summary>
    [Fact]
    public void A_named_server_hears_what_was_paid()
    {
        using var player = Player.InMenu();
        var receipts = Path.GetTempFileName();
        var store = Till.Open(receipts);
        (player.Device.idGoogle, player.Device.nameGoogle) = ("1234567890", "Ann");
        Assert.NotNull(ServerManager.Instance.ModuleLog);
        Config.Instance = Config.On("https://league.example");
        List<Request> told = [];
        Web.Answer(Routes.LogPurchase.Path, request =>
        {
            told.Add(request);
            return Reply.Of("");
        });
        store.Sell("gems_1");
        store.Sell("hero_1");
        player.Game.Frames(2);
        Assert.Equal(
            ["""{"id":"gems_1","storeSpecificId":"gems_1","type":"Consumable","enabled":true}""", """{"id":"hero_1","storeSpecificId":"hero_1","type":"NonConsumable","enabled":true}"""],
            told.Select(static request => Header(request, "product_definition")));
        Assert.Equal(
            """{"localizedPriceString":":toy_button:\u00A0499","localizedTitle":":soul:\u00A01100","localizedDescription":"1100 Soul","isoCurrencyCode":"XXX","localizedPrice":4.99}""",
            Header(told[0], "product_metadata"));
        Assert.Equal($"practice: bought gems_1 {Header(told[0], "transaction_id")}", Encoding.UTF8.GetString(told[0].Body!));
        // Looks through the body and all header values of both requests for the buyer's number and
        // name.
        Assert.DoesNotContain(told, static request =>
            (Encoding.UTF8.GetString(request.Body!) + string.Concat(request.Headers!.Select(static header => header.Value))) is var all
            && (all.Contains("1234567890") || all.Contains("Ann")));
        File.Delete(receipts);
    }

    static string Header(Request request, string name) => request.Headers!.First(header => header.Key == name).Value;
}
