namespace Game;

public sealed partial class SceneMainMenu
{
    public LoginGameService loginGameServices = null!;

    static void TakeWaitingGifts() => WaitingCodes.HandOver();

    /// <summary>Players without an account make one first.</summary>
    public void TryOpenLeaderboardUi() => loginGameServices.Login(SocialManager.Instance.ShowLeaderboard);

    /// <summary>The games service lists achievements, too.</summary>
    public static bool HasAchievementUi => !IsNull && SocialManager.Instance.HasAchievements;

    public void TryOpenAchievementUi() => loginGameServices.Login(AchievementServer.ShowAchievementUI);
}
