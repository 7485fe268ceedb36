/*
 * Handles the ways back out of the menu: BackButton() steps back through windows, while Leave()
 * loads another scene, and isChangeScene makes a second call do nothing.
 */
namespace Game;

public sealed partial class SceneMainMenu
{
    public void BackButton()
    {
        // Its videos must end first.
        if (Navigator.currentWindow == TypeWindowInMainMenu.BonusPVE) return;
        if (PopupManager.Instance.IsAllPopupClose()) Navigator.BackGlobalWindow();
    }

    public void BacktoSceneSelectCharacter() => Leave(preScene);

    void Leave(NameScene next)
    {
        if (isChangeScene) return;
        isChangeScene = true;
        SceneController.Instance.LoadScence(next, true);
        controlsUI.TurnOnLoading();
    }
}
