/*
 * Decides for four lessons of the main menu whether they are still needed and when they may begin.
 * The base class drops a lesson once IsKnown holds, and otherwise starts it only when IsDue holds
 * too. Both are worked out anew at each look.
 */
namespace Game;

public sealed class TutorialUpgradeItem : MenuLesson
{
    /// <summary>
    /// One piece above 0 is enough, and so is a hero level above 20.
    /// </summary>
    protected override bool IsKnown =>
        IsOldHand || Hub.GetCurrDataPlayerCreated() is { LvWeapon: > 0 } or { LvArmor: > 0 } or { LvRing: > 0 } or { LvVong: > 0 };

    protected override bool IsDue => Level > 0 && MainMenuController.Instance.CanUpdateEquipment();
}

/// <summary>Raises the second skill, as every hero has the first one.</summary>
public sealed class TutorialUpgradeSkill : MenuLesson
{
    /// <summary>
    /// Both count from 0, so 4 is the fifth level.
    /// </summary>
    const int Second = 1, FromLevel = 4;

    protected override bool IsKnown => IsOldHand || MainMenuController.Instance.ListSkillPlayer[Second].Level.Lv > 0;

    protected override bool IsDue => Level >= FromLevel && MainMenuController.Instance.CheckGoldUpdateSkill(Second);
}

/// <summary>Comes once the first quest was done on the way.</summary>
public sealed class TutorialDailyQuest : MenuLesson
{
    /// <summary>
    /// The hero's level doesn't count here, so an old hand without a claimed quest can still get
    /// the lesson.
    /// </summary>
    protected override bool IsKnown => Hub.dataAccount!.questData.allQuestState.Exists(static quest => quest.wasClaim);

    protected override bool IsDue => Hub.questManager!.IsCanRewardDailyQuest(DailyQuestType.Normal);
}

public sealed class TutorialAchievement : MenuLesson
{
    protected override bool IsKnown => IsOldHand || Hub.dataAccount!.achievementData.claimed.Count > 0;

    protected override bool IsDue => SceneMainMenu.Instance.isCanRewardDaAchievement;
}
