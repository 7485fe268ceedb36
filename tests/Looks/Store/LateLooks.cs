/// <summary>What the player hears when the game has ended at a bad moment.</summary>
static class LateLooks
{
    /// <summary>
    /// Player 0 is chosen between two loads of the menu, so only the second one belongs to him. The
    /// gift and the survival run are noted before Kill, so that this later start can find them.
    /// </summary>
    [Look("given-back")]
    static Image GivenBack()
    {
        var game = MainMenuLooks.Start(20, level: 31);
        AwaitedGift.Note(new(TypeResourcesValue.Gold, 1200), "", "");
        SurvivalTurns.Begin(5, [true, false, false, false]);
        game.Kill();
        game.Load("mainMenu");
        Hub.Init();
        TutorialUiManager.Instance.isTurnOffTutorial = true;
        LanguageManager.Instance.InitLanguage();
        Hub.SelectPlayerStartGame(0);
        game.Load("mainMenu");
        game.Run(1);
        PopupManager.Instance.OpenNotification("");
        game.Run(1);
        return game.CaptureAndEnd(1280, 720);
    }
}
