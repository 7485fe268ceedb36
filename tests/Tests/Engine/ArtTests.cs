/*
 * Takes drawings through the whole way from SVG text to pixels. Bake writes them to a temporary
 * folder, runs the real baker over it and opens the pack, from which tests load a Rig for figures
 * or an Atlas for pictures. Pixel then looks up a single colour in the decoded image. The later
 * tests run headless games on such a pack to see when images are decoded, given back or kept
 * coarser, and the last one checks the errors for broken drawings.
 */
using SkiaSharp;

/// <summary>Drawings on their way through the build into the game.</summary>
public sealed class ArtTests : IDisposable
{
    /// <summary>
    /// The tree of bones that figures with data-body "walker" refer to. A child after &gt; may bend
    /// against its parent, one after =&gt; is stiff.
    /// </summary>
    const string Bodies = """
        walker 50
          hips > chest > arm => hand > stick
        """;

    const string Walker = """
        <svg xmlns="http://www.w3.org/2000/svg" data-body="walker" viewBox="-50 -150 100 150">
        <g id="stick"><path fill="#00f" d="M40-60H140V-50H40Z"/><circle id="pivot:stick" cx="40" cy="-55" r="0"/><circle id="tip:stick" cx="140" cy="-55" r="0"/></g>
        <g id="arm"><path fill="#f00" d="M0-110H10V-50H0Z"/><circle id="pivot:arm" cx="0" cy="-105" r="0"/></g>
        <g id="hand"><path fill="#0f0" d="M30-70H50V-40H30Z"/><circle id="pivot:hand" cx="40" cy="-65" r="0"/></g>
        <g id="hips"><path d="M-9-109H9V-9H-9Z"/><circle id="pivot:hips" cx="0" cy="-100" r="0"/></g>
        </svg>
        """;

