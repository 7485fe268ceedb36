namespace Game;

/// <summary>Bursts into a poisonous cloud when the hero touches it, and when it dies otherwise.</summary>
public class MiniMushroom : Component
{
    const float Share = 0.015f, Lasts = 5;

    public EnemyController controller = null!;
    public Shape colliderCheckPlayer = null!;
    /// <summary>The mark of its death at which the cloud comes.</summary>
    public string e_EffectPoision = "";
    /// <summary>Carries an <see cref="EffectSmokePoision"/>.</summary>
    public SceneObject effect = null!;

    protected override void OnCreated()
    {
        // A hero who stood there before it could be hurt counts, too.
        colliderCheckPlayer.Touching.Add(this, Burst);
        controller.skeletonAnimation!.Marked.Add(this, Puff);
    }

    protected override void OnShown() => colliderCheckPlayer.On = true;

    void Burst(Shape own, Shape other)
    {
        if (other.Tag != "Player" || controller.isDead || !controller.CanHurt) return;
        colliderCheckPlayer.On = false;
        controller.stat.health.Hp = 0;
        controller.OnDead();
    }

    void Puff(TrackEntry entry, string mark)
    {
        if (mark != e_EffectPoision || !controller.isDead || ManagerModeBase.Instance?.GetPlayer() is not { } hero) return;
        var cloud = SmartPool.Spawn(effect, controller.Object.ScenePlace);
        cloud.Get<EffectSmokePoision>()!.Init<SkillMiniMushroom>(Lasts, DamageAttack.OfHealth(hero, Share));
    }
}
