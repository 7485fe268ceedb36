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
            told.Add(Encoding.UTF8.GetString(request.Body!).Split(" \n")[0].Replace("InvalidOperationException: ", ""));
            return Reply.Of("");
        });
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
        Assert.Equal(heard == "" ? 0 : 4, told.Count);
    }

    /// <summary>The price as the player's store names it; headers bear plain letters only.</summary>
    [Fact]
    public void A_named_server_hears_what_was_paid()
    {
        using var player = new Player();
        var log = ServerManager.Instance.ModuleLog;
        Config.Instance = Config.On("https://league.example");
        Request? told = null;
        Web.Answer(Routes.LogPurchase.Path, request =>
        {
            told = request;
            return Reply.Of("");
        });
        log.LogIAP("T1", "gems_1", 4.99m, "4,99 €");
        player.Game.Frames(2);
        Assert.Contains(new("product_metadata", "{\"localizedPrice\":4.99,\"localizedPriceString\":\"4,99 \\u20ac\"}"), told!.Headers);
    }
}
