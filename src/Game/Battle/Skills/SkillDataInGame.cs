namespace Game;

/// <summary>One skill of a hero in a battle.</summary>
public sealed class SkillDataInGame(int skillIndex, int skillId, SkillTypeName typeName, DataSkillLevel dataLevel)
{
    /// <summary>Counts its uses, and tells the automatic player what it is good for.</summary>
    public int SkillId => skillId;
    public SkillTypeName TypeName => typeName;
    public DataSkillLevel DataLevel => dataLevel;

    /// <summary>Passive skills keep 0.</summary>
    public int Level { get; init; }
    public SkillActive? SkillBase { get; init; }

    /// <summary>Game time of the last use. A battle begins with every skill ready.</summary>
    public double UsedTime { get; set; } = -dataLevel.timeCoolDown;

    public bool IsReady => Clock.Game > UsedTime + dataLevel.timeCoolDown;

    public override string ToString() => $"[{skillIndex} {skillId} {typeName}]";
}
