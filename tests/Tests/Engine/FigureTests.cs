/*
 * Plays short scripted clips on a figure in a headless game and checks what it tells, where its
 * parts stand and how it looks. Start builds the game: a fighter whose body is pinned to the
 * figure's root, clips parsed from the text below, and handlers that write the figure's events
 * into a list kept by the application. Tests play, queue or clear clips, let frames go by and read
 * the list through Told.Lines, which also empties it. Several tests of looks run one story twice
 * and compare the captured pictures.
 */
using SkiaSharp;

/// <summary>Clips are clocks: what a figure tells, in which order and when.</summary>
public sealed class FigureTests
{
    /// <summary>
    /// A clip's heading gives its name and length in seconds; keys and marks carry times from its
    /// start. A hundred units of x make one unit of the scene: x 500 is a dash of 5, x 90 a lean of
    /// 0.9. Changing a length or a mark here shifts the frame counts in the tests.
    /// </summary>
    const string Clips = """
        clip cut 0.5
          0    x 0
          0.5  x 500 linear
          mark 0 raise 0.25 hit 0.5 rest
        clip rest 0.2
          0    y 10
          mark 0 breathe
        clip run 0.1 loop
          mark 0.03 left 0.08 right
        clip lean 1
          0    x 90 turn 30 hips 20
        clip default 1
          0    cape.x 300
        clip draw 1
          0    cape.x 0
        clip wave 1
          0    arm_upper_l 160
        """;

    /// <summary>
    /// Sixty frames make a second, so the cut of 0.5 s is over at frame 30 (1 + 28 + 1). The delay
    /// of 0.1 s counts from that end, so the rest begins six frames later and, 0.2 s long, makes
    /// way for the second cut in its twelfth frame.
    /// </summary>
    [Fact]
    public void A_queued_clip_follows_in_time()
    {
        using var game = Start(out var figure);
        figure.Play(1, "cut");
        figure.Queue(1, "rest", delay: 0.1f);
        figure.Queue(1, "cut");
        Assert.Equal("began cut", Told.Lines());
        game.Frames(1);
        Assert.Equal("raise", Told.Lines());
        game.Frames(28);
        Assert.Equal("hit", Told.Lines());
        game.Frames(1);
        Assert.Equal("rest, completed cut", Told.Lines());
        game.Frames(6);
        Assert.Equal("ended cut, began rest, breathe", Told.Lines());
        game.Frames(12);
        Assert.Equal("completed rest, ended rest, began cut, raise", Told.Lines());
        game.Frames(29);
        Assert.Equal("hit", Told.Lines());
        game.Frames(1);
        Assert.Equal("rest, completed cut", Told.Lines());
    }

    [Fact]
    public void An_end_comes_inside_the_call_and_may_start_the_next()
    {
        using var game = Start(out var figure);
        // The entry outlives its place on the track: the next Play ends it, and clearing it
        // afterwards must leave its successor alone.
        var first = figure.Play(1, "cut");
        figure.Play(1, "rest");
        Assert.Equal("began cut, ended cut, began rest", Told.Lines());

        figure.Clear(first);                                   // no longer on its track
        Assert.Equal(("rest", ""), (figure.Current(1).Clip, Told.Lines()));

        // The handler runs inside Clear, so the clip it starts must survive the very call that
        // ended the old one.
        figure.Ended.Add(entry => { if (entry.Clip == "rest") figure.Play(1, "run", loop: true); });
        figure.Clear(1);
        Assert.Equal(("run", "ended rest, began run"), (figure.Current(1).Clip, Told.Lines()));

        figure.ClearAll();
        Assert.Equal(("", "ended run"), (figure.Current(1).Clip, Told.Lines()));
    }

