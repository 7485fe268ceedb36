/*
 * Comes up, takes blows, and goes back to the pool once its death clip ends. OnShown resets the
 * state and starts three timers: to be seen, to become vulnerable after 2 seconds, and to end by
 * itself after timeDestroy. OnTouch filters the hits for TakeDamge, and both that and the last
 * timer finish in DestroyObject. Clips run on two tracks, whose numbers tell EndClip what has
 * finished.
 */
namespace Game;

/// <summary>A plant that comes up in the road. Broken by a hero's blows it throws its fruit; otherwise it withers.</summary>
public class TrapControl : Component
{
    const float UntilSeen = 0.1f, UntilHurt = 2;
    const int Life = 1, Death = 2;

    public Figure skeletonAnimation = null!;
    public string a_idle = "", a_getHurt = "", a_die = "", a_showTime = "";
    public Motion? animGetHurt;
    public Sound? s_getHurt;

    /// <summary>So many hits it takes; the next one breaks it.</summary>
    public int countDestroy = 3;
    /// <summary>Seconds.</summary>
    public float timeDestroy = 10;
    public bool canHurt = true;

    /// <summary>What it throws, and from where.</summary>
    public SceneObject? objChild;
    public SceneObject posShow = null!;

    int countAttack;
    bool canAttack, isDead;

    protected override void OnStarted()
    {
        skeletonAnimation.Completed.Add(this, EndClip);
        if (objChild != null) SmartPool.Preload(objChild, 1);
    }

    protected override void OnShown()
    {
        skeletonAnimation.Restart();
        animGetHurt?.Object.On = false;
        skeletonAnimation.Play(Life, a_showTime != "" ? a_showTime : a_idle);
        isDead = false;
        canAttack = false;
        countAttack = 0;
        CancelAll();
        After(timeDestroy, DestroyObject);
        After(UntilSeen, ShowTrap);
        After(UntilHurt, CanAttackTrap);
    }

    void ShowTrap() => Object.ScenePlace = Object.ScenePlace with { Z = 0 };

    void CanAttackTrap() => canAttack = true;

    void EndClip(TrackEntry entry)
    {
        // A finished Life clip only frees its track; the finished Death clip is what despawns the
        // plant.
        if (entry.Track == Life) skeletonAnimation.Clear(entry);
        else if (entry.Track == Death) SmartPool.Despawn(Object);
    }

    void DestroyObject()
    {
        if (isDead) return;
        // The flag lets this run once per showing, and CancelAll stops the timers still pending.
        isDead = true;
        CancelAll();
        skeletonAnimation.Play(Death, a_die);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Tag == PlayerController.TagPlayerAttack && canHurt && canAttack && !isDead) TakeDamge(other);
    }

    void TakeDamge(Shape blow)
    {
        // Gold falls at each counted hit, the breaking one too, but only if the blow belongs to a
        // hero.
        if (blow.Object.Get<DamageControllerBase>() is { characterController: PlayerController hero })
            ManagerModeBase.Instance?.DropGoldAccessory(hero, posShow.ScenePlace);
        animGetHurt.Flash();
        SoundManager.Instance.PlayAudioFile(s_getHurt);
        skeletonAnimation.Play(Life, a_getHurt);
        // With countDestroy at 3, hits one to three return here and the fourth goes on. Fruit
        // comes only this way; a timed end skips it.
        if (++countAttack <= countDestroy) return;
        if (objChild != null) SmartPool.Spawn(objChild, posShow.ScenePlace).Get<BonusInGame>()?.ThrowTraps();
        DestroyObject();
    }
}
