namespace Content;

/// <summary>
/// Puts its children side by side, or below each other. It follows their texts, and leaves out hidden ones.
/// The pivot of its widget says where the line stands; the widget gets the line's length.
/// </summary>
public class Line : Component
{
    public bool Down;
    public float Gap = 4;

    /// <summary>The space at both ends.</summary>
    public float Rim;

    /// <summary>A longer line is shrunk as a whole; 0 is no limit.</summary>
    public float Most;

    (float Length, int Order) arranged = (-1, 0);

    protected override void OnShown() => Arrange();
    protected override void OnFrameLate(float dt) => Arrange();

    float Along(Vector2 way) => Down ? way.Y : way.X;

    /// <summary>False for hidden children and empty texts.</summary>
    static bool Takes(SceneObject part) => part.On && part.Get<Label>() is not { Text: "" };

    void Arrange()
    {
        var (now, order) = (2 * Rim - Gap, 0);
        // An enumerator would be garbage, every frame.
        var children = Object.Children;
        for (var i = 0; i < children.Count; i++)
        {
            if (!Takes(children[i])) continue;
            now += Along(Kit.SizeOf(children[i])) + Gap;
            order = order * 31 + children[i].GetHashCode();
        }
        if ((now, order) == arranged) return;
        arranged = (now, order);
        var widget = Get<Widget>()!;
        if (Down) widget.Height = now;
        else widget.Width = now;
        if (Most > 0) Object.Scale = new(Math.Min(1, Most / Math.Max(1, now)));
        var at = Rim - now * (Down ? 1 - widget.Pivot.Y : widget.Pivot.X);
        foreach (var child in children)
        {
            if (!Takes(child)) continue;
            var (size, low) = (Along(Kit.SizeOf(child)), Along(Kit.Low(child)));
            child.Place = Down ? child.Place with { Y = -at - size - low } : child.Place with { X = at - low };
            at += size + Gap;
        }
    }
}
