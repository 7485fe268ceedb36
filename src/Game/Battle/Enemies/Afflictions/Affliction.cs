namespace Game;

/// <summary>What the hero suffers from for a while, on his own object. It ends with his life or the battle at the latest.</summary>
public abstract class Affliction : Component
{
    SceneObject? eff;

    public bool isPlay { get; protected set; }

    protected PlayerController characterGetDamage => field ??= Get<PlayerController>()!;

    /// <summary>The hero's affliction of that kind.</summary>
    public static T Of<T>(PlayerController hero) where T : Affliction, new()
    {
        if (hero.Get<T>() is { } present) return present;
        var added = new T();
        hero.Object.Add(added);
        return added;
    }

    /// <summary>Shows it on him, so far above his feet.</summary>
    protected SceneObject Show(SceneObject effect, float height = 1)
    {
        eff = SmartPool.Spawn(effect, characterGetDamage.transformPosAnim.ScenePlace);
        eff.MoveTo(characterGetDamage.transformPosAnim);
        eff.Place = new(0, height, 0);
        return eff;
    }

    /// <summary>A hit that leaves him alive.</summary>
    protected void Suffer(DamageAttack hit, float damage)
    {
        hit.damage = Math.Clamp(damage, 0, Math.Max(0, characterGetDamage.stat.health.Hp - 1));
        if (hit.damage > 0 && !characterGetDamage.isDead) characterGetDamage.takeDamage.Execute(hit);
    }

    protected override void OnFrame(float dt)
    {
        if (isPlay && !Goes) Stop();
    }

    /// <summary>Whether he still suffers from it.</summary>
    protected virtual bool Goes => characterGetDamage is { isDead: false, isFinished: false };

    protected override void OnHidden() => Stop();

    /// <summary>Before its time.</summary>
    protected void Stop()
    {
        if (isPlay) End();
    }

    protected virtual void End()
    {
        isPlay = false;
        if (eff.IsAlive()) SmartPool.Despawn(eff);
        eff = null;
    }
}
