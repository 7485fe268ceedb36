namespace Game;

/// <summary>Hurts the hero once a second for a while, but never kills him. Each source has a kind of its own, so that they run side by side.</summary>
public abstract class GiveDamageOnTime : Component
{
    static readonly Vector3 AtBody = new(0, 1, 0);

    Action? finish;
    SceneObject? eff;
    Routine? ticks;

    /// <summary>Seconds left.</summary>
    public float time { get; private set; }
    public bool isPlay { get; private set; }

    protected PlayerController characterGetDamage => field ??= Get<PlayerController>()!;

    /// <summary>The hero's affliction of that kind.</summary>
    public static T Of<T>(PlayerController hero) where T : GiveDamageOnTime, new()
    {
        if (hero.Get<T>() is { } present) return present;
        var added = new T();
        hero.Object.Add(added);
        return added;
    }

    /// <summary>A second hit while it runs only makes it last longer.</summary>
    public void StartGiveDamage(DamageAttack damageAttack, float timePercent, SceneObject? effect = null, Action? finish = null)
    {
        this.finish = finish;
        time = timePercent;
        if (isPlay) return;
        isPlay = true;
        OnBegin();
        if (effect != null)
        {
            eff = SmartPool.Spawn(effect, characterGetDamage.transformPosAnim.ScenePlace);
            eff.MoveTo(characterGetDamage.transformPosAnim);
            eff.Place = AtBody;
        }
        ticks = Run(Tick(damageAttack));
    }

    IEnumerator<Wait> Tick(DamageAttack hit)
    {
        var damage = hit.damage;
        while (time > 0)
        {
            yield return Wait.Seconds(1);
            time--;
            hit.damage = Math.Clamp(damage, 0, Math.Max(0, characterGetDamage.stat.health.Hp - 1));
            if (hit.damage > 0 && !characterGetDamage.isDead) characterGetDamage.takeDamage.Execute(hit);
        }
        var told = finish;
        End();
        told?.Invoke();
    }

    protected override void OnFrame(float dt)
    {
        if (isPlay && characterGetDamage.isDead) EndGiveDamage();
    }

    protected override void OnHidden() => EndGiveDamage();

    public void EndGiveDamage()
    {
        if (isPlay) End();
    }

    void End()
    {
        (isPlay, time, finish) = (false, 0, null);
        ticks?.Stop();
        if (eff.IsAlive()) SmartPool.Despawn(eff);
        eff = null;
        OnEnd();
    }

    protected virtual void OnBegin() { }
    protected virtual void OnEnd() { }
}
