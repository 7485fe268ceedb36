namespace Game;

/// <summary>
/// Hurts the hero once a second for a while, but never kills him. Each source has a kind of its own, so that they run
/// side by side.
/// </summary>
public abstract class GiveDamageOnTime : Affliction
{
    Action? finish;
    Routine? ticks;

    /// <summary>Seconds left.</summary>
    public float time { get; private set; }

    /// <summary>A second hit while it runs only makes it last longer.</summary>
    public void StartGiveDamage(DamageAttack damageAttack, float timePercent, SceneObject? effect = null, Action? finish = null)
    {
        this.finish = finish;
        time = timePercent;
        if (isPlay) return;
        isPlay = true;
        OnBegin();
        if (effect != null) Show(effect);
        ticks = Run(Tick(damageAttack));
    }

    IEnumerator<Wait> Tick(DamageAttack hit)
    {
        var damage = hit.damage;
        while (time > 0)
        {
            yield return Wait.Seconds(1);
            time--;
            Suffer(hit, damage);
        }
        var told = finish;
        End();
        told?.Invoke();
    }

    protected override void End()
    {
        time = 0;
        finish = null;
        ticks?.Stop();
        base.End();
        OnEnd();
    }

    protected virtual void OnBegin() { }
    protected virtual void OnEnd() { }
}
