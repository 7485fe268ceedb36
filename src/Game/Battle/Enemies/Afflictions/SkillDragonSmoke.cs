/*
 * Runs two routines side by side on the hero, one for poison and one for slowness, each counting
 * down its own public time. Either may end first, and isPlay holds until both are over. End breaks
 * off both at once.
 */
namespace Game;

/// <summary>Smoke poisons the hero and slows him down, each for a time of its own.</summary>
public class SkillDragonSmoke : Affliction
{
    Routine? poison, slow;
    Bonus? slowness;
    MoveSpeed? slowed;

    /// <summary>Seconds left of each.</summary>
    public float timeAttack { get; private set; }
    public float timeSlow { get; private set; }

    /// <summary>Whatever runs only lasts longer: neither damage nor slowness change.</summary>
    public void StartGiveDamageAndSubSpeed(
        DamageAttack damageAttack,
        float slow,
        float timeAttack,
        float timeSlow,
        SceneObject? effect = null)
    {
        // Read before the times are overwritten: afterwards both would seem to be running, and no
        // routine would start.
        var (poisoned, held) = (this.timeAttack > 0, this.timeSlow > 0);
        this.timeAttack = timeAttack;
        this.timeSlow = timeSlow;
        isPlay = true;
        if (!held) this.slow = Run(Slow(slow));
        if (!poisoned) poison = Run(Poison(damageAttack, effect));
    }

    IEnumerator<Wait> Slow(float share)
    {
        slowed = characterGetDamage.stat.moveSpeed;
        slowed.AddBonus(slowness = new(0, -share, 0));
        // The time is read anew each second, so a later call prolongs this loop without adding a
        // second bonus.
        for (; timeSlow > 0; timeSlow--) yield return Wait.Seconds(1);
        EndSlow();
        isPlay = timeAttack > 0;
    }

    void EndSlow()
    {
        if (slowness != null) slowed!.RemoveBonus(slowness);
        slowness = null;
    }

    IEnumerator<Wait> Poison(DamageAttack hit, SceneObject? effect)
    {
        if (effect != null) Show(effect);
        for (var damage = hit.damage; timeAttack > 0; timeAttack--)
        {
            // He is hit before each wait: a time of 3 gives three hits, the first without delay.
            Suffer(hit, damage);
            yield return Wait.Seconds(1);
        }
        // Not the End of this class, which would stop the slowness too. The base clears isPlay, so
        // it is set again if slowness is left.
        base.End();
        isPlay = timeSlow > 0;
    }

    protected override void End()
    {
        poison?.Stop();
        slow?.Stop();
        timeAttack = timeSlow = 0;
        EndSlow();
        base.End();
    }
}
