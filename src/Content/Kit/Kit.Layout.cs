namespace Content;

public static partial class Kit
{
    /// <summary>Side by side from left to right, their middles on one line.</summary>
    public static SceneObject Row(float gap, params ReadOnlySpan<SceneObject> parts) => Chain("Row", gap, false, parts);

    /// <summary>One below the other.</summary>
    public static SceneObject Column(float gap, params ReadOnlySpan<SceneObject> parts) => Chain("Column", gap, true, parts);

    static SceneObject Chain(string name, float gap, bool down, ReadOnlySpan<SceneObject> parts)
    {
        var (length, breadth) = (-gap, 0f);
        foreach (var part in parts)
        {
            var size = SizeOf(part);
            length += gap + (down ? size.Y : size.X);
            breadth = Math.Max(breadth, down ? size.X : size.Y);
        }
        var at = -length / 2;
        foreach (var part in parts)
        {
            var (size, low) = (SizeOf(part), Low(part));
            if (down) part.At(part.Place.X, -at - size.Y - low.Y);
            else part.At(at - low.X, part.Place.Y);
            at += gap + (down ? size.Y : size.X);
        }
        return new SceneObject(name, parts).With(new Widget { Width = down ? breadth : length, Height = down ? length : breadth });
    }

    internal static Vector2 SizeOf(SceneObject part) => part.Get<Widget>() switch
    {
        Label { Width: 0 } label => label.TextSize,
        { } widget => new(widget.Width, widget.Height),
        null => default,
    };

    internal static Vector2 Low(SceneObject part) => -SizeOf(part) * (part.Get<Widget>()?.Pivot ?? default);

    /// <summary>Keeps a piece at an edge or corner of the screen: (0, 1) is the upper left one.</summary>
    public static SceneObject AtScreen(this SceneObject piece, float x, float y, float right, float up) =>
        piece.With(new Anchor { ToScreen = true, Side = new(x, y), Shift = new(right, up) });

    /// <summary>`Reveal.Switch` lets it appear and vanish as it is, without growing.</summary>
    public static SceneObject Fades(this SceneObject piece)
    {
        if (piece.Get<Widget>() == null) piece.With(new Widget());
        return piece.With(new Reveal { FromSize = 1 });
    }

    /// <summary>Names a piece, where rules look for it by its path.</summary>
    public static SceneObject Named(this SceneObject piece, string name)
    {
        piece.Name = name;
        return piece;
    }
}
