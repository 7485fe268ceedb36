/// <summary>The very first battle, as a hero fights it by himself.</summary>
static class TrialLooks
{
    /// <summary>
    /// Upper limit in seconds, for a hero who neither wins nor falls.
    /// </summary>
    const int Longest = 200;

    [Look("trial")]
    static Image Trial()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        // The flags and the saved hero must be ready before the trial scene loads, because the
        // scene starts from them.
        Hub.isTryingHero = true;
        DataSceneManager.Instance.isTutorialTryHero = true;
        DataSceneManager.Instance.SaveDataHeroTryingTutorial();
        game.Load(nameof(NameScene.gameplayHeroTryingMode));
        game.Run(2);

        var battle = (ManagerHeroTryingMode)ManagerModeBase.Instance;
        ModeManager.Instance.CurrentModePlay = TypeMode.PVEMode;
        battle.mController!.autoController.AddAI();
        battle.mController.autoController.SetAutoPlayer(true);
        List<Image> taken = [];
        // Leaving the trial scene ends the series, so what comes after it is not photographed.
        for (var second = 0; second < Longest && Scenes.Current == nameof(NameScene.gameplayHeroTryingMode); second++)
        {
            // One picture in six seconds during the fight, at 0, 6, 12 and so on, but one a second
            // as soon as the battle is finished, so that its short ending is not missed.
            if (second % 6 == 0 || battle.isFinishGame) taken.Add(game.Application.Told().Capture(480, 270));
            game.Run(1);
        }
        return Sheet.Of(taken, 4);
    }
}
