/// <summary>What opens over a paused fight.</summary>
static class PauseLooks
{
    [Look("pause-settings")]
    static Image Settings()
    {
        var game = CampaignStage.Enter(0, 0, 1);
        ManagerModeBase.Instance.PauseGame();
        game.Run(0.5);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting);
        game.Run(0.5);
        return game.CaptureAndEnd(1280, 720);
    }
}
