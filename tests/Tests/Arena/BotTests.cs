/// <summary>
/// Checks the opponents that the hub makes up when no real one is matched. The level, gear, skills
/// and rebirths of the player's hero are set first, because the bot is measured against them. The
/// results are drawn at random, so the draws are repeated and tested against ranges.
/// </summary>
public class BotTests
{
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(499, 499, 2)]
    public void A_made_up_opponent_is_near_the_player_and_within_all_limits(int level, int gear, int rebirth)
    {
        using var player = new Player();
        player.Hub.UpdateLevelPlayer(level, 0);
        player.Hero.itemWeapon.level = gear;
        player.Hero.rebirthLevel = rebirth;
        player.Hero.skillData = [new(3, 10, 0, true, true)];
        for (var i = 0; i < 200; i++)
        {
            var found = player.Hub.GetBotFindMatching("Rival");
            var bot = Records.Read<DataPlayerInGamePlay>(StringCompressor.DecompressString(found.dt));
            Assert.Equal(found.lv, bot.l);
            // At level 499 this allows 494 to 499, because 548 is cut to the limit. At level 0 the
            // lower end is the level that unlocks PVP.
            Assert.InRange(bot.l, Math.Max(level - 5, ModeManager.Instance.RequireLevelToUnlockPVP), Math.Clamp(level + 49, 30, 499));
            Assert.InRange(bot.w, Math.Max(gear, 1), Math.Min(gear + 29, 499));
            Assert.InRange(bot.sl[1], 8, 10);
            Assert.InRange(bot.lr, 0, Math.Max(rebirth - 1, 0));
            Assert.InRange((bot.h, found.el), (0, 950), (4, 1045));
        }
    }

    [Fact]
    public void It_wears_two_different_accessories_or_only_one()
    {
        using var player = new Player();
        var row = new DataRandomAccessory { listAccessories = [new(4, 0.5f), new(5, 1)], listTierSlot1 = [new(1, 1)], listTierSlot2 = [new(2, 1)] };
        for (var i = 0; i < 50; i++)
        {
            var worn = player.Hub.GetListAccessories(row);
            // The ids 4 and 5 add up to 9 in either order, while the tiers stay with their slots.
            Assert.Equal((9, 1, 2), (worn[0] + worn[2], worn[1], worn[3]));
        }
        row.listAccessories = [new(4, 1), new(5, 1)];
        Assert.Equal([4, 1], player.Hub.GetListAccessories(row));
    }
}
