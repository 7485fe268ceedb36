namespace Content;

/// <summary>Keeps its children side by side, or one below the other, however long their texts become and whichever are there.
/// As a whole they lie around the pivot of its widget, which gets their length.</summary>
public class Line : Component
{
    public bool Down;
    public float Gap = 4;

    /// <summary>Left free at both ends.</summary>
    public float Rim;

    /// <summary>What is longer becomes smaller as a whole; 0 is no limit.</summary>
    public float Most;

    (float Length, int Order) arranged = (-1, 0);

    protected override void OnShown() => Arrange();
    protected override void OnFrameLate(float dt) => Arrange();

    float Along(Vector2 way) => Down ? way.Y : way.X;

    /// <summary>Switched off, or a text without a letter.</summary>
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
