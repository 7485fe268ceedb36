namespace Game;

/// <summary>
/// The skills of heroes who shoot or conjure. Each cast begins alike and then plays in its own way: shots and spirits
/// carry damage of their own, which is settled here and kept until the next cast.
/// </summary>
public abstract class CastSkillController : SkillController
{
    public override void UseSkillIndex(int index)
    {
        if (Castable(index) is not { SkillBase: { } design } skill) return;
        Begin(index, skill, design);
        control.attackMagic = LoadDamage(skill);
        control.ShowHitBox(true);
        if (control.skeletonController is { } skeleton)
        {
            skeleton.ClearTrack(Tracks.Ground);
            skeleton.ClearTrack(Tracks.Acts);
            skeleton.SetAnimIdle();
        }
        Play(skill, design);
        CountUse(skill);
    }

    /// <summary>Settles the damage of all that the skill sends out; the answer is that of the hero's own hit box.</summary>
    protected abstract float LoadDamage(SkillDataInGame skill);

    /// <summary>By chance a cast counts several times, and says so.</summary>
    protected float MultiDamage()
    {
        if (control.statPlayer.rateMultiMagicDamage is not { Enable: true } luck || RandNumber.Random01() >= luck.Rate) return 1;
        ManagerModeBase.Instance?.SetTextMultiDamage(control.LostHpPlace, luck.Multiplier);
        return luck.Multiplier;
    }

    /// <summary>The part that is seen.</summary>
    protected abstract void Play(SkillDataInGame skill, SkillActive design);
}
