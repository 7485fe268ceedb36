namespace Game;

/// <summary>All skills of the game.</summary>
[Table("Skill/SkillCollection")]
public sealed class SkillCollection : ITable
{
    Dictionary<SkillTypeName, Skill>? _skillDict;

    public List<Skill> ListSkill { get; private set; } = [];

    public Dictionary<SkillTypeName, Skill> SkillDict => _skillDict ??= ConfigureSkills(ListSkill);

    public bool Contains(SkillTypeName type) => SkillDict.ContainsKey(type);

    /// <summary>An unknown one is said in the log and gives an empty skill.</summary>
    public Skill GetSkill(SkillTypeName type)
    {
        if (SkillDict.TryGetValue(type, out var skill)) return skill;
        Log.Error("Can't find type Skill");
        return new();
    }

    public T? GetSkill<T>(SkillTypeName type) where T : Skill => GetSkill(type) as T;

    static Dictionary<SkillTypeName, Skill> ConfigureSkills(List<Skill> list)
    {
        var skills = new Dictionary<SkillTypeName, Skill>();
        UtilityGame.ForEachEnum<SkillTypeName>(type =>
        {
            if (type == SkillTypeName.None) return;
            if (list.Find(skill => skill.TypeName == type) is { } skill) skills.Add(type, skill);
            else Log.Error("Skill is not exist man");
        });
        return skills;
    }

    /// <summary>One text a skill, in the order of the list; a skill without a text keeps its rows.</summary>
    public void LoadDataSkill(IReadOnlyList<TextAsset?> levels)
    {
        for (var i = 0; i < ListSkill.Count; i++)
            if (levels[i] is { } text) ListSkill[i].DataLevel = CSVReader.ReadRows(text, DataSkillLevel.Of);
    }

    void ITable.Load(TableTexts texts)
    {
        ListSkill = CSVReader.ReadRows(texts.Main, Define);
        LoadDataSkill([.. ListSkill.Select(skill => texts[skill.TypeName.ToString()])]);
    }

    static Skill Define(TableRow row) =>
        row.Enum<SkillType>("type") == SkillType.Active ? row.Record<SkillActive>() : row.Record<SkillPassive>();
}