    /// <summary>As drivers do with all that has finished.</summary>
    [Fact]
    public void Clearing_a_finished_clip_spares_its_follower()
    {
        using var game = Start(out var figure);
        // A clear on completion takes away only the finished entry: its follower still begins, in
        // the same frame. With nothing queued, the clear is what brings the final "ended cut".
        figure.Completed.Add(figure.Clear);
        figure.Play(1, "rest");
        figure.Queue(1, "cut");
        game.Frames(12);
        Assert.Equal("began rest, breathe, completed rest, ended rest, began cut, raise", Told.Lines());
        game.Frames(30);
        Assert.Equal("hit, rest, completed cut, ended cut", Told.Lines());
    }

    /// <summary>
    /// A clear from within a mark, unlike one on completion, drops the queue as well. The advance
    /// of 10 s would pass both clips in one call, so it shows that the telling stops right where
    /// the clip was cleared.
    /// </summary>
    [Fact]
    public void A_handler_that_clears_ends_all_that_was_still_to_come()
    {
        using var game = Start(out var figure);
        figure.Marked.Add((entry, mark) => { if (mark == "hit") figure.Clear(entry); });
        figure.Play(1, "cut");
        figure.Queue(1, "rest");
        figure.Advance(10);
        game.Frames(60);
        Assert.Equal("began cut, raise, hit, ended cut", Told.Lines());
    }

    /// <summary>
    /// At speed 55 a frame covers 55 / 60 = 0.92 s, nine passes of the 0.1 s loop, and the marks of
    /// all of them must come in order.
    /// </summary>
    [Theory]
    [InlineData(0.37f, 1000)]
    [InlineData(1, 400)]
    [InlineData(9.3f, 60)]
    [InlineData(55, 10)]
    public void No_mark_is_skipped_at_any_speed(float speed, int frames)
    {
        using var game = Start(out var figure);
        figure.Speed = speed;
        figure.Play(0, "run", loop: true);
        game.Frames(frames);
        // The 0.01 keeps rounding from losing a pass that is just complete: 60 frames at 9.3 are
        // 93 passes, which may come out as 92.9999.
        var passes = (int)(frames / 60f * speed / 0.1f + 0.01f);
        var told = Told.Lines().Split(", ").Skip(1).ToList();
        Assert.Equal(Enumerable.Repeat<string[]>(["left", "right", "completed run"], passes).SelectMany(p => p), told.Take(passes * 3));
        Assert.InRange(told.Count, passes * 3, passes * 3 + 2);
    }

    [Fact]
    public void Whoever_appears_stands_in_his_first_pose_at_once()
    {
        using var game = Start(out var figure);
        figure.Play(1, "lean");
        Assert.Equal(0.9f, figure.PlaceOf("root").X - figure.Object.ScenePlace.X, 3);
    }

    [Fact]
    public void An_unknown_clip_ends_in_the_next_frame()
    {
        using var game = Start(out var figure);
        figure.Play(3, "dance");
        Assert.Equal("began dance", Told.Lines());
        game.Frames(1);
        Assert.Equal("completed dance", Told.Lines());
    }

    /// <summary>
    /// Six frames bring the clip to 0.1 s. The figure is then switched off by itself, later through
    /// its object, and neither second may count.
    /// </summary>
    [Fact]
    public void What_is_off_stands_still()
    {
        using var game = Start(out var figure);
        figure.Play(1, "cut");
        game.Frames(6);
        figure.On = false;
        game.Frames(60);
        figure.On = true;
        figure.Object.On = false;
        game.Frames(60);
        figure.Object.On = true;
        Assert.Equal(0.1, figure.Current(1).Time, 0.001);
    }

    /// <summary>
    /// The clip moves the root and the body pinned to it, not the fighter's own place: after 15 of
    /// 30 frames the body is at 2.5, the fighter at 0.
    /// </summary>
    [Fact]
    public void A_fighter_moves_to_where_a_dash_has_carried_its_body()
    {
        using var game = Start(out var figure);
        var (fighter, body) = (figure.Object, figure.Object.Child("body")!);
        figure.Play(3, "cut");
        game.Frames(15);
        Assert.Equal((0, 2.5f), (fighter.Place.X, body.ScenePlace.X));
        game.Frames(30);
        Assert.Equal((0, 5), (fighter.Place.X, body.ScenePlace.X));       // it holds its last pose

        figure.Clear(3);
        Assert.Equal(5, body.ScenePlace.X);                               // until the figure is posed again
        // The place must be taken over before Pose: posing without the clip puts the body back
        // upon the fighter, and the 5 units would be lost.
        fighter.Place = body.ScenePlace;
        figure.Pose();
        Assert.Equal((5, 5), (fighter.Place.X, body.ScenePlace.X));
    }

