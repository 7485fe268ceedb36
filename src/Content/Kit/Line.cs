namespace Content;

/// <summary>Keeps its children side by side, however long their texts become. As a whole they lie around its widget's pivot.</summary>
public class Line : Component
{
    public float Gap = 4;

    float length = -1;

    protected override void OnShown() => Arrange();
    protected override void OnFrameLate(float dt) => Arrange();

    void Arrange()
    {
        var now = -Gap;
        // An enumerator would be garbage, every frame.
        var children = Object.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i].On) now += Kit.SizeOf(children[i]).X + Gap;
        if (now == length) return;
        length = now;
        var widget = Get<Widget>()!;
        widget.Width = length;
        var at = -length * widget.Pivot.X;
        foreach (var child in children)
        {
            if (!child.On) continue;
            child.Place = child.Place with { X = at - Kit.Low(child).X };
            at += Kit.SizeOf(child).X + Gap;
        }
    }
}
