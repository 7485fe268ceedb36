/// <summary>All that can happen to a hero, at any moment and in any order.</summary>
public class HeroStormTests
{
    /// <summary>
    /// The number of the storm is also its seed, so a storm draws the same events and pauses on
    /// each run.
    /// </summary>
    const int Storms = 15, Steps = 40;

    static readonly string[] Asked = ["Attack", "Jump", "Dash", "Skill1", "Skill2", "Skill3"];

    [Theory]
    [InlineData(0, 1, 5, 11)]
    [InlineData(0, 4, 10, 5)]
    [InlineData(1, 1, 4, 11)]
    [InlineData(1, 5, 10, 1)]
    [InlineData(2, 1, 4, 11)]
    [InlineData(2, 5, 10, 4)]
    [InlineData(3, 1, 4, 11)]
    [InlineData(3, 5, 10, 1)]
    [InlineData(4, 1, 4, 5)]
    [InlineData(4, 5, 10, 11)]
    [InlineData(5, 1, 4, 11)]
    [InlineData(5, 5, 10, 1)]
    public void The_hero_comes_out_of_it_as_he_was(int id, params int[] skills)
    {
        for (var seed = 0; seed < Storms; seed++)
        {
            using var fight = PracticeFight.InControl(-4, id, skills);
            var (hero, chance, story) = (fight.Hero, new Random(seed), $"Storm {seed}:");
            // The event is drawn before the pause of 1 to 24 frames, since the holes of the string
            // are filled from left to right. The story then reads as it was played and is shown on
            // failure.
            for (var step = 0; step < Steps; step++) story += $" {Something(fight, chance)} {Pass(fight, chance.Next(1, 25))}";
            // A freeze is lifted by hand and the axis let go, so that the 500 frames can bring him
            // to rest.
            hero.EndFreeze();
            Controls.SetAxis("Horizontal", 0);
            fight.Play("500");
            Assert.True(fight.Strikes(), story);
            // Lets the blow from Strikes end, or isAttack could still be true below.
            fight.Play("60");
            Assert.False(hero.isSkill || hero.isAttack || hero.jumped || hero.inAir || hero.rootCollider!.On || hero.skeletonGhost!.On, story);
            // bonusDef may be a hair off zero, as adding and taking away floats leaves a rest.
            Assert.True(hero is { bonusAttack: 0, bonusDef: > -0.01f and < 0.01f, QuickerAttacks: 0, speedEffect: 1 }, story);
        }
    }

    internal static int Pass(PracticeFight fight, int frames)
    {
        fight.Play($"{frames}");
        return frames;
    }

    /// <summary>
    /// Sixteen equal chances: 0 to 5 pick a control from Asked, and 15 falls through to the deadly
    /// strike.
    /// </summary>
    internal static string Something(PracticeFight fight, Random chance)
    {
        var (hero, what) = (fight.Hero, chance.Next(16));
        switch (what)
        {
            case < 6: Controls.Tap(Asked[what]); return Asked[what];
            case 6: Controls.SetAxis("Horizontal", chance.Next(-1, 2)); return "move";
            case 7: hero.Stun(0.3f); return "stun";
            case 8: hero.SetFreeze(); return "freeze";
            case 9 or 10: hero.EndFreeze(); return "thaw";
            case 11: fight.Strike(50, push: true); return "hit";
            case 12: hero.AddThrowPlayer(new(0, 6, 0)); return "throw";
            case 13 or 14: Drink(hero.buffController, chance.Next(6)); return "drink";
            default: fight.Strike(1e7f); return "kill";
        }
    }

    static void Drink(PlayerBuffController brews, int which) =>
        (which switch { 0 => brews.buffAttack, 1 => brews.buffDefend, 2 => brews.buffSpeed, 3 => brews.buffPoison, 4 => brews.buffStuning, _ => (Buff?)brews.buffSpikeArmor })?.Execute(1, 0.2f);
}
