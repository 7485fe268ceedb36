/// <summary>What opens over a paused fight.</summary>
static class PauseLooks
{
    /// <summary>The switches for automatic play in a fight, below a trinket, and beside a line about something new.</summary>
    [Look("auto-play")]
    static Headless Playing()
    {
        var game = CampaignStage.Enter(0, 5, 5);
        ControlUIModeBase.controls!.EnableAutoMode();
        ControlUIModeBase.controls.controlUIBonusIcon.SetAccessory([2, 0]);
        Hub.SetAutoAttack(TypeMode.PVEMode, true);
        game.RunUntil(static () => Scenes.Find<FirstMeetings>()!.line.Shown);
        game.Run(1.5);
        return game;
    }

    /// <summary>With the switches for automatic play.</summary>
    [Look("pause-auto")]
    static Headless Automatic()
    {
        var game = CampaignStage.Enter(0, 0, 1);
        ControlUIModeBase.controls!.EnableAutoMode();
        ManagerModeBase.Instance.PauseGame();
        game.Run(0.5);
        return game;
    }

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
