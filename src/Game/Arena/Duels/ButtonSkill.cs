/*
 * Shows a skill's icon and level and keeps both from the last SetSekill, so that a press can
 * describe that skill at that level.
 */
namespace Game;

/// <summary>A skill of another hero. A press explains it at his level.</summary>
public sealed class ButtonSkill : Component
{
    public Picture icon = null!;
    public Label levelSkillText = null!;

    Skill? skill;
    int levelSkill;

    public void SetSekill(int heroId, int skillIndex, int levelSkill)
    {
        this.levelSkill = levelSkill;
        skill = ObjectDataManager.Instance.GetSkill<Skill>(heroId, skillIndex);
        icon.Sprite = skill?.SpriteName ?? "";
        levelSkillText.Text = $"{levelSkill}/{UtilityGame.MAX_SKILL_LEVEL}";
    }

    public void OnClick()
    {
        // Before SetSekill, or when the lookup found no skill, a press does nothing.
        if (skill == null) return;
        var told = ObjectDataManager.Instance.GetDescription(skill, levelSkill, isLock: false) ?? skill.Description;
        PopupManager.Instance.OpenNotification(skill.Name, $"[9DF27A]{NumberText.LevelOf(levelSkill, UtilityGame.MAX_SKILL_LEVEL)}[-]\n{told}");
    }
}
