/*
 * Writes a changed level into the current hero's skillData and marks on the parents which child
 * was taken. OnLevelUp calls it before Refresh, so listeners of updateUI already find the new
 * ways.
 */
namespace Game;

/// <summary>Each change of a level is written to the hero's record.</summary>
public sealed partial class SkillPlayer
{
    public void UpdateSkillDataPlayer()
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        if (hero.skillData.Find(skill => skill.indexSkill == SkillIndex) is { } known) (known.level, known.isEquip) = (Level.Lv, true);
        else
        {
            IsEquip = true;
            Add(hero, new(SkillIndex, Level.Lv, 0, isEquip: true, isSelectIndex: false));
        }
        // With parents 2 and 3, raising skill 4 makes both point to 4.
        foreach (var parent in Data.preConnectSkillIndex) UpdateNoteData(parent, SkillIndex);
    }

    /// <summary>The child raised last is the way that its parents have taken.</summary>
    public void UpdateNoteData(int idSkillP, int idSkillC)
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        var parent = tree[idSkillP];
        parent.IndexSelectLineSkill = idSkillC;
        parent.IsSelectIndex = true;
        // A parent without a record gets one just to keep the way; ForgetRecord removes it again
        // if that parent isn't learned.
        if (hero.skillData.Find(skill => skill.indexSkill == idSkillP) is { } known)
            (known.indexSelectLineSkill, known.IsSelectIndex) = (idSkillC, true);
        else Add(hero, new(idSkillP, parent.Level.Lv, idSkillC, parent.IsEquip, isSelectIndex: true));
    }

    static void Add(DataPlayer hero, SkillDataPlayer record)
    {
        hero.skillData.Add(record);
        hero.SortSkillData();
    }
}
