/*
 * Works out the damage of the archer's skills, starts the chosen one and tidies up after it.
 * LoadDamage puts the damage of a single shot into the SkillDamageMagic fields, which
 * ArcherController reads as the arrows leave. Play passes the cast on to her, and Release takes
 * her back to plain arrows.
 */
namespace Game;

using static SkillTypeName;

public sealed class ArcherSkillController : CastSkillController
{
    public readonly SkillDamageMagic
        damageSkillArrowRain = new(), damageSkillChargeShot = new(), damageSkillMultiShot = new(), damageSkillSlideCombo = new(),
        damageSkillTyphoonBlow = new();

    ArcherController archer => (ArcherController)control;

    /// <summary>
    /// Relies on the order of SkillTypeName. A type added inside this range would be treated as
    /// TyphoonBlow by the default branches below.
    /// </summary>
    protected override bool CanPlay(SkillTypeName type) => type is >= ArrowRain and <= TyphoonBlow;

    protected override float LoadDamage(SkillDataInGame skill)
    {
        var data = ObjectDataManager.Instance;
        // The first value leaves out the passive skills' magic damage, the second includes it.
        var (own, whole) = (AtCast(GetSkillDamage(skill)), AtCast(GetSkillDamage(skill) + GetPassiveMagicDamage()));
        switch (skill.TypeName)
        {
            case ArrowRain:
                // With a whole of 300 and 6 arrows each deals 50, so one turn of the rain adds up
                // to the whole, and each further turn adds as much again. NumberBullet must be
                // above 0.
                damageSkillArrowRain.MagicDamage = whole / data.statsSkillArrowRain.NumberBullet;
                return own;
            case ChargeShot:
                damageSkillChargeShot.MagicDamage = whole;
                return own;
            case MultiShot:
                damageSkillMultiShot.MagicDamage = whole / data.statsSkillMultiShot.NumberBullet;
                return own;
            case SkillTypeName.SlideCombo:
                // The field and the result differ: with a whole of 200, RateLastShot 1.5 and
                // SlideDamage 4, the field holds 300 and 50 is returned.
                damageSkillSlideCombo.MagicDamage = whole * data.statsSkillSlideCombo.RateLastShot;
                return whole / data.statsSkillSlideCombo.SlideDamage;
            default:
                damageSkillTyphoonBlow.MagicDamage = whole;
                return whole;
        }
    }

    protected override void Play(SkillDataInGame skill, SkillActive design)
    {
        switch (skill.TypeName)
        {
            case ArrowRain: archer.PlaySkillArrowRain(design); break;
            case ChargeShot: archer.PlaySkillChargeShot(design); break;
            case MultiShot: archer.PlaySkillMultiShot(design); break;
            case SkillTypeName.SlideCombo: archer.PlaySkillSlideComboStart(); break;
            default: archer.PlaySkillTyphoonBlow(design); break;
        }
    }

    /// <summary>Whatever ends a skill, the next arrow is a plain one.</summary>
    public override void Release()
    {
        archer.typeShoot = ArcherSkillType.Normal;
        // The slide has a track of its own, which clearing the acts track wouldn't touch.
        archer.archerSkeletonController?.ClearSlide();
        base.Release();
    }
}
