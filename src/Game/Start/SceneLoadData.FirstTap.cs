/*
 * Leaves the start screen for the next scene, either on the player's tap or from the welcome
 * window. Both ways end in LoadScene, where the first change that is accepted blocks later ones.
 */
namespace Game;

public sealed partial class SceneLoadData
{
    /// <summary>Runs when the player taps. The first run begins with a battle, all later ones with his heroes.</summary>
    public void LoadTapToScence()
    {
        var (hub, battle, tracking) = (Hub, DataSceneManager.Instance, BaseTracking.Instance);
        // Counted before the load is tried, so a tap whose scene change is refused still raises
        // SessionPlay.
        tracking.appslyer.StartSession(++hub.dataAccount!.userTrackingData.SessionPlay);
        tracking.firebase.TabToPlay();
        battle.finishTutorialTryHero = false;
        if (Preferences.Has(UtilityGame.FirstTime))
        {
            LoadScene(NameScene.SelectCharacter);
            return;
        }
        // From here on a tap takes the branch above, even if the battle was never finished.
        Preferences.Set(UtilityGame.FirstTime, UtilityGame.TRUE);
        hub.isFirstGame = hub.isTryingHero = true;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.ShowPopUp);
        GameCounter.Instance.FirstPlayTime = Clock.Local;
        battle.heroId = 0;
        battle.isTutorialTryHero = true;
        battle.SaveDataHeroTryingTutorial();
        tracking.firebase.TutorialEvent("first_tutorial_start");
        LoadScene(NameScene.gameplayHeroTryingMode);
    }

    public void LoadNextScene()
    {
        if (loadScene) return;
        controlUI.CloseWellComePopUp();
        LoadScene(nameNextScene);
    }

    void LoadScene(NameScene scene)
    {
        // A refusal by the controller leaves the flag unset, so the player can try again.
        if (loadScene || !SceneController.Instance.LoadScence(scene, true)) return;
        loadScene = true;
        controlUI.TurnOnLoading();
    }
}
