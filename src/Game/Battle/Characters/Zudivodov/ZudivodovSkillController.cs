/*
 * Works out the damage of his skills and, for two of them, takes health and adds what was paid to
 * the damage. PriceOfPower also raises attack and attack speed for a time: BeginPower lends the
 * bonuses and sets a timer, EndPower takes them back.
 */
namespace Game;

using static SkillTypeName;

public sealed class ZudivodovSkillController : CastSkillController
{
    /// <summary>What the price of power has bought.</summary>
    float powerAttack, powerSpeed;

    ZudivodovController zudivodovController => (ZudivodovController)control;

    protected override bool CanPlay(SkillTypeName type) => type is >= MeteorFalls and <= PriceOfPower;

    protected override float LoadDamage(SkillDataInGame skill)
    {
        var damage = AtCast(MultiDamage() * (GetSkillDamage(skill) + GetPassiveMagicDamage()));
        if (skill.TypeName == PriceOfPower) BeginPower(skill.DataLevel);
        return skill.TypeName is BloodSacrifice or PriceOfPower ? damage + CheckHpCost(skill.DataLevel) : damage;
    }

    protected override void Play(SkillDataInGame skill, SkillActive design) =>
        control.skeletonController?.SetAnimation(Tracks.Acts, design.NameAnimChar, false);

    /// <summary>Takes the price from his health, and never the last of it. The answer is what he has paid.</summary>
    float CheckHpCost(DataSkillLevel row)
    {
        var health = control.stat.health;
        // With a price of 200 and 150 health left he pays 149 and keeps 1; with 1 or less he pays
        // nothing.
        var cost = Math.Max(0, Math.Min(row.hpCost * health.GetFinal(), health.Hp - 1));
        if (cost > 0) control.stat.ReduceHealth(cost, control.LostHpPlace, false);
        return cost;
    }

    void BeginPower(DataSkillLevel row)
    {
        // A second cast replaces the running power, so that bonuses don't pile up.
        EndPower();
        powerAttack = control.stat.physicalDamage.GetFinal() * row.buffAttack;
        powerSpeed = control.stat.attackSpeed.GetFinal() * row.buffAttackSpeed;
        control.bonusAttackFromSkill += powerAttack;
        control.bonusSpeedFromSkill += powerSpeed;
        zudivodovController.effectPower.Play(control.transformPosAnim, default);
        After(row.duration, EndPower);
    }

    /// <summary>Takes back what it gave, and nothing else.</summary>
    public void EndPower()
    {
        // Ended early, the power must not leave its timer behind, or that would cut short the next
        // one.
        Cancel(EndPower);
        if (powerAttack == 0) return;
        control.bonusAttackFromSkill = Math.Max(0, control.bonusAttackFromSkill - powerAttack);
        control.bonusSpeedFromSkill = Math.Max(0, control.bonusSpeedFromSkill - powerSpeed);
        powerAttack = 0;
        powerSpeed = 0;
        zudivodovController.effectPower.Disable();
        // Only after the bonuses are gone: EndGhost keeps the images while attacks are still
        // quickened.
        if (!control.inputHandler.isDash) control.EndGhost();
    }
}
