using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Draws the present frame; changes nothing in the game.</summary>
sealed class Renderer
{
    const int Patience = 10;

    readonly DrawOrder order = new();
    readonly Painter painter = new();
    readonly StillParts parts;

    /// <summary>The full garbage collections there had been when images were let go, and the pictures left until one is asked for.</summary>
    int collections, patience;

    public Renderer() => parts = new(this, painter);

    /// <summary>Called before a step, if pictures between it and the last one will be drawn.</summary>
    public void Remember()
    {
        order.Remember();
        Application.State<Cameras>().Remember();
    }

    /// <param name="goesOn">One picture of many: what stands still in them isn't drawn each time.</param>
    /// <param name="share">Where the picture lies between the last two steps: 1 is the last one.</param>
    public void Draw(SKCanvas canvas, Viewport port, bool goesOn, float share)
    {
        var view = new View(port, Application.State<Cameras>(), share);
        painter.Begin(canvas, view);
        var layers = order.Gather();
        // A graphics card is as fast without.
        var kept = goesOn && !painter.OnCard ? parts : null;
        kept?.Begin(layers, view);
        foreach (var layer in layers) Draw(Items(layer), view, kept);
        painter.Flush();
        kept?.End();
        if (patience > 0 && --patience == 0 && GC.CollectionCount(GC.MaxGeneration) == collections)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    /// <summary>Pictures that the last scenes haven't shown give their memory back.</summary>
    public void EndScene()
    {
        // Other games may be drawing them: only the collector knows when they are free. The game may call it by itself.
        if (LetGo()) (collections, patience) = (GC.CollectionCount(GC.MaxGeneration), Patience);
    }

    /// <summary>A method of its own, whose variables are gone when the collector comes.</summary>
    bool LetGo()
    {
        var game = Application.Current;
        var old = game.Host.Content.OfType<ArtLibrary>().SelectMany(art => art.Age(game)).ToList();
        old.ForEach(painter.Forget);
        return old.Count > 0;
    }

    static ReadOnlySpan<DrawItem> Items(DrawGroup group) => CollectionsMarshal.AsSpan(group.Items);

    public void Draw(ReadOnlySpan<DrawItem> items, in View view, StillParts? parts = null)
    {
        while (items.Length > 0)
        {
            items = items[(parts?.Draw(items, view) ?? 0)..];
            if (items.Length == 0) break;
            Draw(items[0], view, parts);
            items = items[1..];
        }
    }

    public void Draw(in DrawItem item, in View view, StillParts? parts = null)
    {
        if (!Open(item, view)) return;
        if (item.Group is { } inner) Draw(Items(inner), view, parts);
        else Guard.Run(item.Drawable, painter, static (d, p) => d.Draw(p));
        Close(item);
    }

    /// <summary>Prepares the painter for it, and for what lies in it. False: nothing of it is in view.</summary>
    public bool Open(in DrawItem item, in View view)
    {
        var drawable = item.Drawable;
        if (item.Alpha <= 0 || !item.InInterface && drawable.Object.ScenePlace.Z < view.Nearest) return false;
        var toScreen = view.Of(drawable, item.InInterface);
        if ((item.Group == null || item.Clips) && !view.Shows(drawable.Reach, toScreen)) return false;
        painter.ToScreen = toScreen;
        painter.SceneToScreen = view.OfScene(item.InInterface);
        painter.Alpha = item.Alpha;
        painter.Filter = null;
        if (item.Clips) painter.Clip((Panel)drawable);
        return true;
    }

    public void Close(in DrawItem item)
    {
        if (item.Clips) painter.EndClip();
    }
}