    /// <summary>
    /// The button stands away from the corner and has no origin, the ray has no slice: so both the
    /// shift and the defaults get tested.
    /// </summary>
    const string Family = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 40">
        <g id="button" transform="translate(50 0)" data-size="40 20" data-slice="4 5 6 7"><path fill="#f00" d="M0 0H40V20H0Z"/></g>
        <g id="ray" data-size="20 40" data-origin="3 38"><path fill="#0f0" d="M0 0H20V40H0Z"/></g>
        </svg>
        """;

    /// <summary>
    /// xUnit makes a new instance for each test case, so no case sees the drawings of another.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("art").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_figure_keeps_its_bones_and_parts()
    {
        var art = Bake(("Figures/walker", Walker));
        var rig = (Rig)art.Load("Figures/walker", typeof(Rig))!;

        Assert.Equal(("walker", 2), (rig.Body, rig.Stride));
        // Parents come before their children, whatever the order in the drawing, so a single pass
        // over the list can place them all.
        Assert.Equal(["hips", "arm", "hand", "stick"], rig.Bones.Select(b => b.Name));
        Assert.Equal([-1, 0, 1, 2], rig.Bones.Select(b => b.Parent));      // the chest isn't drawn: the arm hangs on the hips
        // Each place is relative to the parent, so their sum is the pivot of the stick, (40, -55),
        // with y turned upwards.
        Assert.Equal(new Vector2(40, 55), rig.Bones.Aggregate(Vector2.Zero, (at, bone) => at + bone.Place));
        Assert.Equal([false, true, false, true], rig.Bones.Select(b => b.Bends));
        // Angles are measured from hanging straight down and relative to the parent. The arm runs
        // from (0, -105) to the hand at (40, -65), which is 45 degrees. The stick lies level, at
        // 90, of which the arm already gives 45. The stiff hand adds nothing.
        Assert.Equal([0, 45, 0, 45], rig.Bones.Select(b => MathF.Round(b.Drawn, 3)));

        // Slots keep the order of painting: the stick lies behind everything, the hips in front.
        Assert.Equal(["stick", "arm", "hand", "hips"], rig.Slots.Select(s => rig.Bones[s.Bone].Name));
        // The origin of a picture is its pivot, and two units right and down from there each part
        // still has its own colour. A path without a fill is black.
        Assert.Equal([SKColors.Blue, SKColors.Red, SKColors.Lime, SKColors.Black], rig.Slots.Select(s => Pixel(s.Picture, s.Picture.Origin + new Vector2(2, 2))));
    }

    [Fact]
    public void A_figure_may_have_bones_of_its_own()
    {
        const string torch = """<g id="torch"><path d="M40-90H44V-60H40Z"/><circle id="pivot:torch" cx="42" cy="-65" r="0"/></g></svg>""";
        // The extra bone is declared in the drawing itself. The plain walker is baked into the
        // same pack to show that the shared tree isn't changed by it.
        var own = Walker.Replace("data-body", "data-bones=\"hand > torch\" data-body").Replace("</svg>", torch);
        var art = Bake(("Figures/guide", own), ("Figures/walker", Walker));
        var bones = ((Rig)art.Load("Figures/guide", typeof(Rig))!).Bones;
        Assert.Equal(("torch", "hand"), (bones[^1].Name, bones[bones[^1].Parent].Name));
        Assert.Equal(-1, ((Rig)art.Load("Figures/walker", typeof(Rig))!).Find("torch"));
    }

    [Fact]
    public void A_family_keeps_its_pieces()
    {
        var atlas = (Atlas)Bake(("Ui/kit", Family)).Load("Ui/kit", typeof(Atlas))!;
        var (button, ray) = (atlas.Find("button")!, atlas.Find("ray")!);

        // Without data-origin the origin is the middle, and the shift on the sheet is gone from
        // the piece.
        Assert.Equal((new(40, 20), new(20, 10), new(4, 5, 6, 7)), (button.Size, button.Origin, button.Slice));
        Assert.Equal((new(20, 40), new(3, 38), new()), (ray.Size, ray.Origin, ray.Slice));
        // The last pixel of the button is still red, so nothing was cut off or moved.
        Assert.Equal((SKColors.Red, SKColors.Lime), (Pixel(button, new(39, 19)), Pixel(ray, new(1, 1))));
        // Names must match in case too.
        Assert.Null(atlas.Find("Button"));
    }

    [Fact]
    public void A_drawing_shows_another_one()
    {
        var portrait = """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><use href="../Figures/walker.svg" transform="translate(20 60) scale(.5)"/></svg>""";
        var atlas = (Atlas)Bake(("Figures/walker", Walker), ("Icons/portrait", portrait)).Load("Icons/portrait", typeof(Atlas))!;

        var shown = atlas.Regions[0];
        // The portrait halves the walker and moves it by (20, 60), so (37, 30) shows the walker's
        // point (34, -60) on the hand, and (18, 20) shows (-4, -80) on the hips.
        Assert.Equal((SKColors.Lime, SKColors.Black), (Pixel(shown, shown.Origin + new Vector2(37, 30)), Pixel(shown, shown.Origin + new Vector2(18, 20))));
    }

    [Fact]
    public void Parts_are_borrowed_and_dyed()
    {
        const string svg = """<svg xmlns="http://www.w3.org/2000/svg" data-body="walker" viewBox="-50 -150 100 150">""";
        const string lent = svg + """<style>.coat{fill:#f00}.hat{fill:#00f}</style><g id="arm"><path class="coat" d="M0-110H10V-50H0Z"/><path class="hat" d="M20-110H30V-50H20Z"/><circle id="pivot:arm" cx="0" cy="-110" r="0"/></g></svg>""";
        // The borrowed arm takes its colours from the style of the drawing that borrows it. A
        // class not named here, such as hat, keeps the colour it was lent with.
        const string green = svg + """<style>.coat{fill:#0f0}</style><g id="arm"><use href="../_tailor.svg#arm"/></g></svg>""";
        var portrait = svg.Replace("data-body=\"walker\"", "") + """<use href="../Figures/walker/green.svg"/></svg>""";
        var art = Bake(("Figures/_tailor", lent), ("Figures/walker/green", green), ("Icons/portrait", portrait));

        var arm = ((Atlas)art.Load("Figures/walker/green", typeof(Atlas))!).Find("arm")!;
        Assert.Equal((SKColors.Lime, SKColors.Blue), (Pixel(arm, arm.Origin + new Vector2(5, 5)), Pixel(arm, arm.Origin + new Vector2(25, 5))));
        var shown = ((Atlas)art.Load("Icons/portrait", typeof(Atlas))!).Regions[0];
        // The view box begins at (-50, -150), so this is the point (5, -105) on the coat. The dye
        // holds through a second borrowing.
        Assert.Equal(SKColors.Lime, Pixel(shown, shown.Origin + new Vector2(55, 45)));
        // The lender is there for the baker, and the pack doesn't hold it as a picture.
        Assert.Null(art.Load("Figures/_tailor", typeof(Atlas)));
    }

