using SkiaSharp;

namespace Engine;

/// <summary>Draws the present frame; changes nothing in the game.</summary>
sealed class Renderer
{
    readonly DrawOrder order = new();
    readonly Painter painter = new();

    public void Draw(SKCanvas canvas, Viewport port)
    {
        var view = new View(port, Application.State<Cameras>());
        painter.Begin(canvas, view.Size);
        foreach (var layer in order.Gather()) Draw(layer, view);
        painter.Flush();
    }

    void Draw(DrawGroup group, in View view)
    {
        foreach (var item in group.Items)
        {
            var drawable = item.Drawable;
            if (!item.InInterface && drawable.Object.ScenePlace.Z < view.Nearest) continue;
            var toScreen = view.Of(drawable.Object, item.InInterface);
            if (item.Group is { } inner)
            {
                var clips = ((Panel)drawable).Clips;
                var (low, high) = ((Panel)drawable).Box;
                if (clips && !view.Shows((low, high), toScreen)) continue;
                painter.ToScreen = toScreen;
                if (clips) painter.Clip(low, high, ((Panel)drawable).Corner);
                Draw(inner, view);
                if (clips) painter.EndClip();
            }
            else if (item.Alpha > 0 && view.Shows(drawable.Reach, toScreen))
            {
                painter.ToScreen = toScreen;
                painter.SceneToScreen = view.OfScene(item.InInterface);
                painter.Alpha = item.Alpha;
                painter.Filter = null;
                Guard.Run(drawable, painter, static (d, p) => d.Draw(p));
            }
        }
    }
}
