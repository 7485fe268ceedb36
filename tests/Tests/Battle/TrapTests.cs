/// <summary>What comes up in the road.</summary>
public class TrapTests
{
    /// <summary>One blow of the hero: a hit box that is there for a moment.</summary>
    static void Strike(Road road, SceneObject trap)
    {
        var blow = new SceneObject("Blow") { Tag = PlayerController.TagPlayerAttack }.With(new Body { Led = true }, new CircleShape { Trigger = true, Radius = 1 });
        blow.At(trap.ScenePlace.X, trap.ScenePlace.Y + 0.5f).MoveTo(null);
        road.Run(0.1);
        blow.Destroy();
        road.Run(0.1);
    }

    [Fact]
    public void A_thistle_throws_its_fruit_at_the_fourth_blow_in_every_life()
    {
        using var road = new Road();
        var template = Assets.Get<SceneObject>("Trap/SugarThistle")!;
        for (var life = 0; life < 2; life++)
        {
            var trap = SmartPool.Spawn(template, new(12, -0.8f, -100));
            road.Run(1);
            Strike(road, trap);
            road.Run(1);
            for (var blow = 0; blow < 3; blow++) Strike(road, trap);
            Assert.Empty(Scenes.FindAll<BonusInGame>());
            Strike(road, trap);
            Assert.Single(Scenes.FindAll<BonusInGame>());
            road.Run(8);
            Assert.False(trap.On);
        }
    }

    [Fact]
    public void Nobody_has_to_break_a_thistle()
    {
        using var road = new Road();
        var trap = SmartPool.Spawn(Assets.Get<SceneObject>("Trap/SugarThistle")!, new(12, -0.8f, -100));
        road.Run(9.9);
        Assert.True(trap.On);
        road.Run(1.5);
        Assert.False(trap.On);
        Assert.Empty(Scenes.FindAll<BonusInGame>());
    }
}
