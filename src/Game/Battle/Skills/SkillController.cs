using System.Globalization;

namespace Game;

/// <summary>
/// The skills that a hero has brought into a battle: whether they are ready, how they start and how they end.
/// Each kind of hero has its own runner.
/// </summary>
public abstract partial class SkillController : Component
{
    public enum StatusAnimState { Start, Finish }

    public PlayerController control { get; private set; } = null!;

    /// <summary>Whether the clips of the last skill still run.</summary>
    public StatusAnimState stateAnimSkill;

    /// <summary>What was asked for last, also when it was refused.</summary>
    public SkillDataInGame? currentSkillActive;

    /// <summary>When a skill that goes on for a while began, how long it does, and the clip that ends it.</summary>
    protected double timeCountSkill;
    protected float timeSkillMoveTo;
    protected string nameSkillFinish = "";

    /// <summary>The running skill leaves images of the hero behind.</summary>
    protected bool isGhostSkill;

    public static SkillController GetInstance(PlayerController hero)
    {
        var skills = hero.Object.Add(hero.MakeSkills());
        skills.Init(hero);
        return skills;
    }

    public void Init(PlayerController hero) => control = hero;

    /// <summary>Casts one of the skills 0 to 2, if that may be.</summary>
    public abstract void UseSkillIndex(int index);

    /// <summary>What its clips and effects are made for.</summary>
    protected abstract bool CanPlay(SkillTypeName type);

    /// <summary>What the automatic player asks before it presses a button.</summary>
    public bool CanUseSkill(int index) => control is { isAttack: false, isSkill: false } && GetSkill(index) is { IsReady: true };

    /// <summary>Nor must it wait for the ground. A god comes anywhere.</summary>
    public bool CanBegin(int index) => CanUseSkill(index)
        && (control.grounded || index == UseSkill.Ultimate || GetSkill(index) is { SkillBase.IsAttackInAir: true });

    /// <summary>The skill of that button, if it may be cast now.</summary>
    protected SkillDataInGame? Castable(int index)
    {
        currentSkillActive = GetSkill(index);
        if (currentSkillActive is not { SkillBase: { } design, IsReady: true } skill || !control.grounded && !design.IsAttackInAir)
            return null;
        if (CanPlay(skill.TypeName)) return skill;
        Log.Info($"Skill is not exist: {skill.TypeName}");
        return null;
    }

    protected void StartCoolDown(int index, SkillDataInGame skill)
    {
        skill.UsedTime = Clock.Game;
        if (!control.isEnemy) ManagerModeBase.Instance?.SetCoolDownSkill(index, skill.DataLevel.timeCoolDown);
    }

    /// <summary>It cools down from now on, and the hero has his hands full.</summary>
    protected void Begin(int index, SkillDataInGame skill, SkillActive design)
    {
        control.inputHandler.TurnFor(InputHandler.skillNames[index]);
        StartCoolDown(index, skill);
        stateAnimSkill = StatusAnimState.Start;
        control.isSkill = true;
        control.isAttack = true;
        control.isSkillLoop = false;
        control.skillIndexUsed = index;
        control.isDamageFall = design.IsFallAll;
    }

    protected void CountUse(SkillDataInGame skill)
    {
        if (!control.isEnemy && !Hub.isTryingHero)
            GameCounter.Instance.AddUsedSkillTime(skill.SkillId.ToString(CultureInfo.InvariantCulture), 1);
    }

    /// <summary>Each frame of a skill that goes on for a while.</summary>
    public virtual void UpdateSkill()
    {
        if (Clock.Game > timeCountSkill + timeSkillMoveTo) EndLoop();
    }

    /// <summary>On to the clip that ends it.</summary>
    public virtual void EndLoop()
    {
        control.isSkillLoop = false;
        if (nameSkillFinish != "") control.skeletonController?.SetAnimation(Tracks.Acts, nameSkillFinish, false);
    }

    /// <summary>The battle is over: what lasts comes to its end.</summary>
    public virtual void Finish()
    {
        if (control.isSkillLoop) EndLoop();
    }

    /// <summary>A clip on the track of attacks is over while a skill runs.</summary>
    public void EndAnimation(TrackEntry entry)
    {
        if (stateAnimSkill == StatusAnimState.Finish || control.isSkillLoop) return;
        Release();
        if (!entry.Loop && !entry.Followed) control.skeletonAnimation?.Clear(entry);
    }

    /// <summary>Gives the hero back to the player, however the skill has ended.</summary>
    public virtual void Release()
    {
        stateAnimSkill = StatusAnimState.Finish;
        if (isGhostSkill) control.EndGhost();
        isGhostSkill = false;
        control.SetSpeed(SpeedType.DefaultSpeed, 0);
        control.isSkill = control.isSkillLoop = control.isDamageFall = false;
    }
}
