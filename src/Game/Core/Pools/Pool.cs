namespace Game;

/// <summary>The copies of one template. The one that came back last goes out first.</summary>
public sealed class Pool
{
    readonly SceneObject template;
    readonly Stack<SceneObject> inactive;
    int nextId;

    public Pool(SceneObject template, int initQuantify)
    {
        this.template = template;
        inactive = new(initQuantify);
        Container = new SceneObject(template.Name + "_pool");
        Container.MoveTo(null);
    }

    public SceneObject Container { get; }

    public bool CheckPoolExist() => Container.IsAlive();

    public SceneObject Spawn(Vector3 position, Vector3 turn)
    {
        while (inactive.TryPop(out var copy))
        {
            // Its user may have destroyed it meanwhile.
            if (!copy.IsAlive()) continue;
            copy.Get<PoolIdentify>()!.Stored = false;
            copy.Quiet();
            if (copy.Parent != Container) TakeHome(copy);
            copy.ScenePlace = position;
            copy.SceneTurn = turn;
            copy.On = true;
            return copy;
        }
        return Make(position, turn);
    }

    /// <summary>Brings back a copy that its last user has hung on something else, such as a fighter.</summary>
    void TakeHome(SceneObject copy)
    {
        copy.MoveTo(Container, keepPlace: false);
        copy.Scale = template.Scale;
    }

    /// <summary>A copy that is back already is left alone.</summary>
    public void Despawn(SceneObject copy)
    {
        if (copy.Get<PoolIdentify>() is not { Stored: false } mark) return;
        mark.Stored = true;
        copy.On = false;
        copy.Quiet();
        inactive.Push(copy);
    }

    /// <summary>Takes back all that are in use.</summary>
    public void ReturnPool()
    {
        for (var i = 0; i < Container.Children.Count; i++)
            if (Container.Children[i] is { On: true } copy) Despawn(copy);
    }

    public void DestroyAll()
    {
        inactive.Clear();
        Container.Destroy();
    }

    SceneObject Make(Vector3 position, Vector3 turn) => SceneObject.Make(template, Container, copy =>
    {
        copy.Name = $"{template.Name}_{nextId++:00}";
        copy.Add(new PoolIdentify { pool = this });
        copy.Place = position;
        copy.Turn = turn;
        copy.On = true;
    });
}
