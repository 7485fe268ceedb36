/*
 * Puffs out clouds at an animation mark until five blows break it or 15 seconds pass. OnShown
 * resets the pooled object and starts the timer for Wither; OnTouch counts the blows. Both ways
 * end in Die, which sets isDie, the flag that silences Puff and OnTouch, and returns the object to
 * the pool after 3 seconds.
 */
namespace Game;

/// <summary>A plant that puffs out poison, until it is beaten or withers.</summary>
public class Trap6Controller : Component
{
    const float LifeTime = 15, UntilGone = 3, Share = 0.015f, PoisonTime = 5;
    const int Blows = 5;

    public Figure skeletonAnimation = null!;
    public string a_idle = "", a_getHurt = "", a_die = "", a_showTime = "";
    /// <summary>The mark at which a cloud comes out.</summary>
    public string e_EffectPoision = "";
    public SceneObject effect = null!;
    public Motion? animGetHurt;

    int indexAttack;
    bool isDie;

    protected override void OnStarted() => skeletonAnimation.Marked.Add(this, Puff);

    protected override void OnShown()
    {
        skeletonAnimation.Restart();
        animGetHurt?.Object.On = false;
        PlayThen(a_showTime, a_idle);
        isDie = false;
        indexAttack = 0;
        CancelAll();
        After(LifeTime, Wither);
    }

    void PlayThen(string clip, string next)
    {
        skeletonAnimation.Play(0, clip);
        // Only the idle clip loops; another one queued here plays once.
        skeletonAnimation.Queue(0, next, loop: next == a_idle, 0);
    }

    void Puff(TrackEntry entry, string mark)
    {
        if (mark != e_EffectPoision || isDie || ManagerModeBase.Instance?.mController is not { } hero) return;
        var cloud = SmartPool.Spawn(effect, Object.ScenePlace).Get<EffectSmokePoision>()!;
        cloud.Init<DamagePosionMap6>(PoisonTime, DamageAttack.OfHealth(hero, Share));
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (isDie || other.Tag != PlayerController.TagPlayerAttack) return;
        // Touches during a dash don't count as blows.
        if (ManagerModeBase.Instance?.mController is { inputHandler.isDash: true }) return;
        animGetHurt.Flash();
        // The fifth blow kills. An earlier one interrupts only the idle clip, so the clip of its
        // appearance or a running hurt clip isn't cut short.
        if (++indexAttack >= Blows) Die(a_die);
        else if (skeletonAnimation.Current(0).Clip == a_idle) PlayThen(a_getHurt, a_idle);
    }

    void Wither()
    {
        // Die comes first: it starts the hurt clip on track 0, behind which a_die is then queued.
        Die(a_getHurt);
        skeletonAnimation.Queue(0, a_die, false, 0);
    }

    void Die(string clip)
    {
        isDie = true;
        CancelAll();
        skeletonAnimation.Play(0, clip);
        After(UntilGone, Despawn);
    }

    void Despawn() => SmartPool.Despawn(Object);
}
