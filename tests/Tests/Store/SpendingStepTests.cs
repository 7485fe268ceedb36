/// <summary>The presents on the bar of money spent.</summary>
public sealed class SpendingStepTests : IDisposable
{
    readonly Player player = Player.InMenu();

    public void Dispose() => player.Dispose();

    UIAccumulateSpend Open(float spent = 0)
    {
        player.Device.accumulateSpendLocal = spent;
        ControlUIDailyReward.OpenOn(EventTab.AccumulateSpend);
        player.Game.Run(1);
        return Scenes.Find<UIAccumulateSpend>()!;
    }

    /// <summary>Up to the last one that is reached; beyond all of them it is full.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 1, 1 / 12f)]
    [InlineData(7, 1, 1 / 12f)]
    [InlineData(8, 2, 3 / 12f)]
    [InlineData(250, 6, 11 / 12f)]
    [InlineData(251, 6, 1)]
    public void The_bar_leads_to_what_waits(float spent, int waiting, float share)
    {
        var steps = Open(spent);
        Assert.Equal(waiting, steps.accumulateSpendSteps.Count(step => step.effectCanReward.On));
        Assert.Equal(share, steps.progressBar.Value, 0.001f);
    }

    /// <summary>Who has reached a step reads its sum.</summary>
    [Fact]
    public void Money_spent_is_told_to_the_last_coin()
    {
        Till.Open(Path.GetTempFileName());
        foreach (var step in ObjectDataManager.Instance.listAccumulateSpendData)
        {
            Assert.EndsWith(step.RequireStringLocal, Open(step.GetRequireLocaltion()).currentMoneyText.Text);
            Navigator.CloseToNonePopup();
            player.Game.Run(1);
        }
    }

    /// <summary>A finger that stays shows what is in it; the window may close under it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Held_it_shows_what_is_in_it(bool closes)
    {
        var steps = Open();
        var present = steps.accumulateSpendSteps[3].Get<Widget>()!;
        player.Game.Touch(present);
        player.Game.Run(0.1);
        Assert.False(steps.rewardBox.Object.On);
        player.Game.Run(0.1);
        Assert.True(steps.rewardBox.Shown);
        Assert.Equal("Little Noon", Assert.Single(steps.rewardItemsView.Icons).txtName.Text);
        if (closes) Navigator.CloseToNonePopup();
        else player.Game.LetGo(present);
        player.Game.Run(1);
        Assert.False(steps.rewardBox.Object.On);
    }

    /// <summary>Asked for once more, and then it is the player's: once, however it is pressed.</summary>
    [Fact]
    public void A_present_that_waits_is_taken()
    {
        var present = Open(spent: 1).accumulateSpendSteps[0];
        var tickets = player.Has(TypeResourcesValue.Skip);
        player.Game.Tap(present.Get<Widget>()!);
        player.Game.Keys("!");
        player.Game.Run(1);
        Assert.Equal(1, player.Has(TypeResourcesValue.Skip) - tickets);
        Navigator.BackGlobalWindow();
        player.Game.Run(1);
        Assert.True(present.Shown && present.tickObj.On);
        player.Game.Tap(present.Get<Widget>()!);
        player.Game.Run(1);
        Assert.Equal(TypeWindowInMainMenu.Event, Navigator.currentWindow);
        player.ReturnKilled();
        Assert.Equal([0], player.Device.rewardedListSpend);
    }

    /// <summary>He has it, so nothing is refused.</summary>
    [Fact]
    public void One_that_was_taken_is_silent()
    {
        player.Device.rewardedListSpend.Add(0);
        var present = Open(spent: 1).accumulateSpendSteps[0];
        player.Game.Run(1);
        var ears = new Ears("Sounds/Deined");
        player.Game.Tap(present.Get<Widget>()!);
        Assert.False(ears.Hear());
    }
}
