namespace Game;

/// The skills that a hero has brought into a battle. This one has none; each kind of hero has its own.
public class SkillController : Component
{
    public PlayerController control { get; private set; } = null!;

    /// By slot; the last one is the ultimate.
    public List<SkillDataInGame> ListSkillActive { get; } = [];
    public List<SkillDataInGame> ListSkillPassive { get; } = [];

    public static SkillController GetInstance(PlayerController hero)
    {
        var skills = hero.Object.Add(new SkillController());
        skills.Init(hero);
        return skills;
    }

    public void Init(PlayerController hero) => control = hero;

    /// Pairs: place in the tree × 100, then the level.
    public virtual void SetSkill(List<int> pairs) { }

    public SkillDataInGame? GetSkill(int index) => (uint)index < ListSkillActive.Count ? ListSkillActive[index] : null;

    public virtual void UseSkillIndex(int index) { }
    public virtual void UseUltiSkill() { }

    /// Each frame of a skill that goes on for a while.
    public virtual void UpdateSkill() { }

    /// A clip on the track of attacks is over while a skill runs.
    public virtual void EndAnimation(TrackEntry entry) { }

    public virtual void GetDamageSkillPassive(ref DamageAttack hit) { }
    public virtual void SetPassiveSpikeArmor(BaseCharacterController attacker) { }
}

/// One skill of a hero in a battle.
public sealed class SkillDataInGame(int skillIndex, int skillId, SkillTypeName typeName, DataSkillLevel dataLevel)
{
    public int SkillIndex => skillIndex;
    public int SkillId => skillId;
    public SkillTypeName TypeName => typeName;
    public DataSkillLevel DataLevel => dataLevel;
    public int Level { get; init; }
    public SkillActive? SkillBase { get; init; }
    /// Game time of the last use.
    public double UsedTime { get; set; }
}
