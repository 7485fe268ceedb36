namespace Game;

/// <summary>One node of a hero's skill tree.</summary>
public sealed class SkillData
{
    public string name = "";
    public SkillTypeName typeName;
    public int skillIndex;
    /// <summary>Counts uses, and tells the automatic player what the skill is good for.</summary>
    public int skillId;
    public TypeSkill type;
    /// <summary>The nodes that this one opens.</summary>
    public int[] connectSkillIndex = [];
    /// <summary>The nodes that come before it.</summary>
    public int[] preConnectSkillIndex = [];
}
