/*
 * Holds six timed bonuses, three for the hero's damage, defence and health and three for the same
 * attributes of whoever he strikes. The setters fill them one by one, and `OnAttackEnemy` then
 * tries all six with each call. An attribute that already has its bonus is passed over, so quick
 * blows neither pile up nor lengthen it.
 */
namespace Game;

/// <summary>For some seconds the hero gains, and whoever he strikes loses.</summary>
public sealed class MaskOfEnvy(PlayerController hero)
{
    // Those whose bonus is never set do nothing.
    readonly TimeAddStat timeAddDamagePlayer = new(), timeAddDefensePlayer = new(), timeAddHealthPlayer = new();
    readonly TimeAddStat timeReduceAttackEnemy = new(), timeReduceDefenseEnemy = new(), timeReduceHealthEnemy = new();

    /// <summary>
    /// In all six setters a later call replaces both the time and the bonus.
    /// </summary>
    public void SetTimeAddAttack(float time, Bonus bonus) => (timeAddDamagePlayer.Time, timeAddDamagePlayer.rawBonus) = (time, bonus);
    public void SetTimeAddDefense(float time, Bonus bonus) => (timeAddDefensePlayer.Time, timeAddDefensePlayer.rawBonus) = (time, bonus);
    public void SetTimeAddHealth(float time, Bonus bonus) => (timeAddHealthPlayer.Time, timeAddHealthPlayer.rawBonus) = (time, bonus);
    public void SetTimeReduceAttack(float time, Bonus bonus) =>
        (timeReduceAttackEnemy.Time, timeReduceAttackEnemy.rawBonus) = (time, bonus);
    public void SetTimeReduceDefense(float time, Bonus bonus) =>
        (timeReduceDefenseEnemy.Time, timeReduceDefenseEnemy.rawBonus) = (time, bonus);
    public void SetTimeReduceHealth(float time, Bonus bonus) =>
        (timeReduceHealthEnemy.Time, timeReduceHealthEnemy.rawBonus) = (time, bonus);

    public void OnAttackEnemy(BaseCharacterController fighter)
    {
        timeAddDamagePlayer.AddTo(hero.stat.physicalDamage);
        timeAddDefensePlayer.AddTo(hero.stat.physicalDefense);
        timeAddHealthPlayer.AddTo(hero.stat.health);
        // Added just like the hero's own: nothing here turns the sign, so the loss must already
        // lie in the bonus.
        timeReduceAttackEnemy.AddTo(fighter.stat.physicalDamage);
        timeReduceDefenseEnemy.AddTo(fighter.stat.physicalDefense);
        timeReduceHealthEnemy.AddTo(fighter.stat.health);
    }
}
