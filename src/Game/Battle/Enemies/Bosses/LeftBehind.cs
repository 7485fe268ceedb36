namespace Game;

/// <summary>Something that appears, stays for a while and goes. Its motion has the states "Start", "Idle" and "End".</summary>
public abstract class LeftBehind : Component
{
    public Motion anim = null!;
    /// <summary>Seconds until it goes.</summary>
    public float timeLife = 3;

    /// <summary>Seconds that its end takes.</summary>
    protected abstract float timeEnd { get; }

    /// <summary>It is all there, and not yet going.</summary>
    protected bool isIdle => anim.State == "Idle";

    protected override void OnShown()
    {
        anim.Play("Start");
        After(timeLife, Vanish);
    }

    /// <summary>Bound to the end of its start.</summary>
    public void Stay() => anim.Play("Idle");

    protected void Vanish()
    {
        Cancel(Vanish);
        anim.Play("End");
        After(timeEnd, Leave);
    }

    protected virtual void Leave() => SmartPool.Despawn(Object);
}
