/*
 * Refreshes its tabs and their dots on opening, and lays small windows over the pages through
 * ControlWindow's shared stack. The To methods lead on to other parts of the menu; those that go
 * through Leave empty the stack first.
 */
using static Game.ControlWindow;

namespace Game;

/// <summary>Pages that open by their key, and small windows over them.</summary>
public sealed class ControlUIPlainMenu : AnimatorPanel
{
    /// <summary>`dots` belong to the tabs of `contents`, in the same order.</summary>
    public List<BaseTabContent> contents = [];
    public List<SceneObject> dots = [];

    /// <summary>The back key closes the small windows first, one at a time.</summary>
    public override bool CanClose => lastWindow == null;

    public override void ProcessBackButton() => lastWindow?.Close();

    protected override void OnOpen()
    {
        UiMainMenuController.Instance.UpdateData();
        // Each tab is refreshed before its dot is read. dots needs at least as many entries as
        // contents, or the index throws.
        foreach (var (place, content) in contents.Index())
        {
            content.Refresh();
            dots[place].On = content.IsNotification;
        }
    }

    public void AboutSurvival() => Open(TypeWindow.Survival);
    public void AboutArena() => Open(TypeWindow.Arena);
    public void AboutProfile() => Open(TypeWindow.Login);

    /// <summary>
    /// Makes the window the first time its kind is asked for and uses it again later. The window
    /// before it is hidden, not closed, so it stays in the stack and returns when this one closes.
    /// </summary>
    void Open(TypeWindow kind)
    {
        if (!totalWindows.Exists(window => window.window == kind)) Assets.Make($"UI/PlainMenu/{kind}", Object);
        HideLastWindow();
        OpenWindow(kind, closeLastWindow: false);
    }

    public static void ToSkills() => Menu.controlUIBottom.SkillOnClick();
    public static void ToGear() => Menu.controlUIBottom.UpgradeOnclick();
    public static void ToSettings() => Menu.controlUITop.SettingOnClick();
    public static void ToVideos() => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.AdsRewardMain);
    public static void ToSurvival() => Leave(Menu.controlUIBottom.SurvivalOnClick);
    public static void ToArena() => Leave(Menu.controlUIBottom.PVPOnClick);
    public static void ToProfile() => Leave(static () => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Login));

    /// <summary>
    /// Closing a window brings back the hidden one beneath, so one Close isn't enough. With Arena
    /// over a hidden Survival, the first round closes Arena and reopens Survival, the second closes
    /// Survival, and only then does the way run.
    /// </summary>
    static void Leave(Action way)
    {
        while (lastWindow is { } window) window.Close();
        way();
    }
}