    /// <summary>Drawn shortly after another pose, a figure looks as if it had always been in this one, but for its limbs.</summary>
    [Theory]
    [InlineData("lean", 1, true)]
    [InlineData("wave", 1, false)]
    [InlineData("wave", 7, true)]
    public void Only_limbs_blend(string clip, int frames, bool exact)
    {
        byte[] Drawn(bool before)
        {
            using var game = Start(out var figure);
            figure.Art = "Figures/hero0";
            game.Frames(1);
            // This capture is all that differs between the two runs: a pose that has been drawn
            // gives the blend something to start from.
            if (before) game.Application.Capture(160, 90);
            figure.Play(0, clip);
            game.Frames(frames);
            return game.Application.Capture(160, 90).ToPng();
        }

        // The lean moves no limb and matches after one frame; the wave lifts an arm, which still
        // differs after one frame and has arrived by the seventh.
        Assert.Equal(exact, Drawn(before: true).SequenceEqual(Drawn(before: false)));
    }

    /// <summary>The eye is led to where he has been put; his place is the new one at once.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(8, true)]
    public void Who_is_put_elsewhere_slides_there(int frames, bool hasArrived)
    {
        byte[] Drawn(bool slides)
        {
            using var game = Start(out var figure);
            figure.Art = "Figures/hero0";
            game.Frames(1);
            game.Application.Capture(160, 90);
            var before = figure.Object.ScenePlace;
            figure.Object.ScenePlace = before + Vector3.UnitX;
            if (slides)
            {
                figure.SlideFrom(before);
                // He has turned, too, before anybody saw him there.
                figure.SlideFrom(figure.Object.ScenePlace);
            }
            game.Frames(frames);
            // Only the picture lags: the root is already one unit on, even after a single frame.
            Assert.Equal(1, figure.PlaceOf("root").X - before.X, 3);
            return game.Application.Capture(160, 90).ToPng();
        }

        Assert.Equal(hasArrived, Drawn(slides: true).SequenceEqual(Drawn(slides: false)));
    }

    /// <summary>On screens that are faster than the steps he was seen at his new place, then halfway back.</summary>
    [Fact]
    public void Who_slides_never_goes_back()
    {
        using var game = Start(out var figure);
        figure.Art = "Figures/hero0";
        game.Frames(1);
        using var screen = SKSurface.Create(new SKImageInfo(640, 360));
        var seen = new List<double>();
        for (var picture = 0; picture < 40; picture++)
        {
            if (picture == 8) figure.After(1 / 60f, Leap);
            game.Application.Advance(1 / 240.0, Look, between: true);
        }
        Assert.InRange(seen[^1] - seen[0], 50, 70);
        // The picture's middle may slip back by one pixel at most, and 20 forward is less than the
        // whole way of 50 to 70, so a plain jump fails too.
        Assert.All(seen.Zip(seen.Skip(1)), static pair => Assert.InRange(pair.Second - pair.First, -1, 20));

        void Leap()
        {
            var from = figure.Object.ScenePlace;
            figure.Object.ScenePlace = from + 1.5f * Vector3.UnitX;
            figure.SlideFrom(from);
        }

        // The middle of all that isn't black.
        void Look()
        {
            screen.Canvas.Clear(SKColors.Black);
            game.Application.Draw(screen.Canvas, 640, 360);
            using var picture = SKBitmap.FromImage(screen.Snapshot());
            // Pixels come row by row, so the index modulo the width of 640 is the column.
            seen.Add(picture.Pixels.Index().Where(static pixel => pixel.Item.Green > 9).Average(static pixel => pixel.Index % 640));
        }
    }

