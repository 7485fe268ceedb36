/*
 * Checks the league from three sides: the names, the fighter that a member becomes at a player's
 * level, and how one week's standings follow another's. Fighters come from member.Facing(level),
 * and the tests that call it open a Player first, because it goes with the game's tables. Names
 * and weeks are read without one.
 */
using LocalServer;

/// <summary>The people whom players meet.</summary>
public class LeagueTests
{
    [Fact]
    public void Names_are_two_hundred_and_fit()
    {
        // Both counts are compared at once: 200 entries, and still 200 when case is ignored. "Ann"
        // beside "ann" would make the second 199.
        Assert.Equal((200, 200), (People.Names.Length, People.Names.Distinct(StringComparer.OrdinalIgnoreCase).Count()));
        Assert.All(People.Names, name => Assert.True(UtilityGame.IsNameValid(name), name));
    }

    /// <summary>At each level a fighter whom nothing has to be taken from, with what players have there.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(14)]
    [InlineData(60)]
    [InlineData(130)]
    [InlineData(499)]
    public void Everybody_is_a_fighter_that_a_player_could_be(int level)
    {
        using var player = new Player();
        foreach (var member in Member.All)
        {
            var fighter = member.Facing(level);
            // Check changes the fighter in place, so its text from before is kept to compare with.
            var before = Records.Write(fighter);
            OutsideHero.Check(fighter);
            Assert.Equal(before, Records.Write(fighter));
            Assert.Equal((fighter.l, fighter.l), (fighter.w, fighter.v));
            Assert.True(People.Fits(member.Number, ObjectDataManager.Instance.GetHero(fighter.h)), $"{fighter.n} is hero {fighter.h}");
            Assert.NotEmpty(fighter.sl);
            // al holds pairs of jewel and level. Levels in l start at 0 and those in the tables at
            // 1: a fighter with l 14 may wear what requires 15.
            Assert.All(fighter.al.Chunk(2), jewel =>
                Assert.True(AccessoriesHelper.GetAccessoryData(jewel[0]) is var row && row.levelRequired <= fighter.l + 1 && row.Fits(fighter.h)));
            for (var i = 0; i < fighter.sl.Count; i += 2)
            {
                // sl holds pairs, too: an id whose hundreds are the skill (300 is skill 3), then
                // the learned level, counted from 1, hence the - 1 for its row.
                var rows = ObjectDataManager.Instance.GetSkill<Skill>(fighter.h, fighter.sl[i] / 100)!.DataLevel;
                Assert.True(rows[fighter.sl[i + 1] - 1].nextlv <= fighter.l + 1);
            }
        }
    }

    [Fact]
    public void They_grow_with_the_player_and_stay_themselves()
    {
        using var player = new Player();
        foreach (var member in Member.All)
        {
            var (young, old) = (member.Facing(30), member.Facing(90));
            Assert.Equal((young.id, young.n, young.h, young.sn), (old.id, old.n, old.h, old.sn));
            Assert.Equal(member.Distance, old.l - 90);
            Assert.True(old.po > young.po);
            // Even places hold the ids. The older fighter's list must begin with the younger
            // one's, in the same order; more may follow, and levels may differ.
            Assert.Equal(young.sl.Where((_, i) => i % 2 == 0), old.sl.Where((_, i) => i % 2 == 0).Take(young.sl.Count / 2));
        }
        Assert.Equal(6, Member.All.Select(member => member.Facing(30).h).Distinct().Count());
    }

    /// <summary>Half a year: somebody new leads, people rise, fall and rest, and whom a player meets stays as strong.</summary>
    [Fact]
    public void The_league_lives()
    {
        var weeks = Enumerable.Range(100, 26).Select(Member.In).ToList();
        Assert.Equal(weeks[0], Member.In(100));
        Assert.All(weeks, week => Assert.All(week.GroupBy(member => member.Distance), equals => Assert.Equal(4, equals.Count())));

        var leaders = weeks.Select(week => week.MaxBy(member => member.Zeal)!.Number).ToList();
        Assert.InRange(leaders.Distinct().Count(), 6, 26);
        Assert.All(weeks, week => Assert.InRange(week.Count(member => member.Zeal == 0), 5, 35));

        var lives = weeks.SelectMany(week => week).GroupBy(member => member.Number).ToList();
        Assert.All(lives, life => Assert.InRange(life.Max(member => member.Distance) - life.Min(member => member.Distance), 1, 10));
        // GroupBy keeps the order of the weeks, so each pair is one person in two weeks that
        // follow each other.
        Assert.All(lives, life => Assert.All(life.Zip(life.Skip(1)), week => Assert.InRange(Math.Abs(week.First.Distance - week.Second.Distance), 0, 4)));
    }
}
