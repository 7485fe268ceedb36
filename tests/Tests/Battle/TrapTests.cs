/// <summary>What comes up in the road.</summary>
public class TrapTests
{
    /// <summary>One blow of the hero: a hit box that is there for a moment.</summary>
    internal static void Strike(Road road, SceneObject trap, DamageControllerBase? box = null)
    {
        // A trigger, so it touches the trap without pushing it; the tag is what marks it as a blow
        // of the player.
        var blow = new SceneObject("Blow") { Tag = PlayerController.TagPlayerAttack }.With(new Body { Led = true }, new CircleShape { Trigger = true, Radius = 1 });
        // Without a box nobody can be named as the striker. Tests that need the hero's own stats
        // pass one that carries him.
        if (box != null) blow.With(box);
        blow.At(trap.ScenePlace.X, trap.ScenePlace.Y + 0.5f).MoveTo(null);
        road.Run(0.1);
        blow.Destroy();
        // This pause after the box is gone ends the contact, so that the next call counts as a new
        // blow.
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
            // This blow comes after one second, too early to count. Three more bring nothing, and
            // the next one, the fifth struck but the fourth counted, throws the fruit.
            Strike(road, trap);
            road.Run(1);
            for (var blow = 0; blow < 3; blow++) Strike(road, trap);
            Assert.Empty(Scenes.FindAll<BonusInGame>());
            Strike(road, trap);
            Assert.Single(Scenes.FindAll<BonusInGame>());
            // Long enough for trap and fruit to be gone. The pool may hand out the same object for
            // the second life, so its count of blows has to begin anew.
            road.Run(8);
            Assert.False(trap.On);
        }
    }

    [Theory]
    [InlineData("SugarThistle")]
    [InlineData("Puffpod")]
    public void Whoever_hits_a_plant_sees_it(string name)
    {
        using var road = new Road();
        var trap = SmartPool.Spawn(Assets.Get<SceneObject>("Trap/" + name)!, new(12, -0.8f, 0));
        // Gives the plant time to come up, as a blow before that would not count.
        road.Run(2.5);
        Assert.False(trap.Child("Spark")!.Shown);
        Strike(road, trap);
        Assert.True(trap.Child("Spark")!.Shown);
    }

    /// <summary>Blades, and what archers, gunners and mages send out.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_jewel_knocks_gold_out_of_a_thistle_with_every_hit(bool isShot)
    {
        using var road = new Road();
        road.Hero.statPlayer.dropGold.Init(0, new(5, 0, 0));
        // Coins need a template to be thrown from, or there would be nothing to find in the list.
        road.Battle.fieldLoot = new() { objCoin = Assets.Get<SceneObject>("Battle/Coin") };
        var trap = SmartPool.Spawn(Assets.Get<SceneObject>("Trap/SugarThistle")!, new(12, -0.8f, -100));
        road.Run(2.5);
        DamageControllerBase box = isShot ? new ShooterDamageController() : new DamageController();
        // Names the hero as the striker, so that the drop set on him above can be found from
        // either kind of box.
        box.characterController = road.Hero;
        Strike(road, trap, box);
        Assert.NotEmpty(road.Battle.listCoinInGame);
    }

    [Fact]
    public void Nobody_has_to_break_a_thistle()
    {
        using var road = new Road();
        var trap = SmartPool.Spawn(Assets.Get<SceneObject>("Trap/SugarThistle")!, new(12, -0.8f, -100));
        // It leaves by itself between 9.9 and 11.4 seconds, and leaves no fruit behind.
        road.Run(9.9);
        Assert.True(trap.On);
        road.Run(1.5);
        Assert.False(trap.On);
        Assert.Empty(Scenes.FindAll<BonusInGame>());
    }

    [Fact]
    public void A_springcap_throws_the_hero_up_once()
    {
        using var road = new Road();
        var trap = SmartPool.Spawn(Assets.Get<SceneObject>("Trap/Springcap")!, new(12, -0.8f, 0));
        road.Run(5);
        road.Go(12);
        road.Run(0.1);
        Assert.InRange(road.Hero.Velocity.Y, 5, 10);
        road.Go(8);
        // His speed is cleared off the trap, so that what is measured at the second step cannot be
        // left over from the first throw.
        road.Hero.Velocity = default;
        road.Go(12);
        road.Run(0.1);
        Assert.True(road.Hero.Velocity.Y <= 0);
        road.Run(1);
        Assert.False(trap.On);
    }

    [Fact]
    public void A_puffpod_poisons_who_stands_in_its_cloud_until_its_fifth_blow()
    {
        using var road = new Road();
        var trap = SmartPool.Spawn(Assets.Get<SceneObject>("Trap/Puffpod")!, new(12, -0.8f, 0));
        road.Go(12);
        var health = road.Hero.stat.health.Hp;
        // Three seconds of standing there cost nothing; the cloud hurts at some moment in the two
        // that follow.
        road.Run(3);
        Assert.Equal(health, road.Hero.stat.health.Hp);
        road.Run(2);
        Assert.True(road.Hero.stat.health.Hp < health);
        for (var blow = 0; blow < 4; blow++) Strike(road, trap);
        // Four blows and a wait leave it standing. The same wait after the fifth sees it gone, so
        // the blow ends it and not the time.
        road.Run(3.5);
        Assert.True(trap.On);
        Strike(road, trap);
        road.Run(3.5);
        Assert.False(trap.On);
    }

    [Theory]
    [InlineData("Vent")]
    [InlineData("Icicles")]
    public void Open_ground_hurts_at_each_step_onto_it(string name)
    {
        using var road = new Road();
        var trap = SmartPool.Spawn(Assets.Get<SceneObject>("Trap/" + name)!, new(12, -0.8f, 0));
        road.Go(12);
        road.Run(0.8);
        // Read just before the ground opens: the hurt falls into the 0.4 seconds that follow.
        var health = road.Hero.stat.health.Hp;
        road.Run(0.4);
        Assert.Equal(health * 0.95, road.Hero.stat.health.Hp, 1);
        // Standing on it for another second costs nothing more; only a new step does.
        road.Run(1);
        Assert.Equal(health * 0.95, road.Hero.stat.health.Hp, 1);
        road.Go(8);
        road.Run(0.1);
        road.Go(12);
        road.Run(0.1);
        // Each step takes the same 5% of the first amount, not of what is left: 100 goes to 95 and
        // then to 90.
        Assert.Equal(health * 0.9, road.Hero.stat.health.Hp, 1);
        road.Run(4);
        Assert.False(trap.On);
    }
}
