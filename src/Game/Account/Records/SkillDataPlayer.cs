/*
 * Keeps one learned skill of a hero as stored fields, with a selection flag that counts only while
 * a way is chosen.
 */
namespace Game;

/// <summary>One skill that a hero has learned.</summary>
[Short("i=indexSkill l=level s=indexSelectLineSkill e=isEquip si=isSelectIndex")]
public sealed class SkillDataPlayer
{
    public int indexSkill;
    public int level;
    /// <summary>The way chosen from here on; 0 for none.</summary>
    public int indexSelectLineSkill;
    public bool isEquip;
    [Stored] bool isSelectIndex;

    public SkillDataPlayer() { }

    public SkillDataPlayer(int indexSkill, int level, int indexSelectLineSkill, bool isEquip, bool isSelectIndex) =>
        (this.indexSkill, this.level, this.indexSelectLineSkill, this.isEquip, this.isSelectIndex) =
            (indexSkill, level, indexSelectLineSkill, isEquip, isSelectIndex);

    public bool IsSelectIndex
    {
        // With indexSelectLineSkill 0 this reads false even if true was set; the stored flag
        // stays, and shows again once a way is chosen.
        get => indexSelectLineSkill != 0 && isSelectIndex;
        set => isSelectIndex = value;
    }
}
