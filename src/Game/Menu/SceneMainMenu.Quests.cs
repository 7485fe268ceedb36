namespace Game;

public sealed partial class SceneMainMenu
{
    bool _isCanRewardDaAchievement;

    /// <summary>An achievement can be claimed. Once true it stays so until one is.</summary>
    public bool isCanRewardDaAchievement
    {
        get => _isCanRewardDaAchievement |=
            AchievementManager.GetListAchievementCurrent().Exists(static row => row.IsCanReward);
        set => _isCanRewardDaAchievement = value;
    }
}
