/// <summary>
/// Checks that SmartPool hands out copies of a template and takes them back without traces of their
/// former use. Spawn places and shows a copy, Despawn hides it for the next Spawn, and the copy
/// returned last goes out first, which several tests rely on to get the same object again. The
/// template is the key to its pool, and a pool lives no longer than its scene. The tests run in a
/// headless game with two empty scenes.
/// </summary>
public class PoolTests
{
    /// <summary>
    /// Sings one second after being shown. Heard is not cleared between lives, so a timer left over
    /// from an earlier life would show up as an extra mark.
    /// </summary>
    class Bird : Component
    {
        public string Heard = "";
        protected override void OnShown() => After(1, Sing);
        void Sing() => Heard += "!";
    }

    readonly SceneObject coin = new SceneObject("Coin").With(new Bird());

    static Headless TwoScenes()
    {
        var game = Headless.Start(1, new Inline(("Scenes/one", () => new SceneObject("one")), ("Scenes/two", () => new SceneObject("two"))));
        game.Load("one");
        return game;
    }

    [Fact]
    public void The_copy_that_came_back_last_goes_out_first()
    {
        using var game = TwoScenes();
        var first = SmartPool.Spawn(coin, new(1, 2, 3), new(0, 180, 0));
        Assert.Equal(("Coin_00", "Coin_pool", new Vector3(1, 2, 3)), (first.Name, first.Parent!.Name, first.ScenePlace));
        SmartPool.Despawn(first);
        Assert.False(first.Shown);
        Assert.Same(first, SmartPool.Spawn(coin, new(4, 5, 6)));
        // The turn left out of this call is zero again, not the 180 degrees of the copy's first
        // life.
        Assert.Equal((new Vector3(4, 5, 6), Vector3.Zero, true), (first.ScenePlace, first.SceneTurn, first.Shown));

        SmartPool.Preload(coin, 12);
        // Coin_00 is in use, so Preload makes Coin_01 to Coin_12, and the last one made goes out
        // first.
        Assert.Equal("Coin_12", SmartPool.Spawn(coin, default).Name);
        SmartPool.ReturnPool(coin);
        Assert.DoesNotContain(first.Parent!.Children, copy => copy.On);
    }

    [Fact]
    public void A_copy_never_has_two_users()
    {
        using var game = TwoScenes();
        var copy = SmartPool.Spawn(coin, default);
        var lost = SmartPool.Spawn(coin, default);
        SmartPool.Despawn(copy);
        // The second return must do nothing. Were the copy stored twice, the last two calls of
        // this test would both get it.
        SmartPool.Despawn(copy);
        SmartPool.Despawn(lost);
        // Returned last, this copy would be next in line; destroyed while in the pool, it has to
        // be passed over.
        lost.Destroy();
        Assert.Same(copy, SmartPool.Spawn(coin, default));
        Assert.NotSame(copy, SmartPool.Spawn(coin, default));
    }

    [Fact]
    public void A_copy_that_hung_on_a_fighter_comes_home()
    {
        using var game = TwoScenes();
        // The double scale and the switching off below would both be passed on to a copy that
        // still hung on the fighter.
        var fighter = SceneObject.Make(new SceneObject("fighter") { Scale = new(2) });
        var copy = SmartPool.Spawn(coin, default);
        copy.MoveTo(fighter);
        SmartPool.Despawn(copy);
        fighter.On = false;
        Assert.Same(copy, SmartPool.Spawn(coin, new(1, 2, 3)));
        Assert.Equal((true, "Coin_pool", new Vector3(1, 2, 3), Vector3.One), (copy.Shown, copy.Parent!.Name, copy.ScenePlace, copy.SceneScale));
    }

    [Fact]
    public void Sounds_and_sparks_begin_anew_in_every_life()
    {
        using var game = TwoScenes();
        var sparks = new Particles { Burst = 1, Speed = 0, Life = 9 };
        var lamp = new SceneObject("Lamp").With(new Speaker { Clip = new("hum", 0.5f, () => new short[24000]) }, new LoopAudio { timeLoop = 1 }, sparks, new FixedEffectLight { m_System = sparks });
        for (var life = 1; life <= 2; life++)
        {
            var copy = SmartPool.Spawn(lamp, new(10 * life, 0, 0));
            game.Frames(2);
            // The newest spark lies at 10 and then at 20, so the burst happens again at the new
            // place. The sparks live 9 seconds, long enough for old ones to be mistaken for new.
            Assert.Equal(10 * life, copy.Get<Particles>()!.Living[^1].Place.X);
            // LoopAudio starts the sound after one second, so in the second life too the speaker
            // has to be silent at first.
            Assert.False(copy.Get<Speaker>()!.Playing);
            game.Run(1);
            Assert.True(copy.Get<Speaker>()!.Playing);
            SmartPool.Despawn(copy);
        }
    }

    [Fact]
    public void What_a_copy_had_begun_ends_when_it_comes_back()
    {
        using var game = TwoScenes();
        var copy = SmartPool.Spawn(coin, default);
        SmartPool.Despawn(copy);
        game.Run(0.5);
        SmartPool.Spawn(coin, default);
        // By now 1.4 seconds have passed since the first life began, and its timer would have rung
        // at 1.0. The second life began at 0.5 and sings at 1.5, which the next 0.2 seconds reach.
        game.Run(0.9);
        Assert.Equal("", copy.Get<Bird>()!.Heard);
        game.Run(0.2);
        Assert.Equal("!", copy.Get<Bird>()!.Heard);
    }

    [Fact]
    public void Pools_end_with_their_scene_or_when_destroyed()
    {
        using var game = TwoScenes();
        var old = SmartPool.Spawn(coin, default);
        game.Load("two");
        var next = SmartPool.Spawn(coin, default);
        // The name starts at 00 again because the new scene has a new pool; the copy from the old
        // scene is gone.
        Assert.Equal(("Coin_00", false, true), (next.Name, old.IsAlive(), next.Shown));
        SmartPool.DestroyPool(coin);
        Assert.False(next.IsAlive());
        Assert.Equal("Coin_00", SmartPool.Spawn(coin, default).Name);
    }

    [Fact]
    public void A_filled_pool_makes_no_garbage()
    {
        using var game = TwoScenes();
        var plain = new SceneObject("Plain", new SceneObject("child"));
        SmartPool.Preload(plain, 8);
        // One round before measuring, so that what is allocated once at first use does not count.
        Recycle(plain);
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++) Recycle(plain);
        }));
    }

    /// <summary>
    /// Returns the copy at once, so repeated calls keep taking the same one from the pool.
    /// </summary>
    static void Recycle(SceneObject template) => SmartPool.Despawn(SmartPool.Spawn(template, new(1, 1, 0), new(0, 180, 0)));
}
