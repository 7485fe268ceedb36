namespace Game;

public sealed partial class SceneMainMenu
{
    public void BackButton()
    {
        // Its videos must end first.
        if (controlsUI.controllerPanel.currentWindow == TypeWindowInMainMenu.BonusPVE) return;
        if (PopupManager.Instance.IsAllPopupClose()) controlsUI.controllerPanel.BackGlobalWindow();
    }

    public void BacktoSceneSelectCharacter()
    {
        if (isChangeScene) return;
        isChangeScene = true;
        SceneController.Instance.LoadScence(preScene, true);
        controlsUI.TurnOnLoading();
    }
}
