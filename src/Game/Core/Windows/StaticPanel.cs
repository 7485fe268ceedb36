/*
 * Shows and hides a window by switching its scene objects directly; Drive must hand over those
 * objects before the window is opened, closed or asked whether it is open.
 */
namespace Game;

/// <summary>A window that is there at once, without a sound.</summary>
public abstract class StaticPanel : MainMenuBasePanel
{
    public SceneObject panelWindow = null!;
    public SceneObject? layerBg;

    public override bool IsOpened => panelWindow.Shown;

    public override void Open() => OpenPanelOnly();

    /// <summary>
    /// Hides itself before it opens the latest parent, and does so without consulting CanClose.
    /// </summary>
    public override void Close()
    {
        ClosePanelOnly();
        OpenPanelParent();
    }

    public override void OpenPanelOnly() => Switch(true);
    public override void ClosePanelOnly() => Switch(false);
    public override void CloseNotPlayAnimation() => ClosePanelOnly();

    public override void Drive(UIAniamtionOnOff panel) => (panelWindow, layerBg) = (panel.anim!.Object, panel.bgLayer);

    void Switch(bool on)
    {
        panelWindow.On = on;
        // The background is optional, so a window without one switches its body alone.
        if (layerBg != null) layerBg.On = on;
    }
}
