/// <summary>
/// Checks by small sums how bonuses change attributes, chances, defences, resistances and healing.
/// A test builds a value, adds bonuses made of an amount and a share, and compares what comes out,
/// with a tolerance where fractions are involved. A bonus is held by reference, so that one object
/// can be added twice, or serve two attributes at once.
/// </summary>
public class AttributeTests
{
    /// <summary>Text forms of bonuses: "10" an amount, "20%" a share.</summary>
    static Bonus Of(string text) => text.EndsWith('%') ? new(0, float.Parse(text[..^1]) / 100, 0) : new(float.Parse(text), 0, 0);

    /// <summary>
    /// Amounts are added first, then the sum of all shares is applied: (100 + 10) * 1.5 = 165. Two
    /// shares of 20% make 140, not 144, as they don't multiply each other.
    /// </summary>
    [Theory]
    [InlineData(100, "", 100)]
    [InlineData(100, "20%", 120)]
    [InlineData(100, "20% 20%", 140)]
    [InlineData(100, "10 50%", 165)]
    [InlineData(100, "-30 -50%", 35)]
    public void Amounts_and_shares_make_a_dependent_value(float start, string bonuses, float expected)
    {
        var attribute = new DependantAttribute(start, 0, 0);
        // Empty parts are dropped, so "" adds no bonus instead of failing in float.Parse.
        foreach (var bonus in bonuses.Split(' ', StringSplitOptions.RemoveEmptyEntries)) attribute.AddBonus(Of(bonus));
        Assert.Equal(expected, attribute.GetFinal(), 3);
    }

    [Fact]
    public void One_bonus_counts_as_often_as_it_was_added()
    {
        using var game = Headless.Start();
        var attribute = new DependantAttribute(100, 0, 0);
        var bonus = new Bonus(10, 0, 0);
        attribute.AddBonus(bonus);
        attribute.AddBonus(bonus);
        Assert.Equal(120, attribute.FinalValue);
        attribute.RemoveBonus(bonus);
        Assert.Equal(110, attribute.FinalValue);
        attribute.RemoveBonus(bonus);
        // One removal more than there were additions: it must change nothing, neither the value
        // nor Enable.
        attribute.RemoveBonus(bonus);
        Assert.Equal((100, true), (attribute.FinalValue, attribute.Enable));
    }

    [Fact]
    public void Stacks_count_up_to_their_limit_and_change_all_that_hold_them()
    {
        var (damage, defence) = (new DependantAttribute(100, 0, 0), new DependantAttribute(10, 0, 0));
        var stack = new CountStackBonus(3, 5, 0);
        damage.AddBonus(stack);
        defence.AddBonus(stack);
        // Four steps meet a limit of 3, so each holder gains 3 * 5 = 15. Halving then leaves one
        // stack, worth 5.
        for (var i = 0; i < 4; i++) stack.IncreaseStack();
        Assert.Equal((115, 25), (damage.FinalValue, defence.FinalValue));
        stack.ReduceTheStack(0.5f);
        Assert.Equal((105, 15), (damage.FinalValue, defence.FinalValue));
        stack.ResetStack();
        Assert.Equal((100, 10), (damage.FinalValue, defence.FinalValue));
    }

    [Fact]
    public void A_chance_reads_its_bonuses_and_adds_a_base_on_top()
    {
        var rate = new CriticalRate(0.05f);
        Assert.Equal((0.05f, 0.05f), (rate.BaseValue, rate.FinalValue));
        // Setting the base doesn't replace the 0.05 from the constructor but adds to it: 0.05 +
        // 0.1 = 0.15.
        rate.BaseValue = 0.1f;
        Assert.Equal(0.15f, rate.FinalValue, 5);
    }

    /// <summary>
    /// However high the defence, about 26 of 100 still come through, and a negative one doesn't
    /// make the hit stronger.
    /// </summary>
    [Theory]
    [InlineData(0, 100)]
    [InlineData(150, 57.447f)]
    [InlineData(1e9f, 25.926f)]
    [InlineData(-1000, 100)]
    public void Defence_takes_a_share_of_each_hit(float defence, float left) =>
        Assert.Equal(left, new PhysicalDefense(defence, 0).GetFinal(100), 2);

    /// <summary>
    /// The amount goes first: (100 - 20) * 0.5 = 40. An amount above the hit leaves 0, not -20.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 100)]
    [InlineData(20, 0.5f, 40)]
    [InlineData(0, 1, 0)]
    [InlineData(120, 0, 0)]
    public void A_resistance_takes_an_amount_and_then_a_share(float amount, float share, float left)
    {
        var resistance = new PhysicalResistance();
        resistance.AddBonus(new(amount, share, 0));
        Assert.Equal(left, resistance.GetFinal(100), 3);
    }

    [Fact]
    public void Magic_resistance_is_one_share() => Assert.Equal(70, new MagicResistance(0.3f).GetFinal(100), 3);

    /// <summary>
    /// 5 and one hundredth of 1000 make 15.
    /// </summary>
    [Fact]
    public void A_health_unit_heals_by_an_amount_and_a_share_of_the_maximum()
    {
        var unit = new HealthUnit();
        unit.AddBonus(new(5, 0.01f, 0));
        Assert.Equal(15, unit.GetFinal(1000), 3);
    }
}
