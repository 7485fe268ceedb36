namespace Game;

public sealed partial class SceneLoadData
{
    /// The player has tapped: on the very first run into a battle with a hero to try, later to his own heroes.
    public void LoadTapToScence()
    {
        BaseTracking.Instance.TabToPlay();
        if (Preferences.Has(UtilityGame.FirstTime))
        {
            LoadScene(NameScene.SelectCharacter);
            return;
        }
        Preferences.Set(UtilityGame.FirstTime, UtilityGame.TRUE);
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.ShowPopUp);
        BaseTracking.Instance.TutorialEvent("first_tutorial_start");
        LoadScene(NameScene.gameplayHeroTryingMode);
    }

    void LoadScene(NameScene scene)
    {
        if (loadScene || !SceneController.Instance.LoadScence(scene, true)) return;
        loadScene = true;
        controlUI.TurnOnLoading();
    }
}
