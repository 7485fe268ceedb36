/// <summary>Heroes against heroes.</summary>
public class HeroFightTests
{
    /// <summary>
    /// Runs only on demand and asserts nothing: it prints how all pairings end.
    /// </summary>
    [Fact(Explicit = true)]
    public void Table()
    {
        foreach (var level in (int[])[30, 60, 120])
            for (var own = 0; own < 6; own++)
                for (var other = 0; other < 6; other++)
                {
                    // Luck comes from level and pairing, so a row can be repeated: level 30 with 2
                    // against 3 gives 47.
                    using var fight = new HeroFight(TypeMode.PVPMode, own, other, level, own % 4, luck: level + own * 7 + other);
                    fight.FightOut();
                    TestContext.Current.TestOutputHelper!.WriteLine($"{level} {own}-{other} {HeroFight.Battle.TotalTimePlay}s own {HeroFight.Own.stat.health.GetPercent():F2} other {HeroFight.Other.stat.health.GetPercent():F2}");
                }
    }
}