    [Fact]
    public void A_picture_that_no_scene_shows_any_more_gives_its_memory_back()
    {
        const int height = 500;         // several strips
        var svg = $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 {height}"><path fill="#f00" d="M0 0H9V9H0Z"/><path fill="#0f0" d="M0 {height}V9H9V{height}Z"/></svg>""";
        var art = Bake(("Ui/tower", svg));
        var tower = ((Atlas)art.Load("Ui/tower", typeof(Atlas))!).Regions[0];
        using var game = Headless.Start(1, art, new Inline(
            ("Scenes/road", () => new SceneObject("road")),
            ("Scenes/tower", () => Stage.Build("tower", [], [new SceneObject("Picture").With(new Picture { Atlas = tower.Atlas, Sprite = tower.Name })]))));
        // Nothing is painted, but the scene is still walked through, which is how the game learns
        // what it shows.
        using var nowhere = new SKNoDrawCanvas(64, 36);

        var first = tower.Atlas.Image;
        Show("tower", "road", "tower", "road", "road");
        // Two scenes without the tower aren't enough to drop its image, so going back and forth
        // costs no decoding.
        Assert.Same(first, tower.Atlas.Image);
        Show("road", "road", "road");
        // After three more the old image is gone, and asking for it decodes a new one.
        Assert.NotSame(first, tower.Atlas.Image);
        // The new image is whole from top to bottom, though it is put together from strips.
        Assert.Equal((SKColors.Red, SKColors.Lime), (Pixel(tower, new(4, 4)), Pixel(tower, new(4, height - 4))));

        void Show(params string[] scenes)
        {
            foreach (var scene in scenes)
            {
                game.Load(scene);
                game.Application.Draw(nowhere, 64, 36);
            }
        }
    }

    [Fact]
    public void A_picture_stays_as_long_as_one_of_the_running_games_shows_it()
    {
        var art = Bake(("Ui/flag", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path d="M0 0H9V9H0Z"/></svg>"""));
        var flag = (Atlas)art.Load("Ui/flag", typeof(Atlas))!;
        var road = new Inline(("Scenes/road", () => new SceneObject("road")));
        var fight = Headless.Start(1, art, road);
        // Asked for while fight is the game on this thread, before walk starts. This order makes
        // it an image that fight uses.
        var shown = flag.Image;
        using var walk = Headless.Start(1, art, road);
        walk.Application.IsWatched = true;

        Walk();
        fight.Frames(1);
        // Walk has passed four scenes without the flag, but fight still runs and could draw it at
        // any moment.
        Assert.Same(shown, flag.Image);
        // Ended by hand in the middle of the test, since its end is what frees the image.
        fight.Dispose();
        Walk();
        Assert.NotSame(shown, flag.Image);

        void Walk()
        {
            walk.Frames(1);                                     // the thread is this game's now
            for (var scene = 0; scene < 4; scene++) walk.Load("road");
        }
    }

    [Fact]
    public void The_first_picture_of_a_scene_lacks_nothing()
    {
        var art = Bake(("Ui/flag", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 30"><path fill="#f00" d="M0 0H40V30H0Z"/></svg>"""));
        var flag = (Atlas)art.Load("Ui/flag", typeof(Atlas))!;
        var picture = new Picture { Atlas = flag, Sprite = flag.Regions[0].Name, Width = 400, Height = 300 };
        using var game = Headless.Start(1, art, new Inline(
            ("Scenes/road", () => new SceneObject("road")),
            ("Scenes/fight", () => Stage.Interface("fight", [new SceneObject("flag").With(picture)]))));
        using var screen = new SKBitmap(64, 36);
        using var canvas = new SKCanvas(screen);
        foreach (var scene in (string[])["road", "fight"])
        {
            game.Load(scene);
            // One draw for each scene, with no frames in between: an image that was ready a frame
            // later would leave a gap at the middle pixel checked below.
            game.Application.Draw(canvas, 64, 36);
        }
        Assert.Equal(SKColors.Red, screen.GetPixel(32, 18));
    }

