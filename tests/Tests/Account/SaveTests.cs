using Content;
using static Game.UtilityGame;

public class SaveTests
{
    [Fact]
    public void A_player_who_returns_finds_all_as_it_was()
    {
        using var player = new Player(heroes: 3);
        player.Hub.SelectPlayerStartGame(2);
        player.Ledger.AddResource(new("Resources:Gold:500"), "test", "", isSave: true, isBuy: false);
        player.Hero.timeBestSurvival = new(3, 25.5f);
        player.Hub.SaveDataPlayer();
        player.Return();
        Assert.Equal(2500, player.Ledger.GetResourceGold);
        Assert.Equal(["Hero 0", "Hero 1", "Hero 2"], player.Device.listPlayerCreated.Select(slot => slot.Name));
        Assert.Equal(new(3, 25.5f), player.Hub.GetDataPlayer(2)!.timeBestSurvival);
    }
}
