/*
 * Checks the clip files from three sides: their bone names against the rigs in the art pack, the
 * pose of a leg by its coordinates, and the change from one clip to the next by rendered pixels.
 * Each test starts its own headless game and disposes of it at the end. The first test runs once
 * for each path that the clip library lists, so a new file is covered without a change here; the
 * other two name their clips by hand.
 */
using SkiaSharp;

/// <summary>Every clip file can be read, and moves bones that figures have.</summary>
public sealed class ClipContentTests
{
    public static TheoryData<string> Sets => [.. new ClipLibrary(AppContext.BaseDirectory).Paths];

    [Theory]
    [MemberData(nameof(Sets))]
    public void Clips_fit_their_figures(string path)
    {
        using var game = Headless.Start();
        var set = (ClipSet)new ClipLibrary(AppContext.BaseDirectory).Load(path, typeof(ClipSet))!;
        Assert.Empty(set.Faults);

        var art = ArtLibrary.Open(Path.Combine(AppContext.BaseDirectory, "Art.pack"));
        var rigs = art.Paths.Select(p => art.Load(p, typeof(Rig))).OfType<Rig>().ToList();
        // A set is called after a figure or after a body. If a rig has the set's name, that rig's
        // Body counts; otherwise the set's own name is taken as the body.
        var body = rigs.Find(rig => rig.Name == "Figures/" + set.Name)?.Body ?? set.Name;
        var bones = rigs.Where(rig => rig.Body == body).SelectMany(rig => rig.Bones).Select(bone => bone.Name).ToHashSet();
        Assert.Subset(bones, set.Clips.SelectMany(clip => clip.Bones).ToHashSet());
        if (body != set.Name) Assert.True(set.Find("idle") != null, $"{set.Name}.txt must begin with \"like {body}\"");
    }

    /// <summary>The joint goes forward in a knee, backwards in an animal's hind leg.</summary>
    [Theory]
    [InlineData("hero0", "lose", "leg_upper_r", "leg_lower_r", "foot_r", true)]
    [InlineData("cart_horse", "pant", "front_upper_r", "front_lower_r", "front_r", true)]
    [InlineData("cart_horse", "pant", "hind_upper_r", "hind_lower_r", "hind_r", false)]
    public void Legs_bend_their_own_way_when_a_body_sinks(string name, string clip, string hip, string joint, string foot, bool forward)
    {
        using var game = Headless.Start(1, [.. Content.GameContent.Sources]);
        var figure = new SceneObject(name).With(new Figure { Art = "Figures/" + name }).Get<Figure>()!;
        var ground = figure.PlaceOf(foot).Y;
        figure.Play(0, clip);
        figure.Pose();

        // The height from before the clip is the measure: the body may sink, but the foot has to
        // stay within 0.03 of where it stood.
        Assert.Equal(ground, figure.PlaceOf(foot).Y, 0.03f);
        // With the hip at X 0 and the foot at 0.2 the middle is 0.1, so a joint at 0.3 bends
        // forward and one at 0 backwards.
        var middle = (figure.PlaceOf(hip) + figure.PlaceOf(foot)).X / 2;
        Assert.Equal(forward, figure.PlaceOf(joint).X > middle);
    }

    /// <summary>A limb that turns the wrong way shows only between two clips.</summary>
    [Theory]
    [InlineData("idle", "run")]
    [InlineData("run", "idle")]
    [InlineData("idle", "dash")]
    [InlineData("dash", "idle")]
    [InlineData("idle", "attack_1")]
    [InlineData("run", "attack_3")]
    [InlineData("idle", "jump")]
    [InlineData("jump_fall", "jump_land")]
    public void No_blade_cuts_through_the_road(string before, string next)
    {
        const int width = 640, height = 360, depth = 14;
        using var game = Headless.Start(1, [.. Content.GameContent.Sources, new Inline(
            ("Scenes/test", () =>
                Stage.Build("test", [new SceneObject("hero").With(new Figure { Art = "Figures/hero0", Clip = before })], [])))]);
        game.Load("test");
        game.Frames(18);
        game.Application.Capture(width, height);
        Scenes.Find<Figure>()!.Play(0, next);
        for (var frame = 1; frame <= 8; frame++)
        {
            game.Frames(1);
            using var seen = SKBitmap.FromImage(game.Application.Capture(width, height).Pixels);
            // Only the hero is in the scene, so the corner pixel gives the background. Any other
            // colour in row 360 / 2 + 14 = 194 means that something of the figure reaches down
            // there.
            Assert.All(Enumerable.Range(0, width), x => Assert.Equal(seen.GetPixel(0, 0), seen.GetPixel(x, height / 2 + depth)));
        }
    }
}
