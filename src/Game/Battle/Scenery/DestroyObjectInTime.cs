namespace Game;

/// <summary>Ends its object some time after it has appeared.</summary>
public class DestroyObjectInTime : Component
{
    public float time;
    /// <summary>The object's own motion calls the end.</summary>
    public bool isAnim;
    /// <summary>Gone for good; else it goes back to its pool.</summary>
    public bool isDestroy;

    Action remove => field ??= Remove;

    protected override void OnShown()
    {
        if (!isAnim) After(time, remove);
    }

    public void Remove()
    {
        if (isDestroy) Object.Destroy();
        else SmartPool.Despawn(Object);
    }
}
