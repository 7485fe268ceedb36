using System.Collections;

namespace Engine;

/// <summary>A named place in the tree of a scene, with children in order and components.</summary>
public sealed partial class SceneObject : IEnumerable
{
    internal readonly List<SceneObject> children = [];
    internal readonly List<Component> components = [];
    internal Body? Body;
    bool on = true;

    public SceneObject(string name = "") => Name = name;

    public SceneObject(string name, params ReadOnlySpan<SceneObject> children) : this(name)
    {
        foreach (var child in children) Attach(this, child);
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "Untagged";
    public string Layer { get; set; } = "Default";
    /// <summary>Where it is drawn, with all below it; none: as its parent.</summary>
    public DrawLayer? DrawLayer { get; set; }
    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// <summary>Its own switch; `Shown` also asks all parents.</summary>
    public bool On
    {
        get => on;
        set
        {
            if (on == value) return;
            on = value;
            if (Parent != null || alive) Switched();
        }
    }

    public bool Shown { get; private set; }

    /// <summary>Place among its siblings; the last is drawn on top.</summary>
    public int Index
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
        }
    }

    public void ToFront() => Index = int.MaxValue;

    /// <summary>For templates: puts components on an object that isn't alive yet.</summary>
    public SceneObject With(params ReadOnlySpan<Component> added)
    {
        foreach (var component in added) Add(component);
        return this;
    }

    /// <summary>For templates: a child written inside the braces of its parent.</summary>
    public void Add(SceneObject child) => child.MoveTo(this, keepPlace: false);

    public T Add<T>(T component) where T : Component
    {
        component.Object = this;
        components.Add(component);
        if (alive) Enliven(component);
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Hangs it under another parent (none: the running scene), as last child.</summary>
    public void MoveTo(SceneObject? parent, bool keepPlace = true)
    {
        parent ??= Scenes.Root;
        if (parent.Gone && !alive) Destroy();       // what is made for the dead never lives
        if (parent.Gone || leaving || parent == this || parent.IsBelow(this)) return;
        var (place, turn, scale) = keepPlace && Parent != null ? (ScenePlace, SceneTurn, SceneScale) : default;
        var placed = keepPlace && Parent != null;
        Parent?.children.Remove(this);
        Attach(parent, this);
        if (placed) (ScenePlace, SceneTurn, SceneScale) = (place, turn, scale);
        if (parent.alive || alive) Joined();
    }

    static void Attach(SceneObject parent, SceneObject child)
    {
        child.Parent = parent;
        parent.children.Add(child);
        child.Moved();
    }

    public bool IsBelow(SceneObject other)
    {
        for (var above = Parent; above != null; above = above.Parent)
            if (above == other) return true;
        return false;
    }

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    public override string ToString() => Parent == null ? Name : $"{Parent}/{Name}";
}
