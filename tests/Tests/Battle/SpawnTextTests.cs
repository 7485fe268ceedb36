/// <summary>Who comes where and when, as the stages write it.</summary>
public class SpawnTextTests
{
    /// <summary>Zones are parted by "/", turns by ";", monsters have their level.</summary>
    [Theory]
    [InlineData("1,1,5,False,3~3,2,0", "5:3 5:3")]
    [InlineData("1,1,0,False,1,1,0\n1,1,1,True,2,1,0", "0:1 1:2!")]
    [InlineData("1,1,0,False,1,1,0\n1,2,0,False,1,1,0\n1,2,0,False,1,1,0\n1,1,0,False,1,1,0", "0:1;0:1 0:1;0:1")]
    [InlineData("1,1,0,False,1,1,0\n2,1,0,False,1,1,0\n1,1,0,False,1,1,0", "0:1/0:1/0:1")]
    [InlineData("zone,turn,monster,special,level,count\r\n\r\n# none\r\n7,7,3,true,4~5,1~2,9,more\r\n", "3:4!")]
    [InlineData("1,1,0,False,1,0,0\n1,2,0,False,1~2,1,0", ";0:1")]
    public void Texts_become_the_monsters_of_a_battle(string text, string expected)
    {
        using var game = Headless.Start(1);
        var stage = new StateDataInMap();
        stage.AddData(text);
        // Writes each monster as id:level with "!" for a special one. Neighbouring rows of one
        // turn are joined, but a turn number that comes back after another opens a new turn, as
        // the third case shows. A turn whose count is 0 stays as an empty place before the ";".
        Assert.Equal(expected, string.Join('/', stage.spawnPoinEnemy.Select(zone => string.Join(';', zone.turnEnemy.Select(turn =>
            string.Join(' ', turn.dataEnemy.Select(one => $"{one.id}:{one.level}{(one.isSpec ? "!" : "")}")))))));
    }

    [Fact]
    public void The_last_monster_of_a_turn_says_when_the_next_one_comes_and_each_kind_gets_a_pool()
    {
        using var game = Headless.Start(1);
        var stage = new StateDataInMap();
        stage.AddData("1,1,4,False,1,2,5\n1,1,2,False,1,0,5\n1,1,4,False,1,1,1");
        // The three rows end in 5, 5 and 1, and the last one wins.
        Assert.Equal(1, stage.spawnPoinEnemy[0].turnEnemy[0].numEnemyToNext);
        // Monster 4 has two rows but is listed once. Monster 2 is listed although its count is 0.
        Assert.Equal([4, 2], stage.listIdEnemy);
    }

    [Theory]
    [InlineData("1,1,x,False,1,1,0")]
    [InlineData("1,1,1,perhaps,1,1,0")]
    public void What_is_no_number_is_refused(string text)
    {
        using var game = Headless.Start(1);
        // The broken row comes second, because a first row made of words is accepted as a heading,
        // as the case above shows.
        Assert.Throws<FormatException>(() => new StateDataInMap().AddData("1,1,0,False,1,1,0\n" + text));
    }
}
