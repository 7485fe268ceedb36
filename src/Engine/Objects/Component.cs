namespace Engine;

/// <summary>One ability of an object. Override the hooks that are needed; the others cost nothing.</summary>
public abstract partial class Component
{
    bool on = true;

    /// <summary>The object that carries it. A component may also exist alone, as plain data.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public string Name => Object?.Name ?? "";

    /// <summary>Its own switch. It is shown while this, its object and all parents are on.</summary>
    public virtual bool On
    {
        get => on;
        set
        {
            if (on == value) return;
            on = value;
            Object?.TellShown(this);
        }
    }

    internal void TakeSwitch(Component source) => on = source.on;

    public bool Shown => on && Object is { Shown: true } && !Ending;

    internal bool Created, Told, Started, Gone;
    internal long Age;
    internal int Routines;
    internal Hooks Hooks => field ??= Hooks.Of(GetType());

    /// <summary>Once, all fields set, shown or not.</summary>
    protected internal virtual void OnCreated() { }
    /// <summary>Each time it becomes shown.</summary>
    protected internal virtual void OnShown() { }
    /// <summary>Once, at the start of the first frame that finds it shown.</summary>
    protected internal virtual void OnStarted() { }
    protected internal virtual void OnPhysics(float dt) { }
    protected internal virtual void OnFrame(float dt) { }
    /// <summary>Movement of looks, after all rules of the frame; `OnMoved` follows when everything has moved.</summary>
    protected internal virtual void OnMove() { }
    protected internal virtual void OnMoved() { }
    protected internal virtual void OnFrameLate(float dt) { }
    /// <summary>A shape on this object has met another one.</summary>
    protected internal virtual void OnTouch(Shape own, Shape other) { }
    /// <summary>Once in each physics step while they touch.</summary>
    protected internal virtual void OnTouching(Shape own, Shape other) { }
    protected internal virtual void OnTouchEnd(Shape own, Shape other) { }
    protected internal virtual void OnSeen() { }
    protected internal virtual void OnUnseen() { }
    protected internal virtual void OnHidden() { }
    protected internal virtual void OnDestroyed() { }

    public T? Get<T>() where T : class => Object?.Get<T>();
}
