/*
 * Gives the menu its reasons for dots as parameterless static methods that answer a bool. Dots
 * gathers the methods that carry the Dot attribute, turns each into a Func<bool> and groups them
 * by window, so a new reason needs only the attribute and that same shape. A window may have
 * several reasons, as ArenaMode has three, and each stands on its own. The answers are read from
 * the game's present state at each call, and nothing is kept here.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Dots for quests, the daily gift, the journey, gear, skills and modes.</summary>
public static class MenuDots
{
    static ModeManager Modes => ModeManager.Instance;
    static UserNewJourneyData Journey => Hub.dataAccount!.dataEventNewJourney;

    [Dot(DailyQuestAchievement)]
    public static bool QuestIsDone() => Hub.questManager!.IsCanRewardDailyQuest(DailyQuestType.Normal);

    [Dot(DailyQuestAchievement)]
    public static bool AchievementIsDone() => SceneMainMenu.Instance.isCanRewardDaAchievement;

    [Dot(Event)]
    public static bool DailyGiftWaits() => DynamicDataLoader.Instance.remoteConfigValue.EnableFeatureStarterGift && !Hub.IsCollectedDailyReward();

    /// <summary>
    /// An invalid event ends the check before the rest is read. After that one reason is enough:
    /// today's notice not yet given, a quest reward to take, or a step that can be opened.
    /// </summary>
    [Dot(NewJourneyPopup)]
    static bool JourneyHasNews() => Journey.isValidEvent
        && (!Hub.managerFeatureMain.dataDaiLyResetOnDay.wasNotiEventNewJourney
            || Hub.questManager!.IsCanRewardDailyQuest(DailyQuestType.NewJourney)
            || ObjectDataManager.Instance.dataNewJourney.accumulateDatas.Exists(Journey.CanOpen));

    [Dot(Update)]
    static bool GearCanBeRaised() => !MainMenuController.IsNull && MainMenuController.Instance.CanUpdateEquipment();

    [Dot(TypeWindowInMainMenu.Skill)]
    static bool SkillCanBeRaised() => !MainMenuController.IsNull && MainMenuController.Instance.CanUpdateSkill();

    /// <summary>
    /// The pattern on the player's record also fails when there is no record, so the dot stays off
    /// until a hero's data is there.
    /// </summary>
    [Dot(Mode)]
    static bool SurvivalIsNew() =>
        Hub.currentDataPlayer is { isPlayedServival: false } && Modes is { CanPlaySurvivalMode: true, CanUnlockSurvivalMode: true };

    [Dot(ArenaMode)]
    static bool ArenaIsNew() =>
        Built.Has(PVPMainMenu) && Hub.currentDataPlayer is { isPlayedPVP: false } && Modes is { CanPlayPVPMode: true, CanUnlockPVPMode: true };

    [Dot(ArenaMode)]
    static bool LadderIsNew() =>
        Built.Has(Ladder) && Hub.currentDataPlayer is { isPlayedLadder: false } && Modes is { CanPlayLadder: true, CanUnlockLadder: true };

    [Dot(ArenaMode)]
    static bool DuelIsNew() =>
        Built.Has(DuelMode) && Hub.currentDataPlayer is { isPlayedDuel: false } && Modes is { CanPlayDuelMode: true, CanUnlockDuelMode: true };
}
