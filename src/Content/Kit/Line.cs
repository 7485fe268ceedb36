namespace Content;

/// Keeps its children side by side and as a whole in the middle, however long their texts become.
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
        var at = -length / 2;
        foreach (var child in children)
        {
            if (!child.On) continue;
            child.Place = child.Place with { X = at - Kit.Low(child).X };
            at += Kit.SizeOf(child).X + Gap;
        }
    }
}
