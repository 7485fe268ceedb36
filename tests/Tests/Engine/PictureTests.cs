/*
 * Draws one scene with frames, a turned picture, a clipped panel and a label, and compares it
 * pixel by pixel with a stored PNG. The stored picture lies beside this source file under the same
 * name, which Here finds out. If too many pixels differ or no picture is there, the new one goes
 * to the temporary folder and the test fails with both paths.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

/// <summary>A small scene with a bit of everything, beside the picture that it should give.</summary>
public class PictureTests
{
    const int Width = 320, Height = 180;
    /// <summary>Letters and edges differ a little from machine to machine.</summary>
    const int VisibleStep = 40;
    /// <summary>
    /// Of 320 * 180 = 57,600 pixels, 576 may differ.
    /// </summary>
    const double MostSteps = 0.01;

    [Fact]
    public void A_small_scene_looks_as_it_did()
    {
        // The long bar is as wide as its panel but shifted by 60, so it sticks out and shows
        // whether the panel clips.
        using var game = Inline.Scene(Stage.Build("stage",
        [
            Frame(-5, 2, 300, 200), Frame(-2, 2, 100, 300), Frame(-5, -2, 20, 20),
            Frame(1, 2, 200, 200, FillWay.Clockwise, 0.4f), Frame(3.5f, 2, 200, 200, FillWay.CounterClockwise, 0.7f), Frame(6, 2, 200, 200, FillWay.FromBelow, 0.5f),
            new SceneObject("turned") { Turn = new(0, 180, 30) }.At(-2, -2).With(new Picture { Image = Corners(), Width = 250, Height = 150 }),
        ],
        [
            new SceneObject("panel", new SceneObject("long").At(60, 0).With(new Picture { Image = Image.White, Width = 200, Height = 40, Colour = Colour.Of(0x3fbb49) }))
                .At(200, -100).With(new Panel { Width = 200, Height = 100, Clips = true }),
            new SceneObject("text").At(200, -200).With(new Label { Text = "Lv [ffd95e]24[-]", Font = Fonts.Wide, Size = 80, Edge = 8 }),
        ]));
        using var drawn = SKBitmap.FromImage(game.Application.Capture(Width, Height).Pixels);
        var file = Path.ChangeExtension(Here(), ".png");
        // Decode gives null where there is no readable picture, and the test then goes on to write
        // one.
        using var wanted = SKBitmap.Decode(file);
        if (wanted != null && Difference(drawn, wanted) <= MostSteps) return;

        var now = Path.Combine(Path.GetTempPath(), "small-scene.png");
        File.WriteAllBytes(now, game.Application.Capture(Width, Height).ToPng());
        Assert.Fail($"It looks different now: compare {now} with {file}, and replace that if it is better.");
    }

    /// <summary>
    /// The compiler fills in the path of the calling source file, so call it without an argument.
    /// </summary>
    static string Here([CallerFilePath] string file = "") => file;

    /// <summary>
    /// Borders of 20 match the red corner of the 60 by 60 image, so the corner lies wholly within
    /// the border.
    /// </summary>
    static SceneObject Frame(float x, float y, float width, float height, FillWay way = FillWay.Whole, float share = 1) =>
        new SceneObject("frame").At(x, y).With(new Picture { Image = Corners(), Borders = new(20, 20, 20, 20), Width = width, Height = height, Way = way, Share = share });

    /// <summary>A blue plate with a white rim and one red corner, to see how it lies.</summary>
    static Image Corners()
    {
        using var surface = SKSurface.Create(new SKImageInfo(60, 60));
        using var paint = new SKPaint { Color = SKColors.White };
        surface.Canvas.DrawRect(0, 0, 60, 60, paint);
        paint.Color = SKColors.RoyalBlue;
        surface.Canvas.DrawRect(8, 8, 44, 44, paint);
        paint.Color = SKColors.Red;
        // Comes last, as it has to cover both the rim and part of the blue.
        surface.Canvas.DrawRect(0, 0, 20, 20, paint);
        return new(surface.Snapshot());
    }

    /// <summary>Share of the pixels that a player would see as different.</summary>
    static double Difference(SKBitmap a, SKBitmap b)
    {
        // Zip would stop at the shorter one and pass over the rest, so another size counts as
        // wholly different.
        if (a.Info.Size != b.Info.Size) return 1;
        // The three colour differences are added up: 13 in each make 39 and pass, 14 make 42 and
        // count. Alpha is not compared.
        var steps = a.Pixels.Zip(b.Pixels).Count(p =>
            Math.Abs(p.First.Red - p.Second.Red) + Math.Abs(p.First.Green - p.Second.Green) + Math.Abs(p.First.Blue - p.Second.Blue) > VisibleStep);
        return (double)steps / a.Pixels.Length;
    }
}
