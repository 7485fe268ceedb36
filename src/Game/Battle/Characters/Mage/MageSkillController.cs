/*
 * Works out the damage of the mage's five skills and plays their clips. LoadDamage stores each
 * result in that skill's own damage object, and Play starts the clip. Only WindSpirit loops: it
 * takes control from her until a timer, or an earlier EndLoop or Release, gives it back.
 */
namespace Game;

using static SkillTypeName;

public sealed class SkillFireSpiritDamageMagic : SkillDamageMagic
{
    /// <summary>How many enemies it shoots at.</summary>
    public int targetAttack;
}

public sealed class MageSkillController : CastSkillController
{
    public readonly SkillFireSpiritDamageMagic damageSkillFireSpirit = new();
    public readonly SkillDamageMagic damageSkillEarthSpirit = new(), damageSkillWindSpirit = new(), damageSkillBlackHole = new(),
        damageSkillChaos = new();

    protected override bool CanPlay(SkillTypeName type) => type is >= FireSpirit and <= Chaos;

    protected override float LoadDamage(SkillDataInGame skill)
    {
        var data = ObjectDataManager.Instance;
        // What strikes again and again takes less of the passive magic along.
        var (sent, share) = skill.TypeName switch
        {
            FireSpirit => (damageSkillFireSpirit, data.statsSkillFireSpirit.reduceDamage),
            WindSpirit => (damageSkillWindSpirit, data.statsSkillWindSpirit.reduceDamage),
            BlackHole => (damageSkillBlackHole, data.statsSkillBlackHole.reduceDamage),
            EarthSpirit => (damageSkillEarthSpirit, 1),
            _ => (damageSkillChaos, 1f),
        };
        // Only a FireSpirit changes the count; other skills leave the last one standing.
        damageSkillFireSpirit.targetAttack = skill.TypeName == FireSpirit
            ? skill.DataLevel.targetAttack
            : damageSkillFireSpirit.targetAttack;
        // With skill damage 200, passive magic 50 and a share of 0.4, the sum is 220, which
        // MultiDamage then scales before AtCast.
        return sent.MagicDamage = AtCast(MultiDamage() * (GetSkillDamage(skill) + GetPassiveMagicDamage() * share));
    }

    protected override void Play(SkillDataInGame skill, SkillActive design)
    {
        if (skill.TypeName == WindSpirit) PlaySkillWindSpirit(design);
        else control.skeletonController?.SetAnimation(Tracks.Acts, design.NameAnimChar, false);
    }

    /// <summary>She stands in it until it is over.</summary>
    void PlaySkillWindSpirit(SkillActive design)
    {
        control.isControl = false;
        control.isSkillLoop = true;
        nameSkillFinish = design.NameAnimCharEnd;
        control.skeletonController?.SetAnimation(Tracks.Acts, design.NameAnimCharStart, false);
        control.skeletonController?.AddAnimation(Tracks.Acts, design.NameAnimCharLoop, true);
        // The looped clip has no end of its own, so this timer ends the skill.
        After(ObjectDataManager.Instance.statsSkillWindSpirit.duration, EndLoop);
    }

    public override void UpdateSkill() { }

    public override void EndLoop()
    {
        GiveBack();
        base.EndLoop();
    }

    public override void Release()
    {
        GiveBack();
        base.Release();
    }

    void GiveBack()
    {
        // An early end must drop the timer, or it would still fire and could cut short a later
        // cast.
        Cancel(EndLoop);
        // Control goes back only if the loop took it; other skills pass through here untouched.
        if (control.isSkillLoop) control.TakeControlBack();
    }
}
