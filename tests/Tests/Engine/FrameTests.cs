/// <summary>The order of a frame, on which half of the game leans.</summary>
public class FrameTests
{
    static void Say(string what) => Application.State<List<string>>().Add(what);

    class Clockwork : Component
    {
        protected override void OnStarted() => Say("start");
        protected override void OnPhysics(float dt) => Say("physics");
        protected override void OnTouch(Shape own, Shape other) => Say("touch");
        protected override void OnFrame(float dt) => Say("frame");
        protected override void OnMove() => Say("move");
        protected override void OnMoved() => Say("moved");
        protected override void OnFrameLate(float dt) => Say("late");
        protected override void OnSeen() => Say("seen");

        public IEnumerator<Wait> Waits()
        {
            yield return Wait.Frame;
            Say("routine");
            yield return Wait.FrameEnd;
            Say("end");
        }

        public void Ring() => Say("timed call");
    }

    /// <summary>
    /// Replaces the placing itself, so that a layout leaves no trace but the moment it happens.
    /// </summary>
    class Shelf : Grid
    {
        protected override void Place(List<SceneObject> cells) => Say("layout");
    }

    [Fact]
    public void Everything_has_its_place_in_a_frame()
    {
        using var game = Inline.Scene(
            new SceneObject("camera").At(0, 0, -50).With(new Camera()),
            new SceneObject("zone").With(new CameraZone(), new Shelf(), new BoxShape { Trigger = true }));
        Scenes.Find<CameraZone>()!.Entered.Add(_ => Say("camera"));
        Controls.WentDown.Add(_ => Say("input"));

        // Made after loading, so that its start falls into the frame under test. Body and zone
        // both lie at the origin, so their triggers touch in that frame's step.
        var body = SceneObject.Make(new SceneObject("body").With(new Clockwork(), new Body { Led = true }, new BoxShape { Trigger = true }, new Picture { Image = Image.White }));
        var clockwork = body.Get<Clockwork>()!;
        clockwork.EveryStep(_ => Say("each step"));
        clockwork.EveryFrame(_ => Say("each frame"));
        clockwork.Run(clockwork.Waits());
        clockwork.After(0, clockwork.Ring);
        Glide.Value(clockwork, 0, 1, 0, _ => Say("glide")).Then(() => Say("arrival"));
        Scenes.Find<Camera>()!.Follow(body, Vector2.One);
        Scenes.Find<Shelf>()!.LayOut();
        Controls.Press("Jump");
        game.Application.Post(() => Say("post"));

        // Throws away what loading and making have written, so the list holds just the one frame.
        Told.Lines();
        game.Application.Advance(Clock.Step, () => Say("drawing"));
        Assert.Equal("post, input, start, physics, each step, touch, frame, each frame, timed call, routine, "
            + "glide, move, arrival, moved, camera, late, layout, seen, drawing, end", Told.Lines());

        // With game time stopped no step runs, so physics and touch are missing, while the frame's
        // own handlers go on.
        Clock.Scale = 0;
        game.Frames(1);
        Assert.Equal("frame, each frame, move, moved, late", Told.Lines());
    }

    /// <summary>
    /// Of the 100 s only five steps of 1/60 s count as game time, while the real clock and the call
    /// timed with real: true get them in full. The glide makes one unit a second, so it must stand
    /// near 5 / 60 = 0.083 and not at its end of 60.
    /// </summary>
    [Fact]
    public void Real_time_leaps_for_clocks_and_waits_but_nothing_that_moves_does()
    {
        using var game = Inline.Scene(new SceneObject("face") { DrawLayer = DrawLayer.Interface }.With(new Clockwork()));
        var face = Scenes.Root.Child("face")!;
        var (real, before) = (Clock.Real, Clock.Game);
        Glide.Move(face, new(60, 0, 0), 60).Ease(Curve.Linear);
        face.Get<Clockwork>()!.After(50, face.Get<Clockwork>()!.Ring, real: true);
        game.Application.Advance(100);
        Assert.Contains("timed call", Told.Lines());
        Assert.Equal(100, Clock.Real - real, 0.001);
        Assert.Equal(5 / 60.0, Clock.Game - before, 0.001);
        Assert.InRange(face.Place.X, 0.01f, 0.1f);
    }

    /// <summary>
    /// Quit is posted and so takes effect inside the first frame; that one is still counted, while
    /// the rest of the four steps' time brings no further frame.
    /// </summary>
    [Fact]
    public void Nothing_happens_after_the_frame_that_quits()
    {
        using var game = Inline.Scene();
        var frame = Clock.Frame;
        game.Application.Post(game.Application.Quit);
        game.Application.Advance(4 * Clock.Step);
        Assert.Equal(frame + 1, Clock.Frame);
    }
}
