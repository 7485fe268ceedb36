namespace Game;

/// <summary>Decides where the menu's dots are.</summary>
public sealed partial class ControlUINotifications : Component
{
    static ControlUIPanelBottom Doors => SceneMainMenu.Instance.controlsUI.controlUIBottom;

    /// <summary>Something can be raised with what the player has.</summary>
    public void UpdateUINoti()
    {
        var hero = MainMenuController.IsNull ? null : MainMenuController.Instance;
        Doors.SetNotificationUpdate(hero?.CanUpdateEquipment() ?? false);
        Doors.SetNotificationSkill(hero?.CanUpdateSkill() ?? false);
    }

    public void CheckNotiSurvivalMode()
    {
        var modes = ModeManager.Instance;
        var isNew = GameManager.Instance.currentDataPlayer is { isPlayedServival: false };
        Doors.SetNotiSurvivalMode(isNew && modes.CanPlaySurvivalMode && modes.CanUnlockSurvivalMode);
    }
}