    [Fact]
    public void A_picture_has_no_more_pixels_than_the_screen_until_that_grows()
    {
        var art = Bake(("Ui/flag", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 41 31"><path fill="#f00" d="M0 0H20V31H0Z"/><path fill="#0f0" d="M20 0H41V31H20Z"/></svg>"""));
        var flag = ((Atlas)art.Load("Ui/flag", typeof(Atlas))!).Regions[0];
        var sizes = new List<int>();
        foreach (var density in (float[])[1, 1.5f, 0.5f])
        {
            art.Density = density;
            sizes.Add(flag.Atlas.Image.Pixels.Width);
            Assert.Equal((SKColors.Red, SKColors.Lime), (Pixel(flag, new(10, 30)), Pixel(flag, new(30, 0))));
        }
        // Sizes step by whole divisions of the stored pixels: a density of 1.5 is served with two
        // pixels per unit, 82, not with 61.5. Half of 41 is rounded up to 21, so the last column
        // isn't lost.
        Assert.Equal([41, 82, 21], sizes);
    }

    [Fact]
    public void What_is_shown_large_keeps_its_pixels_on_a_small_screen()
    {
        var art = Bake(("Ui/flag", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 30"><path fill="#f00" d="M0 0H40V30H0Z"/></svg>"""));
        art.Density = 0.5f;
        var flag = (Atlas)art.Load("Ui/flag", typeof(Atlas))!;
        var picture = new Picture { Atlas = flag, Sprite = flag.Regions[0].Name, Width = 40, Height = 30 };
        using var game = Inline.Scene(Stage.Interface("face", [new SceneObject("flag").With(picture)]));
        // The small one is read first and must be left to right: the second call shows that an
        // image already made coarse gets its pixels back when it grows, although the density stays
        // 0.5.
        Assert.Equal((4, 1), (Seen(40), Seen(400)));

        int Seen(float width)
        {
            Scenes.Find<Picture>()!.Width = width;
            // The image may follow the shown size some frames later, so it gets three.
            for (var i = 0; i < 3; i++) game.Application.Capture(640, 360);
            return flag.Image.Coarseness;
        }
    }

    /// <summary>
    /// Each case spoils one thing: the XML itself, a pivot, a bone's name, the body, a fill, an
    /// empty path, and a borrowed drawing that doesn't exist. The number is the line within Walker.
    /// </summary>
    [Theory]
    [InlineData("""<g id="hand">""", """<g id="hand>""", 4)]
    [InlineData("pivot:hand", "pivot:head", 4)]
    [InlineData("\"hand\"", "\"hoof\"", 4)]
    [InlineData("walker", "crawler", 1)]
    [InlineData("#f00", "url(#red)", 3)]
    [InlineData("M30-70H50V-40H30Z", "", 4)]
    [InlineData("<path fill=\"#f00\"", "<use href=\"none.svg\"", 3)]
    [InlineData("<path fill=\"#f00\"", "<use href=\"none.svg#arm\"", 3)]
    public void A_broken_drawing_names_its_line(string whole, string broken, int line)
    {
        var fault = Assert.ThrowsAny<Exception>(() => Bake(("Figures/walker", Walker.Replace(whole, broken))));
        // File, line in brackets, then "error": the form that MSBuild recognises as a build error
        // and links to the place.
        Assert.StartsWith($"{Path.Combine(folder, "Figures", "walker.svg")}({line}): error ", fault.Message);
    }

    ArtLibrary Bake(params (string Path, string Svg)[] drawings)
    {
        // The bodies go along each time, as a text file beside the figures, since figures can't be
        // baked without the tree they name.
        foreach (var (path, svg) in drawings.Append(("Figures/bodies", Bodies)))
        {
            var file = Path.Combine(folder, path + (svg == Bodies ? ".txt" : ".svg"));
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, svg);
        }
        var pack = Path.Combine(folder, "Art.pack");
        // The prefix is needed because the method Bake hides the namespace of the same name here.
        global::Bake.Baker.Run(folder, pack);
        return ArtLibrary.Open(pack);
    }

    static SKColor Pixel(Region region, Vector2 at)
    {
        // From units of the drawing to pixels of the image as it is decoded now: a coarseness of 2
        // halves the distance.
        var pixel = at * region.PixelsPerUnit / region.Atlas.Image.Coarseness;
        // A region's place is noted in full pixels. Stored tells where it lies in the coarser
        // image.
        var place = region.Atlas.Image.Stored(region.Pixels);
        using var all = SKBitmap.FromImage(region.Atlas.Image.Pixels);
        return all.GetPixel((int)(place.Left + pixel.X), (int)(place.Top + pixel.Y));
    }
}
