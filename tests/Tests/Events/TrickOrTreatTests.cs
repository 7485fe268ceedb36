/*
 * Turns the pumpkin wheel and compares its prizes, its shop and its window with what the player
 * owns before and after. The first test calls TrickOrTreat itself, the other two open a window by
 * its path and work its controls. In all three the pumpkins are put in first, since wheel and shop
 * take them as payment.
 */
using static Game.TypeResourcesValue;

/// <summary>The wheel of the first pumpkin feast.</summary>
public class TrickOrTreatTests
{
    [Fact]
    public void Each_trick_makes_the_next_treat_larger_and_a_restart_forgets_none()
    {
        const int turns = 200;
        using var player = Player.InMenu(level: 5);
        player.Put(EventCoin, turns * TrickOrTreat.Price);
        var (tricks, costumes) = (0, 0);
        for (var turn = 0; turn < turns; turn++)
        {
            // Turns 49, 99, 149 and 199 come right after a kill. The local count of tricks runs
            // on, so the game must have saved its own.
            if (turn % 50 == 49)
            {
                player.ReturnKilled();
                player.EnterMenu();
            }
            var purse = Currencies().ToDictionary(currency => currency, player.Has);
            var (slot, won) = TrickOrTreat.Turn()!.Value;
            player.Game.Frames(1);
            if (won == null) tricks++;
            else if (won.type == TypeResources.Skin) costumes++;
            else
            {
                // With two tricks before it, a field worth 100 brings 300. A costume ends the row
                // of tricks, too.
                Assert.Equal(TrickOrTreat.Rows[slot].GetValue * (1 + tricks), won.value);
                Assert.Equal(purse[(TypeResourcesValue)won.id] + won.value, player.Has((TypeResourcesValue)won.id));
            }
            if (won != null) tricks = 0;
        }
        // The score counts pumpkins spent, not prizes.
        Assert.Equal((1, 0, turns * TrickOrTreat.Price),
            (costumes, player.Has(EventCoin), GameCounter.Instance.allTimeAllSlotCounterData.PumkinScore));
        Assert.Null(TrickOrTreat.Turn());

        static TypeResourcesValue[] Currencies() => [Gold, Soul, Skip, Stamina];
    }

    /// <summary>One in five turns of 20 stops at the first sack of gold. The costume is sold once.</summary>
    [Theory]
    [InlineData(0, 300, "100 100 100")]
    [InlineData(7, 1400, "666")]
    [InlineData(7, 665, "")]
    public void The_shop_takes_what_the_wheel_takes_on_average(int slot, int pumpkins, string paid)
    {
        using var player = Player.InMenu();
        player.Put(EventCoin, pumpkins);
        Content.Developer.Open("UI/HaloweenPumkinShop");
        player.Game.Run(0.5);
        var ware = Scenes.FindAll<PumkinWare>().Find(ware => ware.slot == slot)!;
        List<long> payments = [];
        // 300 pumpkins pay 100 three times. 1400 would pay 666 twice, so a single payment shows
        // that the costume is gone after the first.
        while (ware.buttonBuy.On && payments.Count < 5)
        {
            var before = player.Has(EventCoin);
            ware.Buy();
            if (before == player.Has(EventCoin)) break;
            payments.Add(before - player.Has(EventCoin));
        }
        Assert.Equal(paid, string.Join(' ', payments));
    }

    /// <summary>And the window stays until it has.</summary>
    [Fact]
    public void The_wheel_tells_what_was_won()
    {
        using var player = Player.InMenu();
        player.Put(EventCoin, 1000);
        Content.Developer.Open("UI/FirstHalloween");
        player.Game.Run(0.5);
        player.Game.Press("Wheel");
        var wheel = Scenes.Find<ControlUITrickOrTreat>()!;
        var told = SceneMainMenu.Instance.controlsUI.rewardItems!;
        // A trick opens no reward window, so one turn may not be enough to see it.
        for (var turn = 0; turn < 10 && !told.IsOpened; turn++)
        {
            wheel.Rotate();
            player.Game.Run(0.5);
            wheel.Close();
            Assert.True(wheel.IsOpened);
            player.Game.Run(7);
        }
        Assert.True(told.IsOpened);
    }
}