    [Fact]
    public void Who_becomes_another_keeps_nothing_of_himself()
    {
        byte[] Drawn(string first)
        {
            using var game = Start(out var figure);
            figure.Art = first;
            game.Frames(1);
            game.Application.Capture(160, 90);
            figure.Art = "Figures/horned_rider";
            game.Frames(1);
            return game.Application.Capture(160, 90).ToPng();
        }

        Assert.Equal(Drawn("Figures/horned_rider"), Drawn("Figures/road_witch"));
    }

    /// <summary>A hit holds both figures where everybody can see it, and costs neither of them time.</summary>
    [Fact]
    public void A_held_figure_stands_still_in_view_while_its_clip_goes_on()
    {
        using var game = Start(out var figure);
        figure.Art = "Figures/hero0";
        figure.Play(0, "cut");
        // Waits two frames, then holds for three: the second picture is repeated by the next
        // three, and the sixth has moved again.
        figure.Hold(2 / 60f, 3 / 60f);
        List<byte[]> seen = [];
        for (var frame = 0; frame < 8; frame++)
        {
            game.Frames(1);
            seen.Add(game.Application.Capture(160, 90).ToPng());
        }
        Assert.Equal([false, true, true, true, false, false], Enumerable.Range(1, 6).Select(frame => seen[frame].SequenceEqual(seen[frame - 1])));
        Assert.Equal(8 / 60f, figure.Current(0).Time, 0.001);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_flash_fades_by_itself(bool moves)
    {
        using var game = Start(out var figure);
        figure.On = moves;
        figure.Flash(Colour.White, 6 / 60f);
        Assert.Equal(1, figure.FillShare);
        game.Frames(3);
        // Halfway through, half the time is left and the share is its square, 0.5 * 0.5 = 0.25. It
        // fades even while the figure is off.
        Assert.Equal(0.25f, figure.FillShare, 0.001f);
        game.Frames(3);
        Assert.Equal(0, figure.FillShare);
    }

    /// <summary>A second weapon stays hidden in clips that know nothing of it.</summary>
    [Fact]
    public void What_no_clip_moves_stays_as_the_default_says()
    {
        using var game = Start(out var figure);
        figure.Art = "Figures/hero0";
        figure.Play(0, "run", loop: true);
        game.Frames(2);
        // The run has no key for the cape, so it lies where the default clip puts it, at x 300;
        // draw brings it to 0, 3 units away.
        var hidden = figure.PlaceOf("cape");
        figure.Play(1, "draw");
        game.Frames(2);
        Assert.Equal(3, Vector3.Distance(figure.PlaceOf("cape"), hidden), 0.5f);
    }

    /// <summary>
    /// The handlers are added after the scene is loaded, so what a figure tells while loading is
    /// not written down. The caller owns the game and disposes of it.
    /// </summary>
    static Headless Start(out Figure figure)
    {
        var body = new SceneObject("body");
        var fighter = new SceneObject("fighter", body).With(new Figure { Clips = "fighter" }.Pin(body, "root"));
        var game = Headless.Start(1, new Inline(("Scenes/test", () => new("test", fighter))), new Text(), ArtLibrary.Open(Path.Combine(AppContext.BaseDirectory, "Art.pack")));
        game.Load("test");
        var made = figure = Scenes.Find<Figure>()!;
        void Say(string what) => Application.State<List<string>>().Add(what);
        made.Began.Add(entry => Say("began " + entry.Clip));
        made.Marked.Add((_, mark) => Say(mark));
        made.Completed.Add(entry => Say("completed " + entry.Clip));
        made.Ended.Add(entry => Say("ended " + entry.Clip));
        return game;
    }

    class Text : IAssetSource
    {
        public IEnumerable<string> Paths => ["Clips/fighter"];
        public object? Load(string path, Type type) =>
            type == typeof(ClipSet) ? ClipReader.Read("fighter", FigureTests.Clips.Split('\n'), _ => null) : null;
    }
}
