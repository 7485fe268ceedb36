/// <summary>
/// Checks who hears when shapes meet, stay together and part, and what rays and overlaps find.
/// Feeler writes each of its three callbacks into a shared list, in the order they come, so the
/// expected strings fix the order too. Boxes that overlap from the start have met once the scene is
/// made; tests that care for later events call Told.Lines first to empty the list.
/// </summary>
public class TouchTests
{
    /// <summary>Writes down its touches.</summary>
    class Feeler : Component
    {
        public Action<Shape>? Touched;

        /// <summary>
        /// The line is written before the action is called, so it stands even when that action
        /// throws.
        /// </summary>
        protected override void OnTouch(Shape own, Shape other) { Say("meets", other); Touched?.Invoke(other); }
        protected override void OnTouching(Shape own, Shape other) => Say("feels", other);
        protected override void OnTouchEnd(Shape own, Shape other) => Say("leaves", other);
        void Say(string what, Shape other) => Application.State<List<string>>().Add($"{Name} {what} {other.Name}");
    }

    class Striker : Feeler
    {
        /// <summary>
        /// The override exists to carry the order; the work stays in the base. With it "bullet
        /// meets near" comes before "near meets bullet", though the bullet is last in the scene.
        /// </summary>
        [Order(-1)] protected override void OnTouch(Shape own, Shape other) => base.OnTouch(own, other);
    }

    /// <summary>
    /// The box shape is 1 wide, so two boxes with their middles 1 apart just touch.
    /// </summary>
    static SceneObject Box(string name, float x = 0, Feeler? feeler = null) =>
        new SceneObject(name).At(x, 0).With(new Body { Led = true }, new BoxShape { Trigger = true }, feeler ?? new Feeler());

    static SceneObject At(string name) => Scenes.Root.Child(name)!;

    [Fact]
    public void Two_shapes_make_one_touch_until_they_part()
    {
        using var game = Inline.Scene(Box("a"), Box("b", 5));
        // A gap of 0.01 still counts as touching and the depth of -100 does not matter. The gap of
        // 0.1 further down parts them.
        At("b").Place = new(1.01f, 0, -100);
        game.Frames(1);
        Assert.Equal("a meets b, b meets a", Told.Lines());
        game.Frames(1);
        Assert.Equal("a feels b, b feels a", Told.Lines());
        At("b").Place = new(1.1f, 0, 0);
        game.Frames(2);
        Assert.Equal("a leaves b, b leaves a", Told.Lines());
        At("b").Place = default;
        game.Frames(1);
        Assert.Equal("a meets b, b meets a", Told.Lines());
    }

    /// <summary>
    /// Switching off the shape lets both sides hear the end, as both objects are still there. With
    /// the object off or destroyed "a" alone hears it. Off and on between two frames gives an end
    /// and a new touch, not silence.
    /// </summary>
    public static TheoryData<string, Action<SceneObject>, string> Switches => new()
    {
        { "shape off and on", b => { b.Get<BoxShape>()!.On = false; b.Get<BoxShape>()!.On = true; }, "a leaves b, b leaves a, a meets b, b meets a" },
        { "object off and on", b => { b.On = false; b.On = true; }, "a leaves b, b leaves a, a meets b, b meets a" },
        { "shape off", b => b.Get<BoxShape>()!.On = false, "a leaves b, b leaves a" },
        { "object off", b => b.On = false, "a leaves b" },
        { "destroyed", b => b.Destroy(), "a leaves b" },
        { "nothing", _ => { }, "a feels b, b feels a" },
    };

    [Theory, MemberData(nameof(Switches))]
    public void Switching_while_they_touch(string what, Action<SceneObject> act, string expected)
    {
        using var game = Inline.Scene(Box("a"), Box("b"));
        Told.Lines();
        act(At("b"));
        game.Frames(1);
        Assert.Equal((what, expected), (what, Told.Lines()));
    }

    [Fact]
    public void While_game_time_stands_nothing_touches_and_forces_wait()
    {
        using var game = Inline.Scene(Box("a"), Box("b"));
        At("b").Get<Body>()!.Led = false;
        At("b").Get<Body>()!.Gravity = 0;
        Clock.Scale = 0;
        game.Frames(1);
        Told.Lines();
        // With the scale at 0 the push and the switching are both kept waiting: a second later
        // nothing is told and the speed is 0. The first frame with moving time delivers them
        // together.
        At("b").Get<Body>()!.Push(new(50, 0));
        At("b").On = false;
        At("b").On = true;
        game.Run(1);
        Assert.Equal(("", 0), (Told.Lines(), At("b").Get<Body>()!.Velocity.X));
        Clock.Scale = 0.5f;
        game.Frames(1);
        Assert.Equal(("a leaves b, b leaves a, a meets b, b meets a", 1), (Told.Lines(), At("b").Get<Body>()!.Velocity.X));
    }

    [Fact]
    public void What_strikes_is_first_and_what_is_struck_hears_it_whatever_the_first_did()
    {
        // The bullet hides itself at its first touch. "near" still hears that touch and later its
        // end, while "far" hears nothing of the bullet.
        var bullet = new Striker { Touched = _ => At("bullet").On = false };
        using var game = Inline.Scene(Box("near"), Box("far"), Box("bullet", 0, bullet));
        game.Frames(1);
        // The second target of a box that is gone hears nothing, and has no end either.
        Assert.Equal("near meets far, far meets near, bullet meets near, near meets bullet, "
            + "near leaves bullet, near feels far, far feels near", Told.Lines());
    }

