/// <summary>
/// Checks where glides have taken an object after given times, and which callbacks come. Each test
/// opens a headless scene through Game, starts glides on what Box finds, lets time pass with Run or
/// Frames, and then reads place, turn, scale or alpha. The scene must stand before a glide is made,
/// because Box looks in the running scene. That is why the theory data holds functions and actions
/// instead of finished glides.
/// </summary>
public class GlideTests
{
    static SceneObject Box() => Scenes.Root.Child("box")!;
    static Headless Game(DrawLayer? layer = null) =>
        Inline.Scene(new SceneObject("box", new SceneObject("inner")) { DrawLayer = layer }.With(new Widget(), new Scribe()));

    static Glide MoveTo(float x, float seconds) => Glide.Move(Box(), new(x, 0, 0), seconds);

    /// <summary>
    /// Without Ease a glide follows 1 - (1 - t)²: after a quarter of its time it has done 0.4375 of
    /// 16, which is 7. The row's second glide sets out from 16, where the first one ends, not from
    /// where the box stood when the row was built. The path is shared out by length, not by points:
    /// its middle point, 4 of 16 along, is reached after a quarter of the time.
    /// </summary>
    public static TheoryData<string, Func<Glide>, float[]> Courses => new()
    {
        // The place after each quarter of a second.
        { "quadratic out", () => MoveTo(16, 1), [7, 12, 15, 16, 16] },
        { "linear", () => MoveTo(16, 1).Ease(Curve.Linear), [4, 8, 12, 16, 16] },
        { "in and out", () => MoveTo(16, 1).Ease(Curve.InOut), [2, 8, 14, 16, 16] },
        { "a curve of its own", () => MoveTo(16, 1).Ease(new((0, 0), (0.5f, 2), (1, 1))), [16, 32, 24, 16, 16] },
        { "delayed", () => MoveTo(16, 0.5f).Ease(Curve.Linear).Delay(0.5f), [0, 0, 8, 16, 16] },
        { "at once", () => MoveTo(16, 0), [16, 16] },
        { "in a row", () => Glide.Row(MoveTo(16, 0.5f).Ease(Curve.Linear), MoveTo(0, 1).Ease(Curve.Linear)), [8, 16, 12, 8, 4, 0, 0] },
        { "along a path", () => Glide.Path(Box(), [default, new(4, 0, 0), new(16, 0, 0)], 1).Ease(Curve.Linear), [4, 8, 12, 16] },
    };

    [Theory, MemberData(nameof(Courses))]
    public void A_glide_runs(string what, Func<Glide> start, float[] places)
    {
        using var game = Game();
        start();
        foreach (var place in places)
        {
            game.Run(0.25);
            Assert.True(Math.Abs(place - Box().Place.X) < 0.05f, $"{what}: {Box().Place.X}, not {place}");
        }
    }

    [Fact]
    public void It_ends_exactly_at_its_value_together_with_a_wait_of_the_same_length()
    {
        using var game = Game();
        var scribe = Box().Get<Scribe>()!;
        var text = "";
        scribe.After(0.7f, () => text += "wait ");
        Glide.Together(
            Glide.Move(Box(), new(0.1f, 0.7f, 3), 0.7f).Then(() => text += $"glide {Box().Place.Y == 0.7f} "),
            Glide.Fade(Box().Get<Widget>()!, 0.3f, 0.2f)).Then(() => text += "both");
        // At 60 frames a second 0.7 s are 42 frames, so nothing may be told after 41. The shorter
        // fade doesn't end the group early, and Y is compared without tolerance because the last
        // step must land on the value itself.
        game.Frames(41);
        Assert.Equal("", text);
        game.Frames(1);
        Assert.Equal("wait glide True both", text);
        Assert.Equal(0.3f, Box().Get<Widget>()!.Alpha);
    }

    /// <summary>
    /// With RealTime left at null the draw layer of the object above decides; true or false
    /// overrules the layer.
    /// </summary>
    [Theory]
    [InlineData(null, null, 0)]
    [InlineData(DrawLayer.Interface, null, 1)]
    [InlineData(null, true, 1)]
    [InlineData(DrawLayer.Popups, false, 0)]
    public void The_interface_glides_while_game_time_stands(DrawLayer? layer, bool? real, float end)
    {
        using var game = Game(layer);
        Clock.Scale = 0;
        Glide.Move(Box().Child("inner")!, new(1, 0, 0), 0.5f).RealTime = real;
        game.Run(1);
        Assert.Equal(end, Box().Child("inner")!.Place.X);
    }

    public static TheoryData<string, Action, bool> Ends => new()
    {
        { "stopped", () => Glide.Stop(Box()), false },
        { "destroyed", () => Box().Destroy(), false },
        { "made quiet from above", () => Scenes.Root.Quiet(), false },
        { "hidden", () => Box().On = false, true },
        { "another one stopped", () => Glide.Stop(Box().Child("inner")!), true },
    };

    [Fact]
    public void A_row_stops_where_it_is()
    {
        using var game = Game();
        var row = Glide.Row(MoveTo(16, 1).Ease(Curve.Linear), MoveTo(0, 1));
        game.Run(0.5);
        row.Stop();
        game.Run(1);
        Assert.Equal(8, Box().Place.X, 0.01f);
    }

    [Theory, MemberData(nameof(Ends))]
    public void Only_a_glide_that_arrives_calls_back(string what, Action act, bool arrives)
    {
        using var game = Game();
        // The box is held in a local because Box() can't find it any more once it is destroyed.
        var (box, called, beats) = (Box(), false, 0);
        MoveTo(1, 0.5f).Then(() => called = true);
        box.Get<Scribe>()!.After(0.4f, () => beats++);
        game.Run(0.25);
        var place = box.Place;
        act();
        game.Run(1);
        Assert.Equal((what, arrives, arrives), (what, called, box.Place != place));
        // The wait belongs to the Scribe, so stopping the glide leaves it alone, while destroying
        // the box or quieting the root ends both.
        Assert.Equal(arrives || what == "stopped" ? 1 : 0, beats);
    }

    [Fact]
    public void Punches_swing_back_even_when_they_overlap()
    {
        using var game = Game();
        Box().Scale = new(2, 2, 1);
        Glide.Punch(Box(), 0.2f, 0.4f);
        game.Run(0.05);
        Assert.True(Box().Scale.X > 2.2f);
        // The second punch starts while the first still swings. If it took the scale of that
        // moment for its rest, the box would end up larger than 2.
        Glide.Punch(Box(), 0.2f, 0.4f);
        game.Run(1);
        Assert.Equal(2, Box().Scale.X, 0.0001f);
    }

    [Fact]
    public void A_path_turns_its_object_ahead()
    {
        using var game = Game();
        // Seen flat, the first leg points to 45 degrees and the second, (-3, 3), to 135; the
        // ranges below lie around these.
        Glide.Path(Box(), [default, new(3, 3, -1), new(0, 6, -2)], 1);
        game.Frames(3);
        Assert.InRange(Box().Turn.Z, 10, 60);
        game.Run(1);
        Assert.Equal(new Vector3(0, 6, -2), Box().Place);
        Assert.InRange(Box().Turn.Z, 120, 170);
    }
}
