namespace Game;

/// Ends its object some time after it has appeared.
public class DestroyObjectInTime : Component
{
    public float time;
    /// The object's own motion calls the end.
    public bool isAnim;
    /// Gone for good; else it goes back to its pool.
    public bool isDestroy;

    /// Made once: battles show hundreds of effects.
    Action? remove;

    protected override void OnShown()
    {
        if (!isAnim) After(time, remove ??= Remove);
    }

    public void Remove()
    {
        if (isDestroy) Object.Destroy();
        else SmartPool.Despawn(Object);
    }
}
