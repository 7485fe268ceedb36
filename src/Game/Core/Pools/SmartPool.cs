namespace Game;

/// <summary>Recycles what battles make and discard by the dozen. One pool for each template; all end with their scene.</summary>
[MakesItself]
public sealed class SmartPool : SingletonMono<SmartPool>
{
    const int DEFAULT_POOL_SIZE = 3;

    readonly Dictionary<SceneObject, Pool> pools = [];

    /// <summary>Answers with the object that holds the copies.</summary>
    public static SceneObject? Init(SceneObject? template, int quantify) =>
        template == null ? null : Instance.PoolOf(template, quantify).Container;

    public static SceneObject Spawn(SceneObject template, Vector3 position, Vector3 turn = default) =>
        Instance.PoolOf(template, DEFAULT_POOL_SIZE).Spawn(position, turn);

    /// <summary>An object that no pool has made is only switched off.</summary>
    public static void Despawn(SceneObject copy)
    {
        if (copy.Get<PoolIdentify>() is { } mark) mark.pool.Despawn(copy);
        else copy.On = false;
    }

    /// <summary>Makes copies before they are needed.</summary>
    public static SceneObject Preload(SceneObject template, int quantify)
    {
        var pool = Instance.PoolOf(template, quantify);
        var copies = new SceneObject[quantify];
        for (var i = 0; i < quantify; i++) copies[i] = pool.Spawn(default, default);
        foreach (var copy in copies) pool.Despawn(copy);
        return pool.Container;
    }

    public static void ReturnPool(SceneObject template) => Instance.pools.GetValueOrDefault(template)?.ReturnPool();

    public static void ReturnPoolAll()
    {
        foreach (var mark in Scenes.FindAll<PoolIdentify>()) mark.pool.Despawn(mark.Object);
    }

    public static void DestroyPool(SceneObject template)
    {
        if (Instance.pools.Remove(template, out var pool)) pool.DestroyAll();
    }

    /// <summary>A pool whose container is gone, with its scene or otherwise, is made anew.</summary>
    Pool PoolOf(SceneObject template, int quantify)
    {
        if (pools.TryGetValue(template, out var pool) && pool.CheckPoolExist()) return pool;
        return pools[template] = new Pool(template, quantify);
    }
}
