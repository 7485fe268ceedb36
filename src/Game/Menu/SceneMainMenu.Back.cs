namespace Game;

public sealed partial class SceneMainMenu
{
    public NameScene preScene = NameScene.SelectCharacter;
    public ControlUIMainMenu controlsUI = null!;
    public UIResourceControl controlResource = null!;

    bool isChangeScene;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (this.IsAlive()) this.RegisterListener(EventID.EscapeButton, (_, _) => BackButton());
    }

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
