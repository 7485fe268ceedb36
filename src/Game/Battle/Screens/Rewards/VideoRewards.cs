namespace Game;

/// <summary>
/// What a video will pay for once its window is there. Until then its button stays away, whatever videos there are:
/// whoever builds one finds its places by its name here.
/// </summary>
public static class VideoRewards
{
    /// <summary>At the end of a battle: `ManagerModeBase.OnClickGift` has to open it.</summary>
    public static bool HasGift => IsBuilt("UI/GamePlay/Bonus") && AdsManager.Instance.HaveAds();

    /// <summary>For a stage: `ControlRequestMap.StartGameWithVideo` has to show it before the fight.</summary>
    public static bool HasPowerUp => IsBuilt($"UI/{TypeWindowInMainMenu.BonusPVE}") && AdsManager.Instance.HaveAds();

    static bool IsBuilt(string window) => Assets.Get<SceneObject>(window) != null;
}
