using static Game.AchievementType;

namespace Game;

/// <summary>What the player has achieved, and what it pays.</summary>
public partial class AchievementManager : SingletonMonoDontDestroy<AchievementManager>
{
    static List<AchievementCsv> All => ObjectDataManager.Instance.dataAchievement.listAchievement;

    /// <summary>The next one of each kind, or its last when all are claimed.</summary>
    public static List<AchievementCsv> GetListAchievementCurrent() =>
    [
        .. All.Where(row => row.type is not (GoodGambler or UnluckyMan))
            .Where(row => !row.IsRewarded || row.isLastOfType)
            .DistinctBy(row => row.type),
    ];

    /// <summary>Marks it and pays for it, in one step. False when there is nothing to take.</summary>
    public bool ClaimAchievement(int id)
    {
        if (All.Find(row => row.id == id) is not { IsCanReward: true } achieved) return false;
        if (!Ledger.AddResource(achieved.reward, ItemSources.Achievement, $"{id}", isBuy: false)) return false;
        Hub.dataAccount!.achievementData.Claim(achieved.idString);
        BaseTracking.Instance.firebase.UnlockAchievement(achieved.idString);
        BaseTracking.Instance.facebook.UnlockAchievement(id, achieved.idString);
        SceneMainMenu.Instance.isCanRewardDaAchievement = false;
        this.PostEvent(EventID.UpdateAchievementProcess);
        return true;
    }
}
