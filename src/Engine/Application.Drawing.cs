using SkiaSharp;

namespace Engine;

public sealed partial class Application
{
    /// <summary>Its frames come to a screen, or will: pictures are unpacked ahead, and let go when they have served.</summary>
    public bool IsWatched { get; set; }

    /// <summary>A picture is being drawn for the player: images that aren't unpacked yet are left out, so the game doesn't stop.</summary>
    internal bool Hurries { get; private set; }

    /// <summary>The player hasn't seen the running scene yet: its first picture waits for all that it shows.</summary>
    internal bool IsNewScene { get; set; } = true;

    /// <summary>Draws the present frame for the player. Beyond 4:3 and 21:9 there are bars.</summary>
    public void Draw(SKCanvas canvas, int pixelWidth, int pixelHeight)
    {
        Hurries = !IsNewScene;
        IsNewScene = false;
        IsWatched = true;
        Paint(canvas, pixelWidth, pixelHeight, goesOn: true, share);
        Hurries = false;
    }

    void Paint(SKCanvas canvas, int pixelWidth, int pixelHeight, bool goesOn = false, float share = 1)
    {
        TakeThread();
        var port = Viewport.In(pixelWidth, pixelHeight);
        var before = canvas.Save();
        canvas.Translate(port.X, port.Y);
        canvas.ClipRect(new(0, 0, port.Width, port.Height));
        State<Renderer>().Draw(canvas, port, goesOn, share);
        canvas.RestoreToCount(before);
    }

    /// <summary>The present frame as a picture, in the shape of the player's screen.</summary>
    public Image Capture() => Capture((int)Screen.Size.X, (int)Screen.Size.Y);

    public Image Capture(int pixelWidth, int pixelHeight)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixelWidth, pixelHeight));
        surface.Canvas.Clear(SKColors.Black);
        Paint(surface.Canvas, pixelWidth, pixelHeight);
        return new(surface.Snapshot());
    }
}
