/*
 * Turns a flat list of numbers into the hero's active and passive skills. SetSkill empties both
 * lists and hands each pair to Learn, which finds the tree node, then the skill, then the row for
 * its level. Active skills are numbered by the order in which they are learned, and GetSkill finds
 * them by that number.
 */
namespace Game;

public abstract partial class SkillController
{
    const int Codes = 100;

    /// <summary>By button; the last one is the ultimate.</summary>
    public List<SkillDataInGame> ListSkillActive { get; } = [];
    public List<SkillDataInGame> ListSkillPassive { get; } = [];

    public int numberSkillActives => ListSkillActive.Count;

    /// <summary>
    /// The cast makes a negative index huge, so one comparison guards both ends: -1 gives null.
    /// </summary>
    public SkillDataInGame? GetSkill(int index) => (uint)index < ListSkillActive.Count ? ListSkillActive[index] : null;

    public int GetSkillIndex(int id) => ListSkillActive.FindIndex(skill => skill.SkillId == id);

    /// <summary>Pairs: place in the tree × 100, then the level.</summary>
    public void SetSkill(List<int> pairs)
    {
        ListSkillActive.Clear();
        ListSkillPassive.Clear();
        // A last number without a partner is left out.
        for (var i = 0; i + 1 < pairs.Count; i += 2)
        {
            // Whole division: 205 gives place 2.
            var index = pairs[i] / Codes;
            if (index < UtilityGame.MAX_SKILL) Learn(index, pairs[i + 1]);
        }
    }

    void Learn(int index, int level)
    {
        var data = ObjectDataManager.Instance;
        var node = data.GetSkillData(control.id, index);
        var skill = data.skillCollection.GetSkill(node.typeName);
        if (skill.Type is not (SkillType.Active or SkillType.Passive))
        {
            Log.Error($"Type Skill is not define: {skill.Type}");
            return;
        }
        if (skill.DataLevel is not { Count: > 0 } rows) return;
        // With 5 rows, level 7 takes row 4, while Level below still keeps 7.
        var row = rows[Math.Clamp(level, 0, rows.Count - 1)];
        if (skill.Type == SkillType.Passive) ListSkillPassive.Add(new(index, node.skillId, skill.TypeName, row));
        else ListSkillActive.Add(new(index, node.skillId, skill.TypeName, row) { Level = level, SkillBase = skill as SkillActive });
    }
}
