/// <summary>Heroes that didn't grow up in this game.</summary>
public sealed class OutsideHeroTests : IDisposable
{
    readonly Player player = new();

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Looks are h, l, w, sn and ps: 99 becomes 5, -3 becomes 0, 100000 becomes 499. Skills and
    /// jewels are pairs: 100,99 is cut to 100 10, and 0,0 is raised to 0 1; unknown ids and a last
    /// number without a partner go. The empty jewel place -1,-1 stays.
    /// </summary>
    [Theory]
    [InlineData("""{"h":99,"l":-3,"w":100000,"sn":55,"ps":-9,"lr":77,"e":1e39,"po":2000000000}""", "5 0 499 -1 0", "", "")]
    [InlineData("""{"sl":[100,99,1950,3,99900,1,0,0,-100,5,300],"al":[4,50,-1,-1,123456,1,2]}""", "0 0 0 -1 0", "100 10 0 1", "4 10 -1 -1")]
    [InlineData("""{"n":"<b>Bob</b>:gold: the very long","sn":5}""", "0 0 0 5 0", "", "")]
    public void What_no_player_could_have_is_dropped_or_cut(string text, string looks, string skills, string jewels)
    {
        var hero = Records.Read<DataPlayerInGamePlay>(text);
        OutsideHero.Check(hero);
        Assert.Equal(
            (looks, skills, jewels),
            ($"{hero.h} {hero.l} {hero.w} {hero.sn} {hero.ps}", string.Join(' ', hero.sl), string.Join(' ', hero.al)));
        Assert.Matches(@"\A[A-Za-z ]{0,15}\z", hero.n);
        Assert.InRange(hero.po, 1, 100_000_000);
        // 1e39 is beyond the largest float, about 3.4e38.
        Assert.True(float.IsFinite(hero.e));
    }

    [Fact]
    public void Made_up_ones_have_as_many_skills_as_their_player()
    {
        foreach (var (level, most) in ((int, int)[])[(0, 0), (4, 0), (5, 1), (54, 10), (60, 10), (499, 10)])
            for (var i = 0; i < 50; i++)
            {
                var skills = BotSkills.GetSkill(level);
                // Two numbers a skill: at level 5 exactly 2, at level 54 between 2 and 20. Chance
                // decides, hence the 50 rounds.
                Assert.InRange(skills.Count, 2 * Math.Min(most, 1), 2 * most);
                Assert.All(skills.Where((_, place) => place % 2 == 1), learned => Assert.InRange(learned, 1, 9));
            }
    }

    [Fact]
    public void Made_up_ones_wear_what_they_may()
    {
        for (var i = 0; i < 100; i++)
        {
            // Three pairs go in: a known jewel, an empty place and an unknown id, which has to
            // come out as -1.
            var worn = ServerModuleLadder.GetRandomAccessories([61, 3, -1, -1, 123456, 4], 20, i % 6);
            Assert.Equal(6, worn.Count);
            Assert.Equal((RarityType.ELITE, -1), (AccessoriesHelper.GetAccessoryData(worn[0]).rarity, worn[4]));
            Assert.InRange(worn[1], 2, 5);
            Assert.True(worn[2] < 0 || AccessoriesHelper.GetAccessoryData(worn[2]).rarity == RarityType.BASIC);
        }
    }
}
