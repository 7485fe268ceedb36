/*
 * Lays single obstacles on a road and checks what they do to the hero, to monsters and to the food
 * inside them. Typically a test builds a Road, puts one thing at Place with Lay, and then moves
 * the hero with Go, lets time pass with Run or strikes the thing through Break. The last two tests
 * lay nothing themselves and look at what a stage brings along.
 */
using Content;
using static TrapTests;

/// <summary>What lies on the road of single stages.</summary>
public class ObstacleTests
{
    const float Place = 12;

    static SceneObject Lay(string name) => SceneObject.Make(Obstacles.Named(name), null, copy => copy.Place = new(Place, Land.Ground, 0));

    static void Break(Road road, SceneObject thing, int blows)
    {
        for (var blow = 0; blow < blows; blow++) Strike(road, thing);
    }

    [Fact]
    public void Thorns_hurt_at_each_step_into_them_until_they_are_cut()
    {
        using var road = new Road();
        var thorns = Lay("Thorns");
        var health = road.Hero.stat.health.Hp;
        // Each step in costs a twentieth of the starting health, not of what is left: from 100 it
        // falls to 95, then to 90. Going back to 8 takes the hero out, so that the next Go counts
        // as a new step.
        foreach (var share in (double[])[0.95, 0.9])
        {
            road.Go(Place);
            road.Run(1.5);
            Assert.Equal(health * share, road.Hero.stat.health.Hp, 1);
            road.Go(8);
        }
        Break(road, thorns, 3);
        road.Run(1);
        road.Go(Place);
        road.Run(0.1);
        Assert.Equal(health * 0.9, road.Hero.stat.health.Hp, 1);
    }

    [Fact]
    public void Who_steps_into_thorns_cries_out()
    {
        using var fight = new MonsterFight();
        var ears = new Ears("Sounds/Blade/Hurt");
        fight.Frames(2);
        Assert.False(ears.Hear());
        // The thorns are put right where the hero stands. The silence checked just before shows
        // that the cry comes from them.
        SceneObject.Make(Obstacles.Named("Thorns"), null, copy => copy.Place = fight.Hero.Object.ScenePlace);
        fight.Frames(2);
        Assert.True(ears.Hear());
    }

    [Fact]
    public void A_drum_makes_monsters_near_it_faster_until_it_is_broken()
    {
        using var road = new Road("1,1,0,False,1,1,0", stage: 3);
        var drum = Lay("Drum");
        road.Go(Place);
        road.Run(5);
        var monster = road.Monsters.Single();
        Assert.True(monster.bonusSpeed > 0);
        Break(road, drum, 4);
        road.Run(1);
        Assert.False(drum.On);
        Assert.Equal(0, monster.bonusSpeed);
    }

    /// <summary>Like every trap that bears something: sweet at once, bitter later.</summary>
    [Fact]
    public void A_hamper_keeps_its_food_until_it_is_opened()
    {
        using var road = new Road();
        var hamper = Lay("Hamper");
        road.Run(2.5);
        // The fourth blow opens it, so three must leave no food in the scene.
        Break(road, hamper, 3);
        Assert.Empty(Scenes.FindAll<BonusInGame>());
        Break(road, hamper, 1);
        Assert.True(Assert.Single(Scenes.FindAll<BonusInGame>()).isTrap);
    }

    [Fact]
    public void Cracks_burn_in_turns()
    {
        using var road = new Road();
        Lay("Fire");
        var health = road.Hero.stat.health.Hp;
        road.Go(Place);
        // One burn falls between 0.9 and 1.3 seconds after Go, the next between 4.3 and 6.3, and
        // each takes a twentieth of the starting health.
        road.Run(0.9);
        Assert.Equal(health, road.Hero.stat.health.Hp);
        road.Run(0.4);
        Assert.Equal(health * 0.95, road.Hero.stat.health.Hp, 1);
        road.Run(3);
        Assert.Equal(health * 0.95, road.Hero.stat.health.Hp, 1);
        road.Run(2);
        Assert.Equal(health * 0.9, road.Hero.stat.health.Hp, 1);
    }

    /// <summary>The thorns before the spitting hedge.</summary>
    [Theory]
    [InlineData(TypeLevelMap.Normal, 5)]
    [InlineData(TypeLevelMap.Hell, 10)]
    public void Harder_roads_have_more_on_them(TypeLevelMap difficulty, int thorns)
    {
        using var road = new Road(stage: 1, difficulty: difficulty);
        Assert.Equal(thorns, Scenes.FindAll<DamageControllerTrapMap5>().Count);
    }

    /// <summary>In the orchard.</summary>
    [Fact]
    public void Some_monsters_fall_out_of_the_trees()
    {
        using var road = new Road("1,1,8,False,1,1,0", map: 1, stage: 4);
        road.Go(8);
        Assert.True(road.Monsters.Single().positionY > Land.Ground + 4);
        road.Run(3);
        // Here 0.1 is a tolerance, while the whole number 1 in the health checks counts decimals.
        Assert.Equal(Land.Ground, road.Monsters.Single().positionY, 0.1);
    }
}
