namespace Game;

/// One skill of a hero in a battle.
public sealed class SkillDataInGame(int skillIndex, int skillId, SkillTypeName typeName, DataSkillLevel dataLevel)
{
    /// Its place in the skill tree.
    public int SkillIndex => skillIndex;
    /// Counts its uses, and tells the automatic player what it is good for.
    public int SkillId => skillId;
    public SkillTypeName TypeName => typeName;
    public DataSkillLevel DataLevel => dataLevel;

    /// Passive skills keep 0.
    public int Level { get; init; }
    public SkillActive? SkillBase { get; init; }

    /// Game time of the last use. A battle begins with every skill ready.
    public double UsedTime { get; set; } = -dataLevel.timeCoolDown;

    public bool IsReady => Clock.Game > UsedTime + dataLevel.timeCoolDown;

    public override string ToString() => $"[{skillIndex} {skillId} {typeName}]";
}
