using SkiaSharp;

namespace Engine;

public sealed partial class Application
{
    /// Draws the present frame. Beyond 4:3 and 21:9 there are bars.
    public void Draw(SKCanvas canvas, int pixelWidth, int pixelHeight)
    {
        current = this;
        var port = Viewport.In(pixelWidth, pixelHeight);
        var before = canvas.Save();
        canvas.Translate(port.X, port.Y);
        canvas.ClipRect(new(0, 0, port.Width, port.Height));
        State<Renderer>().Draw(canvas, port);
        canvas.RestoreToCount(before);
    }

    /// The present frame as a picture.
    public Image Capture(int pixelWidth = (int)Viewport.UnitsWide, int pixelHeight = (int)Viewport.UnitsHigh)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixelWidth, pixelHeight));
        surface.Canvas.Clear(SKColors.Black);
        Draw(surface.Canvas, pixelWidth, pixelHeight);
        return new(surface.Snapshot());
    }
}
