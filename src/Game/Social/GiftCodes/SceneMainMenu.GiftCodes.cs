namespace Game;

public sealed partial class SceneMainMenu
{
    /// <summary>Asks the server once a run whether the page for gift codes is locked. The costumes that it hands out come all the same.</summary>
    static void SetLockIos()
    {
        if (UtilityGame.lockIos != UtilityGame.NotAsked) return;
        UtilityGame.lockIos = ServerManager.NoAnswer;
        ServerManager.Instance.GetLockIos(static answer =>
        {
            UtilityGame.lockIos = answer;
            if (UtilityGame.IsLocked) PaidCostumes.Give();
        });
    }
}
