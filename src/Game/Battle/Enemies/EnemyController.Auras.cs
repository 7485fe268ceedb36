/*
 * Touching an aura gives a monster a timed bonus to its blows or to its speeds, and ghost images
 * while one lasts. OnTouch passes the shape to CheckBuff, which starts the routine of that kind.
 * The bonus ends when its time runs out, the touch ends or the monster dies. GetDamage reads the
 * attack bonus, UpdateCharacter and the blows read the speeds.
 */
namespace Game;

/// <summary>What the auras of other monsters do for it.</summary>
public partial class EnemyController
{
    const string TagBuff = "Buff";
    const float AttackShare = 0.3f, AttackSpeedShare = 0.25f, SpeedShare = 0.5f;

    /// <summary>A strengthened one leaves images behind.</summary>
    public bool isUseGhost = true;
    /// <summary>Seconds that an aura works on.</summary>
    public float timeBonusAttack, timeBonusSpeed;

    Routine? attackBonus, speedBonus;

    public void CheckBuff(Shape other)
    {
        if (isDead || AuraOf(other) is not { } aura) return;
        if (isUseGhost && skeletonAnimation != null) skeletonAnimation.Ghost.Colour = aura.colorGhost;
        if (aura.typeBuff == TypeEnemyBuff.Attack) GetAddBonusAttack(aura.timeEffect);
        else if (aura.typeBuff == TypeEnemyBuff.Speed) GetAddBonusSpeed(aura.timeEffect);
    }

    static ManagerAuraSkill? AuraOf(Shape other) => other.Tag == TagBuff ? other.Object.Get<ManagerAuraSkill>() : null;

    protected override void OnTouchEnd(Shape own, Shape other)
    {
        if (AuraOf(other) is not { } aura) return;
        if (aura.typeBuff == TypeEnemyBuff.Attack) EndAttackBonus();
        else if (aura.typeBuff == TypeEnemyBuff.Speed) EndSpeedBonus();
    }

    public void GetAddBonusAttack(float time)
    {
        timeBonusAttack = time;
        Restart(ref attackBonus, AttackBonus());
    }

    IEnumerator<Wait> AttackBonus()
    {
        // Taken once, at the start: a final damage of 100 gives 30 until the bonus ends.
        bonusAttack = stat.physicalDamage.GetFinal() * AttackShare;
        ShowImages(true);
        yield return Wait.Seconds(timeBonusAttack);
        EndAttackBonus();
    }

    void EndAttackBonus()
    {
        attackBonus?.Stop();
        bonusAttack = 0;
        // Both kinds share the images, so they stay while the speed bonus still runs.
        ShowImages(bonusSpeed > 0);
    }

    public void GetAddBonusSpeed(float time)
    {
        timeBonusSpeed = time;
        Restart(ref speedBonus, SpeedBonus());
    }

    IEnumerator<Wait> SpeedBonus()
    {
        bonusSpeedAtk = stat.attackSpeed.GetFinal() * AttackSpeedShare;
        // A final move speed of 2 gives 1 more, so UpdateCharacter reckons with 3.
        bonusSpeed = stat.moveSpeed.GetFinal() * SpeedShare;
        ShowImages(true);
        yield return Wait.Seconds(timeBonusSpeed);
        EndSpeedBonus();
    }

    void EndSpeedBonus()
    {
        speedBonus?.Stop();
        bonusSpeed = bonusSpeedAtk = 0;
        ShowImages(bonusAttack > 0);
    }

    /// <summary>
    /// OnDead needs this; CheckBuff turns the dead away, so no later touch strengthens a corpse.
    /// </summary>
    void EndAuras()
    {
        EndAttackBonus();
        EndSpeedBonus();
    }

    void ShowImages(bool on)
    {
        if (isUseGhost && skeletonAnimation != null) skeletonAnimation.Ghost.On = on;
    }
}
