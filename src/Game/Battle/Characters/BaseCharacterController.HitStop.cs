namespace Game;

public partial class BaseCharacterController
{
    /// <summary>Seconds from a hit until both figures stand still, so that its pose has been reached, and for how long they do.</summary>
    const float UntilStop = 2 / 60f, HitStop = 3 / 60f, CriticalStop = 6 / 60f;

    /// <summary>A plain blow stops for a moment where it meets this fighter. Only the figures do: nobody loses time by it.</summary>
    public void StopForHit(in DamageAttack hit)
    {
        if (hit.isSkill) return;
        var seconds = hit.isCrit ? CriticalStop : HitStop;
        skeletonAnimation?.Hold(UntilStop, seconds);
        if (hit.characterController is { typeAttack: not TypeAttack.Shoot } attacker) attacker.skeletonAnimation?.Hold(UntilStop, seconds);
    }
}
