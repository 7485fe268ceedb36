namespace Game;

/// <summary>Soon after a dash the hero may dash once more, whatever his pause says.</summary>
public sealed class DoubleDash(PlayerController hero) : IItemEffect
{
    bool isRunning;

    public bool Enable { get; private set; }
    public bool CanDash { get; private set; }

    /// <summary>Seconds in which he may.</summary>
    public float Time
    {
        get;
        set { field = value; Enable = true; }
    }

    /// <summary>A dash begins. Its pause shows once no other may follow.</summary>
    public void StartDash()
    {
        CanDash = false;
        if (!Enable || isRunning) hero.inputHandler.ShowDashPause();
    }

    /// <summary>A dash has ended.</summary>
    public void SetDoubleDash()
    {
        if (!Enable || isRunning) return;
        CanDash = isRunning = true;
        hero.stat.Holder.After(Time, DisableDash);
    }

    void DisableDash()
    {
        if (CanDash) hero.inputHandler.ShowDashPause();
        CanDash = isRunning = false;
    }

    void IItemEffect.End() => CanDash = isRunning = false;
}
