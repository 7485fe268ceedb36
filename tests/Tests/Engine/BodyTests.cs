/// <summary>
/// Runs bodies and shapes in small scenes and compares where they end with what the laws of motion
/// give. Ground and Thing build the scene, and the versions of Thing and Body without arguments
/// find the moving object again in the running game. Time advances by Frames, Run or RunUntil, and
/// starting a scene already takes one frame, which several tests count in. Gravity is in multiples
/// of 10 units per second squared.
/// </summary>
public class BodyTests
{
    /// <summary>
    /// The box is 2 high, so with its centre at -1 the surface lies at 0, and a thing of size 1
    /// rests at 0.5.
    /// </summary>
    static SceneObject Ground(float x = 0, float y = -1, float width = 100, string layer = "Ground") =>
        new SceneObject("ground") { Layer = layer }.At(x, y).With(new BoxShape { Size = new(width, 2) });

    static SceneObject Thing(Body body, float x = 0, float y = 0, float size = 1) =>
        new SceneObject("thing").At(x, y).With(body, new BoxShape { Size = new(size, size) });

    static SceneObject Thing() => Scenes.Root.Child("thing")!;
    static Body Body() => Thing().Get<Body>()!;

    [Theory]
    [InlineData(1, 1)]
    [InlineData(0.5, 1)]
    [InlineData(0.1, 1)]
    [InlineData(3, 2.7)]
    public void A_fall_is_the_same_parabola_at_every_time_scale(float scale, float gravity)
    {
        using var game = Inline.Scene(Thing(new Body { Gravity = gravity, Velocity = new(3, 10) }));
        Clock.Scale = scale;
        // One frame back, since the scene has already fallen through it.
        var start = Clock.Game - Clock.Delta;
        while (Clock.Game < start + 1)
        {
            game.Frames(1);
            var t = (float)(Clock.Game - start);
            Assert.Equal(3 * t, Thing().Place.X, 0.0005f);
            // Half of 10 times gravity. It is checked on every frame and not just at the end,
            // since the length of a step mustn't bend the path.
            Assert.Equal(10 * t - 5 * gravity * t * t, Thing().Place.Y, 0.0005f);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void A_hero_jumps_1_8_units_high_and_lands_after_0_7_seconds_also_against_a_wall(float push)
    {
        // Three blocks form a wall that touches the hero's right side, with seams at heights 1 and
        // 3 that could catch him on the way.
        using var game = Inline.Scene(Ground(), Ground(1.5f, 0, 2), Ground(1.5f, 2, 2), Ground(1.5f, 4, 2), Thing(new Body { Gravity = 2.7f }, y: 0.6f));
        game.Run(0.5);
        // Presses him to the wall at each step and leaves his vertical speed alone.
        Body().EveryStep(_ => Body().Velocity = new(push, Body().Velocity.Y));
        Assert.Equal(0.5f, Thing().Place.Y, 0.01f);
        Body().Velocity = new(0, 10);
        var (top, begin) = (0f, Clock.Game);
        // The speed is exactly 0 once the ground stops him, which ends the wait.
        game.RunUntil(() => { top = Math.Max(top, Thing().Place.Y); return Body().Velocity.Y == 0; }, 2);
        // A start at 10 against a gravity of 27 gives 100 / 54 = 1.85 units, and 20 / 27 = 0.74
        // seconds until he is back.
        Assert.Equal(1.85f, top - 0.5f, 0.02f);
        Assert.Equal(0.74, Clock.Game - begin, 0.02);
    }

    /// <summary>
    /// At 5000 units a second one frame covers about 83 units, far more than the floor's 0.02, so
    /// the way between two places must be tested too. In the second case nothing stops the fall: 5
    /// - 100 = -95 after one second.
    /// </summary>
    public static TheoryData<string, Vector2, float, string, string, Vector2> Flights => new()
    {
        { "lands on thin ground at any speed", new(0, -5000), 0.1f, "Ground", "Ground", new(0, 0.05f) },
        { "falls past a layer that doesn't stop it", new(0, -100), 0.1f, "Block", "Ground", new(0, -95) },
        { "is stopped by a layer it names", new(0, -100), 0.1f, "Block", "Block", new(0, 0.05f) },
    };

    [Theory, MemberData(nameof(Flights))]
    public void A_free_body(string what, Vector2 velocity, float size, string layer, string stoppedBy, Vector2 end)
    {
        var floor = new SceneObject("floor") { Layer = layer }.At(0, -0.01f).With(new BoxShape { Size = new(10, 0.02f) });
        using var game = Inline.Scene(floor, Thing(new Body { Gravity = 0, Velocity = velocity, StoppedBy = [stoppedBy] }, 0, 5, size));
        // Together with the first frame this makes 60, exactly one second.
        game.Frames(59);
        Assert.True(Vector2.Distance(end, new(Thing().Place.X, Thing().Place.Y)) < 0.01f, $"{what}: {Thing().Place}");
    }

    [Fact]
    public void Walking_never_stumbles_over_seams_and_ends_at_a_wall()
    {
        var tiles = Enumerable.Range(0, 20).Select(i => Ground(i, width: 1));
        var wall = new SceneObject("wall") { Layer = "Block" }.At(15, 1).With(new BoxShape { Size = new(1, 20) });
        using var game = Inline.Scene([.. tiles, wall, Thing(new Body { Gravity = 2.7f, StoppedBy = ["Ground", "Block"] }, 1, 0.5f)]);
        for (var frame = 1; frame <= 120; frame++)
        {
            Body().Velocity = new(5, Body().Velocity.Y);
            game.Frames(1);
            // Checked on each frame: a single hop at a seam between two tiles would show.
            Assert.Equal(0.5f, Thing().Place.Y, 0.01f);
            if (frame == 60) Assert.Equal(6, Thing().Place.X, 0.2f);
        }
        game.Run(2);
        // The wall's face is at 14.5 and the thing is half a unit wide to each side, so 14 is as
        // far as it gets.
        Assert.InRange(Thing().Place.X, 10, 14.01f);
    }

    [Fact]
    public void A_slope_is_climbed_and_grip_holds_on_it()
    {
        var slope = Ground(5, 0, 10);
        slope.Turn = new(0, 0, 20);
        using var game = Inline.Scene(Ground(), slope, Thing(new Body { Gravity = 2.7f }, -2, 0.5f));
        for (var i = 0; i < 120; i++)
        {
            Body().Velocity = new(4, Body().Velocity.Y);
            game.Frames(1);
        }
        // It may slide out and settle first. From then on it must stay, although gravity pulls
        // along the slope.
        game.Run(1);
        var there = Thing().Place;
        Assert.InRange(there.Y, 1.5f, 4);
        game.Run(2);
        Assert.True(Vector3.Distance(there, Thing().Place) < 0.001f, $"slid from {there} to {Thing().Place}");
    }

    [Theory]
    [InlineData(true, 0.6f)]
    [InlineData(false, 0)]
    [InlineData(false, 0.5f)]
    public void What_is_thrown_comes_to_rest_on_the_ground(bool round, float bounce)
    {
        Shape shape = round ? new CircleShape { Radius = 0.2f } : new BoxShape { Size = new(0.4f, 0.4f) };
        using var game = Inline.Scene(Ground(), new SceneObject("thing").At(0, 1).With(new Body { Bounce = bounce }, shape));
        Body().Push(new(100, 300));
        Body().Twist(0.3f);
        game.Run(5);
        var there = Thing().Place;
        Assert.Equal(0.2f, there.Y, 0.02f);
        Assert.InRange(there.X, 1, 8);
        // A box must lie flat on one of its sides, whichever it is: the remainder is its distance
        // from the nearest multiple of 90 degrees.
        if (!round) Assert.Equal(0, Math.IEEERemainder(Thing().Turn.Z, 90), 0.5);
        game.Run(1);
        // Compared exactly: at rest means no creeping and no spin at all.
        Assert.Equal((there, 0), (Thing().Place, Body().Spin));
    }

    [Fact]
    public void Code_may_place_a_free_body_and_scenery_pushes_it_out_the_short_way()
    {
        using var game = Inline.Scene(Ground(), Thing(new Body(), 0, 5));
        // The thing is 0.3 deep in the ground. Up is the shortest way out, so x stays, and z is
        // kept since physics doesn't use it.
        Thing().Place = new(3, 0.2f, -7);
        game.Frames(1);
        Assert.Equal((3, -7), (Thing().Place.X, Thing().Place.Z));
        Assert.Equal(0.5f, Thing().Place.Y, 0.01f);
    }

    [Fact]
    public void A_force_acts_once_however_long_the_step_is()
    {
        using var game = Inline.Scene(Thing(new Body { Gravity = 0, Mass = 2 }));
        Clock.Scale = 0.3f;
        Body().Push(new(300, 0));
        Body().Twist(2);
        game.Frames(10);
        // A push counts as a force over 0.02 seconds, whatever the scale: 300 * 0.02 / 2 = 3.
        Assert.Equal(new Vector2(3, 0), Body().Velocity);
        // A box of size 1 resists turning with a sixth of its mass. The mass of 2 cancels the
        // twist of 2, which leaves 0.12 radians a second, given in degrees.
        Assert.Equal(0.02f / (1 / 6f) * 180 / MathF.PI, Body().Spin, 3);
    }

    [Fact]
    public void Numbers_that_are_not_finite_are_refused()
    {
        using var game = Inline.Scene(Thing(new Body { Gravity = 0 }));
        var complaints = 0;
        Log.Written.Add(_ => complaints++);
        Body().Velocity = new(float.NaN, 1);
        Body().Push(new(0, float.PositiveInfinity));
        Thing().Place = new(float.NaN, 0, 0);
        game.Frames(2);
        // One complaint for each of the three, and each is refused whole: the good 1 beside the
        // NaN doesn't move the thing either.
        Assert.Equal((Vector3.Zero, 3), (Thing().Place, complaints));
    }
}
