/// <summary>Each step of each lesson, as a newcomer reads it.</summary>
static class LessonLooks
{
    [Look("lessons-first")]
    static Image First()
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load(nameof(NameScene.loadingMenu));
        game.Run(1);
        Controls.Tap(Controls.Confirm);
        return Follow(game, () => Scenes.Current == nameof(NameScene.gameplayPVEMode), newcomer =>
        {
            newcomer.Until(() => TutorialUiManager.Instance.isPlaying);
            newcomer.UntilAlone();
            ((ManagerHeroTryingMode)ManagerModeBase.Instance).CheckToWin();
            newcomer.Until(() => Scenes.Current == nameof(NameScene.SelectCharacter));
            game.Run(1);
            Controls.Tap(Controls.Confirm);
        });
    }

    static Image Follow(Headless game, Func<bool> end, Action<Newcomer>? begin = null)
    {
        using (game)
        {
            var (newcomer, taken) = (new Newcomer(game), new List<Image>());
            newcomer.Reads.Add(null, _ => taken.Add(game.Application.Capture(960, 540)));
            begin?.Invoke(newcomer);
            try { newcomer.Until(end, 40); }
            catch (TimeoutException) { taken.Add(game.Application.Capture(960, 540)); }
            return Sheet.Of(taken, 2);
        }
    }
}
