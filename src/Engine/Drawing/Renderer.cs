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

    /// <summary>Pictures that the last scenes haven't shown give their memory back.</summary>
    public void EndScene()
    {
        // Other games may be drawing them: only the collector knows when they are free.
        if (LetGo()) GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    /// <summary>A method of its own, whose variables are gone when the collector comes.</summary>
    bool LetGo()
    {
        var old = Application.Current.Host.Content.OfType<ArtLibrary>().SelectMany(art => art.Age()).ToList();
        old.ForEach(painter.Forget);
        return old.Count > 0;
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
