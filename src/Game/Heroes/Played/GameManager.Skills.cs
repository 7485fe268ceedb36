using static Game.UtilityGame;

namespace Game;

/// <summary>Skills whose chain is broken are taken back, and paid back.</summary>
public partial class GameManager
{
    /// <summary>The main menu says so, once.</summary>
    public bool isResetSkill;
    public int goldRefund;

    public void ResetAllSkill()
    {
        currentDataPlayer?.skillData.Clear();
        if (!MainMenuController.IsNull) MainMenuController.Instance.InitSkillPlayers();
    }

    public void ResetListSkillData()
    {
        if (currentDataPlayer is not { skillData: { Count: > 0 } skills }) return;
        isResetSkill = IsNeedResetSkill(skills);
        if (!isResetSkill) return;
        goldRefund = (int)Math.Min(
            skills.Where(skill => skill.isEquip).Sum(skill => (long)GetGoldRefundForSkill(skill.indexSkill)),
            int.MaxValue);
        skills.Clear();
        Ledger.AddResource(
            TypeResources.Resources, (int)TypeResourcesValue.Gold, goldRefund, ItemSources.ResetSkill, "", isBuy: false);
    }

    /// <summary>True for a broken chain: each learned skill must be the one that the skill before it names.</summary>
    public bool IsNeedResetSkill(List<SkillDataPlayer> skills)
    {
        var expected = skills[0].indexSelectLineSkill;
        foreach (var skill in skills.Skip(1).Where(skill => skill.isEquip))
        {
            if (skill.indexSkill != expected)
            {
                Log.Info("Something is not good");
                return true;
            }
            expected = skill.indexSelectLineSkill;
        }
        return false;
    }

    /// <summary>The gold that went into its levels.</summary>
    public int GetGoldRefundForSkill(int skillIndex)
    {
        if (currentDataPlayer?.skillData.Find(skill => skill.indexSkill == skillIndex) is not { } skill)
        {
            Log.Error($"Skill cant find: {skillIndex}");
            return 0;
        }
        var gold = 0L;
        if (skillIndex < MAX_SKILL)
            for (var level = 0; level < Math.Min(skill.level, MAX_SKILL_LEVEL); level++)
                gold += ObjectDataManager.Instance.GetTier(skillIndex, level).goldUpgrade;
        return (int)Math.Min(gold, int.MaxValue);
    }
}
