namespace Game;

public sealed partial class SceneMainMenu
{
    public LoginGameService loginGameServices = null!;

    static void TakeWaitingGifts() => WaitingCodes.HandOver();

    /// <summary>Players without an account make one first.</summary>
    public void TryOpenLeaderboardUi() => loginGameServices.Login(SocialManager.Instance.ShowLeaderboard);
}
