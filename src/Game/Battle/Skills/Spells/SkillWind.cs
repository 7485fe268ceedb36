namespace Game;

/// <summary>Slows whoever is in it, and lends the mage its speed.</summary>
public class SkillWind : LastingSpell
{
    Bonus bonusSpeedEnemy = null!;

    protected override SkillDamageMagic Damage => mage.mageSkills.damageSkillWindSpirit;

    public override void Init(MageController mage)
    {
        base.Init(mage);
        var stats = ObjectDataManager.Instance.statsSkillWindSpirit;
        var (speed, bonus) = (mage.stat.moveSpeed, new Bonus(0, stats.bonusMoveSpeed, 0));
        speed.AddBonus(bonus);
        speed.DelayRemoveBonus(stats.timeBonusSpeed, bonus);
        bonusSpeedEnemy = new(0, -stats.slow, 0);
        Begin(stats.duration, stats.timeCoolDownGiveDamage);
    }

    protected override bool Catches(BaseCharacterController fighter)
    {
        if (fighter is EnemyController { OnlyPasses: true }) return false;
        if (!enemies.Contains(fighter)) fighter.stat.moveSpeed.AddBonus(bonusSpeedEnemy);
        return true;
    }

    protected override void Free(BaseCharacterController fighter)
    {
        // Another part of the monster may still be inside. And a monster that has begun a new life since has lost the bonus already.
        if (Shown && enemies.Contains(fighter) || !fighter.stat.moveSpeed.IsContain(bonusSpeedEnemy)) return;
        fighter.stat.moveSpeed.RemoveBonus(bonusSpeedEnemy);
    }
}
