namespace Game;

/// <summary>Being dazed, dying, and what ends with a life.</summary>
public partial class BaseCharacterController
{
    const string StunEffect = "Effect/Stun";

    SceneObject? _effectStun;
    Routine? changeHealth;

    /// <summary>The driver hears the clips from their first mark on.</summary>
    protected override void OnStarted() => _ = skeletonController;

    /// <summary>Nothing of an earlier life shows.</summary>
    protected override void OnShown()
    {
        speedEffect = 1;
        ClearColorObject();
        EndStun();
        ShowHitBox(false);
        if (animGetHurt != null) animGetHurt.Object.On = false;
    }

    /// <summary>The only way into death.</summary>
    public virtual void OnDead()
    {
        isDead = true;
        EndStun();
        changeHealth?.Stop();
    }

    public virtual void Stun(float timeStun)
    {
        if (!CanHurt || isDead) return;
        isStun = true;
        // A second stun lasts its whole time.
        Cancel(EndStun);
        After(timeStun, EndStun);
        ShowStun(true);
        if (a_stun != "") skeletonController?.SetAnimation(Tracks.Ground, a_stun, true);
    }

    public virtual void EndStun()
    {
        Cancel(EndStun);
        isStun = false;
        ShowStun(false);
    }

    void ShowStun(bool on)
    {
        if (on && _effectStun == null && posStun != null)
            _effectStun = Assets.Make(StunEffect, posStun.Parent, effect => effect.Place = posStun.Place);
        if (_effectStun != null) _effectStun.On = on;
    }

    /// <summary>Heals in a beat, `loop` times; a poison does the same with health lost.</summary>
    public void AddHealthLoop(float value, float loop, float timeDelayStart, float timeLoop) =>
        changeHealth = Run(ChangeHealth(AddHealth, value, loop, timeDelayStart, timeLoop));

    public void ReduceHealthLoop(float value, float loop, float timeDelayStart, float timeLoop) =>
        changeHealth = Run(ChangeHealth(Bleed, value, loop, timeDelayStart, timeLoop));

    IEnumerator<Wait> ChangeHealth(Action<float> change, float value, float loop, float delay, float beat)
    {
        yield return Wait.Seconds(delay);
        for (var i = 0; i < loop && !isDead; i++)
        {
            change(value);
            yield return Wait.Seconds(beat);
        }
    }

    /// <summary>Ends all that the fighter has begun and that would come later.</summary>
    public void StopCallFunctions()
    {
        StopRoutines();
        CancelAll();
        speedEffect = 1;
    }
}
