using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The left bar: what belongs to the player himself. A feature that isn't built has no button.</summary>
public sealed class ControlUIPanelLeft : Component
{
    public ButtonWithNotification? buttonPremiumUser, buttonCollections, buttonSaveGame, buttonLeaderBoardGoogle;

    /// <summary>Says what opens the collection.</summary>
    public Label? noteCollections;

    static PanelController Navigator => SceneMainMenu.Instance.controlsUI.controllerPanel;

    protected override void OnCreated()
    {
        buttonPremiumUser?.OnClick = PremiumuserOnClick;
        buttonCollections?.OnClick = OpenCollection;
        buttonSaveGame?.OnClick = OpenLogin;
        buttonLeaderBoardGoogle?.OnClick = LeaderBoardOnClick;
        var opensJewels = ModeManager.Instance.dataUnlockAccessory;
        if (MapLevelManager.Instance.IsCompletedStage(TypeLevelMap.Normal, opensJewels.mapId, opensJewels.stageRequired)) return;
        buttonCollections?.button.On = false;
        noteCollections?.Text = UtilityGame.AfterStage(opensJewels.mapId, opensJewels.stageRequired);
    }

    public void PremiumuserOnClick() => Navigator.OpenPopupAndKeepParent(PremiumUser);
    public void OpenCollection() => Navigator.OpenPopupAndCloseParent(Collection);
    public void OpenLogin() => Navigator.OpenPopupAndCloseParent(Login);
    public void LeaderBoardOnClick() => SceneMainMenu.Instance.TryOpenLeaderboardUi();

    public void SetNotificationPremiumUser(bool value) => buttonPremiumUser?.notification.On = value;
}
