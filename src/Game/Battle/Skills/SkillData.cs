namespace Game;

/// One node of a hero's skill tree.
public sealed class SkillData
{
    public string name = "";
    public SkillTypeName typeName;
    public int skillIndex;
    /// Counts uses, and tells the automatic player what the skill is good for.
    public int skillId;
    public TypeSkill type;
    /// The nodes that this one opens.
    public int[] connectSkillIndex = [];
    /// The nodes that come before it.
    public int[] preConnectSkillIndex = [];
}