    [Fact]
    public void Only_triggers_of_bodies_tell_and_never_within_one_body()
    {
        static SceneObject Plain(string name, bool trigger, params SceneObject[] below) =>
            new SceneObject(name, below).With(new BoxShape { Trigger = trigger }, new Feeler());
        // All shapes lie on one spot, so place rules out no pair. Skin and fist are triggers below
        // a body and each meets ground and zone. They do not meet each other, having one body, and
        // feet and zone stay silent because the zone, the trigger of the two, has no body.
        var fighter = Plain("feet", false, Plain("skin", true), Plain("fist", true)).With(new Body { Led = true });
        using var game = Inline.Scene(fighter, Plain("ground", false), Plain("zone", true));
        Assert.Equal("skin meets ground, ground meets skin, skin meets zone, zone meets skin, "
            + "fist meets ground, ground meets fist, fist meets zone, zone meets fist", Told.Lines());
    }

    [Fact]
    public void Others_subscribe_to_the_shape_and_outlive_a_failing_one()
    {
        using var game = Inline.Scene(Box("a", 0, new Feeler { Touched = _ => throw new("a failed") }), Box("b", 5));
        var heard = new List<string>();
        // The box stands at 5 until this is subscribed, so the touch cannot come too early.
        At("b").Get<Shape>()!.Touched.Add((own, other) => heard.Add($"{own.Name}{other.Name}"));
        game.Expect("a failed");
        At("b").Place = default;
        game.Frames(1);
        Assert.Equal(["ba"], heard);
        Assert.Equal("a meets b, b meets a", Told.Lines());
    }

    [Fact]
    public void Facing_turn_and_scale_carry_a_shape_along()
    {
        // The circle sits 2 to the right of its object, on "right". Half a turn about the upright
        // axis brings it to -2, on "left". A quarter turn in the plane with double scale brings it
        // to 0, 4, on "high".
        var fist = new SceneObject("fist").With(new CircleShape { Trigger = true, Offset = new(2, 0), Radius = 0.4f }, new Feeler());
        using var game = Inline.Scene(new SceneObject("fighter", fist).With(new Body { Led = true }), Box("right", 2), Box("left", -2), Box("high", 0));
        At("high").Place = new(0, 4, 0);
        Told.Lines();
        At("fighter").Turn = new(0, 180, 0);
        game.Frames(1);
        Assert.Contains("fist leaves right, right leaves fist, fist meets left", Told.Lines());
        (At("fighter").Turn, At("fighter").Scale) = (new(0, 0, 90), new(2, 2, 2));
        game.Frames(1);
        Assert.Contains("fist leaves left, left leaves fist, fist meets high", Told.Lines());
    }

    /// <summary>
    /// The near box begins at 2.5, and a ray that starts inside it has distance 0. A direction of
    /// length 2 does not change the distance. At x = 10.4 the circle of radius 0.5 is 0.3 high, so
    /// the ray from 3 goes 2.7; at 10.6 it misses.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 0, "near", 2.5)]
    [InlineData(3, 0, 1, 0, "near", 0)]
    [InlineData(0, 0, -1, 0, "", 0)]
    [InlineData(10, 3, 0, -2, "ball", 2.5)]
    [InlineData(10.4, 3, 0, -1, "ball", 2.7)]
    [InlineData(10.6, 3, 0, -1, "", 0)]
    public void A_ray_gives_the_nearest_shape(float x, float y, float dx, float dy, string name, float distance)
    {
        using var game = Inline.Scene(
            new SceneObject("ball") { Layer = "Ground" }.At(10, 0).With(new CircleShape()),
            new SceneObject("mist") { Layer = "ground" }.At(1, 0).With(new BoxShape()),
            new SceneObject("near") { Layer = "Ground" }.At(3, 0).With(new BoxShape { Trigger = true }));
        var hit = Space.Ray(new(x, y), new(dx, dy), 9, "Ground", "Block");
        Assert.Equal(name, hit?.Shape.Name ?? "");
        // A miss also counts as distance 0 here, so it is the name that tells it from a ray that
        // starts inside.
        Assert.Equal(distance, hit?.Distance ?? 0, 0.001);
    }

    [Fact]
    public void An_overlap_sees_what_moved_a_moment_ago()
    {
        using var game = Inline.Scene(new SceneObject("tile") { Layer = "Block" }.At(0, 5).With(new BoxShape()));
        Assert.Null(Space.Overlap(Vector2.Zero, 0.1f, "Ground", "Block"));
        // The left edge is now at 0.05, within the radius of 0.1. No frame runs in between, so the
        // question must see the new place at once.
        At("tile").Place = new(0.55f, 0, 0);
        Assert.Equal("tile", Space.Overlap(Vector2.Zero, 0.1f, "Ground", "Block")?.Name);
        Assert.Null(Space.Overlap(Vector2.Zero, 0.1f, "Ground"));
        At("tile").On = false;
        Assert.Null(Space.Overlap(Vector2.Zero, 0.1f, "Ground", "Block"));
    }
}
