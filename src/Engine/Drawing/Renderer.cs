using SkiaSharp;

namespace Engine;

/// <summary>Draws the present frame; changes nothing in the game.</summary>
sealed class Renderer
{
    readonly DrawOrder order = new();
    readonly Painter painter = new();
    readonly StillParts still = new();

    public void Draw(SKCanvas canvas, Viewport port)
    {
        var view = new View(port, Application.State<Cameras>());
        painter.Begin(canvas, view.Size);
        var layers = order.Gather();
        if (!painter.OnCard) still.Begin(layers, view, port);
        foreach (var layer in layers) Draw(layer, view);
        painter.Flush();
        still.End();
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

    internal void Draw(DrawGroup group, in View view)
    {
        for (var i = 0; i < group.Items.Count;)
        {
            var end = painter.OnCard || still.IsMaking ? i : StillParts.End(group, i);
            if (end == i) Draw(group.Items[i++], view);
            else still.Draw(this, painter, group, i, end, view);
            i = Math.Max(i, end);
        }
    }

    internal void Draw(in DrawItem item, in View view)
    {
        var drawable = item.Drawable;
        if (!item.InInterface && drawable.Object.ScenePlace.Z < view.Nearest) return;
        var toScreen = view.Of(drawable.Object, item.InInterface);
        if (item.Group is { } inner)
        {
            var clips = ((Panel)drawable).Clips;
            var (low, high) = ((Panel)drawable).Box;
            if (clips && !view.Shows((low, high), toScreen)) return;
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
