namespace Engine;

/// <summary>Look-ups count subclasses, go in tree order and give nothing when they fail.</summary>
public sealed partial class SceneObject
{
    /// <summary>On the object itself, shown or not.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    public IEnumerable<T> GetAll<T>() where T : class => components.OfType<T>();

    /// <summary>By path of names ("Body/Title"), shown or not.</summary>
    public SceneObject? Child(string path)
    {
        var here = this;
        foreach (var name in path.AsSpan().Split('/'))
        {
            here = here.ChildNamed(path.AsSpan(name));
            if (here == null) return null;
        }
        return here;
    }

    SceneObject? ChildNamed(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
            if (name.SequenceEqual(child.Name)) return child;
        return null;
    }

    /// <summary>The first on it or below; only switches beneath it count.</summary>
    public T? Below<T>(bool hidden = false) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if ((hidden || child.on) && child.Below<T>(hidden) is { } found) return found;
        return null;
    }

    public List<T> AllBelow<T>(bool hidden = false) where T : class
    {
        var found = new List<T>();
        Collect(found, hidden);
        return found;
    }

    /// <summary>The same, into a list of the caller's.</summary>
    public void Collect<T>(List<T> found, bool hidden = false) where T : class
    {
        foreach (var component in components)
            if (component is T one) found.Add(one);
        foreach (var child in children)
            if (hidden || child.on) child.Collect(found, hidden);
    }

    /// <summary>The nearest on it or above.</summary>
    public T? Above<T>(bool hidden = false) where T : class
    {
        for (var here = this; here != null; here = here.Parent)
            if ((hidden || here.Shown) && here.Get<T>() is { } found) return found;
        return null;
    }
}
