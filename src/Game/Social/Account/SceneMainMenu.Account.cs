namespace Game;

public sealed partial class SceneMainMenu
{
    public LoginGameService loginGameServices = null!;

    static void TakeWaitingGifts() => WaitingCodes.HandOver();

    /// <summary>Whoever has no account makes one first.</summary>
    public void TryOpenLeaderboardUi() => loginGameServices.Login(SocialManager.Instance.ShowLeaderboard);
}
