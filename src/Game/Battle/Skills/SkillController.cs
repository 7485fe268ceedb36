using System.Globalization;

namespace Game;

/// The skills that a hero has brought into a battle: whether they are ready, how they start and how they end.
/// Each kind of hero has its own runner.
public abstract partial class SkillController : Component
{
    public enum StatusAnimState { Start, Finish }

    public PlayerController control { get; private set; } = null!;

    /// Whether the clips of the last skill still run.
    public StatusAnimState stateAnimSkill;

    /// What was asked for last, also when it was refused.
    public SkillDataInGame? currentSkillActive;

    /// When a skill that goes on for a while began, how long it does, and the clip that ends it.
    protected double timeCountSkill;
    protected float timeSkillMoveTo;
    protected string nameSkillFinish = "";

    /// The running skill leaves images of the hero behind.
    protected bool isGhostSkill;

    public static SkillController GetInstance(PlayerController hero)
    {
        var skills = hero.Object.Add(hero.MakeSkills());
        skills.Init(hero);
        return skills;
    }

    public void Init(PlayerController hero) => control = hero;

    /// Casts one of the skills 0 to 2, if that may be.
    public abstract void UseSkillIndex(int index);

    /// What its clips and effects are made for.
    protected abstract bool CanPlay(SkillTypeName type);

    /// What the automatic player asks before it presses a button.
    public bool CanUseSkill(int index) => control is { isAttack: false, isSkill: false } && GetSkill(index) is { IsReady: true };

    /// The skill of that button, if it may be cast now.
    protected SkillDataInGame? Castable(int index)
    {
        currentSkillActive = GetSkill(index);
        if (currentSkillActive is not { SkillBase: { } design, IsReady: true } skill || !control.grounded && !design.IsAttackInAir) return null;
        if (CanPlay(skill.TypeName)) return skill;
        Log.Info($"Skill is not exist: {skill.TypeName}");
        return null;
    }

    protected void StartCoolDown(int index, SkillDataInGame skill)
    {
        skill.UsedTime = Clock.Game;
        if (!control.isEnemy) ManagerModeBase.Instance?.SetCoolDownSkill(index, skill.DataLevel.timeCoolDown);
    }

    protected void CountUse(SkillDataInGame skill)
    {
        if (!control.isEnemy && !GameManager.Instance.isTryingHero)
            GameCounter.Instance.AddUsedSkillTime(skill.SkillId.ToString(CultureInfo.InvariantCulture), 1);
    }

    /// Each frame of a skill that goes on for a while.
    public virtual void UpdateSkill()
    {
        if (Clock.Game > timeCountSkill + timeSkillMoveTo) EndLoop();
    }

    /// On to the clip that ends it.
    public virtual void EndLoop()
    {
        control.isSkillLoop = false;
        if (nameSkillFinish != "") control.skeletonController?.SetAnimation(1, nameSkillFinish, false);
    }

    /// The battle is over: what lasts comes to its end.
    public virtual void Finish()
    {
        if (control.isSkillLoop) EndLoop();
    }

    /// A clip on the track of attacks is over while a skill runs.
    public void EndAnimation(TrackEntry entry)
    {
        if (stateAnimSkill == StatusAnimState.Finish || control.isSkillLoop) return;
        Release();
        if (!entry.Loop && !entry.Followed) control.skeletonAnimation?.Clear(entry);
    }

    /// Gives the hero back to the player, however the skill has ended.
    public virtual void Release()
    {
        stateAnimSkill = StatusAnimState.Finish;
        if (isGhostSkill) control.EndGhost();
        isGhostSkill = false;
        control.SetSpeed(SpeedType.DefaultSpeed, 0);
        control.isSkill = control.isSkillLoop = control.isDamageFall = false;
    }
}
