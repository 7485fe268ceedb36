namespace Game;

public enum StateChildBoss4 { Idle, Attack, Crazy, GetHurt, Die }

/// <summary>One head. It has a track of its own on the common figure.</summary>
public class Boss4Child : Component
{
    /// <summary>Above 0: what plays there is cleared when it is over.</summary>
    public int trackId;
    public int trackIdEffectCrazy => trackId * 10;

    public string a_idle = "", a_get_hurt = "", a_die = "", a_after_die = "", a_crazy = "", a_effect_crazy = "";
    public string a_attack_bite = "", a_attack_range = "", a_smoke = "";
    public Figure skeleton = null!;
    /// <summary>What hurts the hero; on during the attack.</summary>
    public SceneObject? damageRange, damageBite;
    /// <summary>Where it can be hit.</summary>
    public ColliderChildEnemy colliderGetHurt = null!;

    /// <summary>Told once, when the present clip is over or gives way.</summary>
    public Action? finishAnim;

    public StateChildBoss4 state { get; private set; }
    public bool attacking => state == StateChildBoss4.Attack;

    protected override void OnCreated() => skeleton.Ended.Add(this, EndAnimation);

    protected override void OnShown() => EndBlows();

    void EndAnimation(TrackEntry entry)
    {
        if (entry.Track != trackId) return;
        EndBlows();
        var told = finishAnim;
        finishAnim = null;
        told?.Invoke();
    }

    void EndBlows()
    {
        if (damageRange != null) damageRange.On = false;
        if (damageBite != null) damageBite.On = false;
    }

    public void AttackBite(Action? callback = null) => Attack(a_attack_bite, damageBite, callback);

    public void AttackRangle(Action? callback = null) => Attack(a_attack_range, damageRange, callback);

    /// <summary>Its cloud is the boss's.</summary>
    public void AttackSmoke(Action? callback = null) => Attack(a_smoke, null, callback);

    void Attack(string clip, SceneObject? blow, Action? callback)
    {
        Act(StateChildBoss4.Attack, clip, false, callback);
        if (blow != null) blow.On = true;
    }

    public void GetHurt(Action? callback = null) => Act(StateChildBoss4.GetHurt, a_get_hurt, false, callback);

    public void Idle() => Act(StateChildBoss4.Idle, a_idle, true);

    public void Crazy() => Act(StateChildBoss4.Crazy, a_crazy, true);

    /// <summary>Shows over whatever else it does.</summary>
    public void CrazyEffect() => skeleton.Play(trackIdEffectCrazy, a_effect_crazy, loop: true);

    /// <summary>It sinks down, and is gone for good.</summary>
    public void Die()
    {
        colliderGetHurt.Object.On = false;
        skeleton.Clear(trackIdEffectCrazy);
        Act(StateChildBoss4.Die, a_die, false, IdleAfterDie);
    }

    void IdleAfterDie() => skeleton.Play(trackId, a_after_die, loop: true);

    /// <summary>Plays a clip. Clearing the track first calls back whoever waited for the one before.</summary>
    void Act(StateChildBoss4 next, string clip, bool loop, Action? callback = null)
    {
        skeleton.Clear(trackId);
        state = next;
        skeleton.Play(trackId, clip, loop);
        finishAnim = callback;
    }
}
