/// <summary>What the campaign pays, held against what it asks for.</summary>
public class WorthTests
{
    /// <summary>The others begin where ordinary stages end.</summary>
    [Fact]
    public void Hard_stages_pay_as_much_as_ordinary_ones_of_their_strength()
    {
        var stages = Worth.Of(TypeLevelMap.Hard);
        Assert.InRange(stages.Average(stage => stage.GoldShare), 0.95, 1.3);
        Assert.InRange(stages.Average(stage => stage.ExperienceShare), 0.9, 1.3);
    }

    /// <summary>Up to the last stage of Hell. What he has left is for jewels, and on its way to the next step of his gear.</summary>
    [Fact]
    public void Who_goes_on_finds_something_to_buy_for_his_gold()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        Assert.All(new Journey().Climb(), step => Assert.True(step.Left < 0.25 * step.Earned, $"{step}"));
    }
}
