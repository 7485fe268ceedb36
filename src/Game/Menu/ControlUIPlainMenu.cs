/*
 * Sends the presses on a plain menu page to the handlers of the main menu or to Navigator.
 * ControlWindow.lastWindow tells of small windows over the page: while there is one, CanClose is
 * false and the back button closes that window. The ways to survival, arena and account first
 * close them through Leave; the others don't.
 */
namespace Game;

/// <summary>Pages that open by their key, and small windows over them.</summary>
public sealed class ControlUIPlainMenu : AnimatorPanel
{
    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;

    /// <summary>The small windows go first, one at a time.</summary>
    public override bool CanClose => ControlWindow.lastWindow == null;

    public override void ProcessBackButton() => ControlWindow.lastWindow?.Close();

    protected override void OnOpen() => UiMainMenuController.Instance.UpdateData();

    public void ToSkills() => Menu.controlUIBottom.SkillOnClick();
    public void ToGear() => Menu.controlUIBottom.UpgradeOnclick();
    public void ToSettings() => Menu.controlUITop.SettingOnClick();
    public void ToVideos() => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.AdsRewardMain);
    public void ToSurvival() => Leave(Menu.controlUIBottom.SurvivalOnClick);
    public void ToArena() => Leave(Menu.controlUIBottom.PVPOnClick);
    public void ToAccount() => Leave(static () => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Login));

    /// <summary>
    /// The loop ends only when lastWindow is null, so each Close has to move it on to another
    /// window or to null.
    /// </summary>
    static void Leave(Action way)
    {
        while (ControlWindow.lastWindow is { } window) window.Close();
        way();
    }
}
