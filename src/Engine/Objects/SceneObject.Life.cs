namespace Engine;

/// <summary>Creation, showing, hiding and destruction, in the orders that the game relies on.</summary>
public sealed partial class SceneObject
{
    // Alive: its components have been created. Inner objects that are off wait until they first go on.
    bool alive;
    // Its components are just being created: nothing is shown before all are there.
    bool beginning;
    // It is being destroyed, or has been.
    bool leaving;

    internal bool Gone { get; private set; }

    /// <summary>Makes it alive where it hangs; `Make` and scene changes end here. A game that quits makes nothing new.</summary>
    internal void Joined()
    {
        if (!alive && Application.Current.Quitting) Destroy();
        if (leaving) return;
        if (!alive) Create();
        RefreshShown();
    }

    void Switched()
    {
        if (on && !alive && Parent!.alive) Create();
        RefreshShown();
    }

    void Create()
    {
        beginning = true;
        var list = Life.Borrow();
        GatherUncreated(list);
        Life.Sort(list, Hook.Created);
        foreach (var component in list) component.Create();
        // A component that was moved elsewhere meanwhile may be shown there already.
        foreach (var component in list) component.TellShown();
        Life.GiveBack(list);
        beginning = false;
    }

    void GatherUncreated(List<Component> list)
    {
        alive = true;
        list.AddRange(components);
        foreach (var child in children)
            if (child.on && !child.alive) child.GatherUncreated(list);
    }

    void Enliven(Component component)
    {
        component.Create();
        TellShown(component);
    }

    void RefreshShown()
    {
        var list = Life.Borrow();
        GatherChanged(Parent?.Shown ?? true, list);
        TellAll(list);
        Life.GiveBack(list);
    }

    void GatherChanged(bool parentShown, List<Component> list)
    {
        var now = on && alive && !beginning && parentShown && !leaving;
        if (now == Shown) return;
        Shown = now;
        list.AddRange(components);
        foreach (var child in children) child.GatherChanged(now, list);
    }

    static void TellAll(List<Component> list)
    {
        foreach (var component in list)
            if (!component.Object.Shown) component.StopRoutines();
        Life.Sort(list, Hook.Shown);
        foreach (var component in list) component.TellShown();
    }

    internal void TellShown(Component component)
    {
        if (alive) component.TellShown();
    }

    /// <summary>Works at once: hooks run, it leaves the tree, its fields stay readable.</summary>
    public void Destroy()
    {
        if (leaving) return;
        leaving = true;
        on = false;
        RefreshShown();
        var list = Life.Borrow();
        GatherAll(list);
        foreach (var component in list) component.End();
        Life.GiveBack(list);
        MarkGone();
        Parent?.children.Remove(this);
        Parent = null;
    }

    /// <summary>Ends the routines, timed calls and glides of it and all below it, as a pool needs.</summary>
    public void Quiet()
    {
        if (Application.IsRunning) Application.State<Glides>().Stop(this, below: true);
        QuietComponents();
    }

    void QuietComponents()
    {
        // Routines may tidy up as they end, and change the tree.
        for (var i = 0; i < components.Count; i++) components[i].Quiet();
        for (var i = 0; i < children.Count; i++) children[i].QuietComponents();
    }

    void GatherAll(List<Component> list)
    {
        leaving = true;
        list.AddRange(components);
        foreach (var child in children) child.GatherAll(list);
    }

    void MarkGone()
    {
        Gone = true;
        // The last hooks may have made something new.
        for (var i = 0; i < components.Count; i++) components[i].End();
        for (var i = 0; i < children.Count; i++) children[i].MarkGone();
    }
}
