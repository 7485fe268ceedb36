namespace Game;

/// <summary>The root of the menu's interface, with a line for each window that other code speaks to.</summary>
public sealed partial class ControlUIMainMenu : Component
{
    public PanelController controllerPanel = null!;
    public ControlUILoading controlUILoading = null!;

    public bool IsAllPopupClose => controllerPanel.currentWindow == TypeWindowInMainMenu.None;

    public void TurnOnLoading() => controlUILoading.TurnOnLoading();
    public void TurnOffLoading() => controlUILoading.TurnOffLoading();
}
