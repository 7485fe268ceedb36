namespace Game;

/// <summary>A trial ends the same way, whoever has won.</summary>
public partial class ManagerHeroTryingMode
{
    const float UntilDark = 3;
    const string FirstEnd = "first_tutorial_end";

    /// <summary>Covers the very first battle at its end.</summary>
    public Picture? effectTryHeroTutorial;

    public override void CheckTotalEnemy()
    {
        if (--totalEnemy <= 0) CheckToWin();
    }

    public override void GameOver(bool isEnemy) => CheckToWin();

    public override void CheckToWin()
    {
        if (isFinishGame) return;
        tutorialFirstGameGameplay?.Object.Destroy();
        StopRoutines();
        Run(EffectFinishGame(isWin: false));
    }

    protected override void LoseGame()
    {
        canBackToMenu = true;
        if (!Setup.isTutorialTryHero)
        {
            controlUI?.OpenFinishTutorialTryHero();
            return;
        }
        Setup.finishTutorialTryHero = true;
        Setup.isTutorialTryHero = false;
        BaseTracking.Instance.firebase.TutorialEvent(FirstEnd);
        BaseTracking.Instance.appslyer.ComnpleteFirstTutorial();
        BaseTracking.Instance.facebook.LogCompleteFirstTutorial();
        Run(PlayEffectFinishTutorial());
    }

    /// <summary>Ends the first fight: somebody puts out the lamps, and it grows dark. So the story begins.</summary>
    IEnumerator<Wait> PlayEffectFinishTutorial()
    {
        mapInstance?.Get<Dresser>()?.PutOutLamps();
        if (controlUI != null) controlUI.fight.On = false;
        if (effectTryHeroTutorial is { } dark)
        {
            dark.Object.On = true;
            for (var time = 0f; time < UntilDark; time += Clock.Delta)
            {
                dark.Colour = dark.Colour with { A = time / UntilDark };
                yield return Wait.Frame;
            }
        }
        BackMenu();
    }

    public override void BackMenu()
    {
        if (isLockChange) return;
        isLockChange = true;
        if (Setup.isTutorialTryHero)
        {
            BaseTracking.Instance.firebase.TutorialEvent(FirstEnd);
            BaseTracking.Instance.appslyer.SkipFirstTutorial();
        }
        Setup.isTutorialTryHero = false;
        PopupManager.Instance.ClickButtonSound();
        controlUI?.TurnOnLoading();
        controlUI?.CloseFinishTutorialTryHero();
        Setup.finishTryHero = sourceTryHero == SourceTryHero.CreateChar || sourceTryHero == SourceTryHero.Unlock && Setup.buyTryHero;
        // It came between a victory and the next stage: as "Next" would have, it leads there.
        if (sourceTryHero == SourceTryHero.Unlock && !Setup.buyTryHero) SceneController.Instance.eventChangeScene = TypeEventScene.OpenStage;
        SceneController.Instance.LoadScence(Setup.finishTryHero ? NameScene.SelectCharacter : NameScene.mainMenu, true);
    }

    /// <summary>A trial is fought once.</summary>
    public override void ReplayGame() => BackMenu();

    public void BuyHero()
    {
        Setup.buyTryHero = true;
        BackMenu();
    }
}
