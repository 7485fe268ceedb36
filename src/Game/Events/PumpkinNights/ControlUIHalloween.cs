/*
 * Shows the feast's pages one at a time under a row of tab buttons and keeps the time left up to
 * date. OnOpen hides the buttons of pages that aren't there, opens a tab and starts CountDown,
 * which runs each second until the window closes or the time is up. OpenTab makes a page's content
 * when it is first needed and keeps it in contents, so later visits only switch it on.
 */
namespace Game;

/// <summary>The window of Pumpkin Nights, with a page for each mode that pays.</summary>
public sealed class ControlUIHalloween : AnimatorPanel
{
    /// <summary>In the order of the pages.</summary>
    public ButtonTabHalloween[] buttons = [];
    public SceneObject contentTab = null!;
    public Label timeRemaining = null!;

    readonly Dictionary<HalloweenTab, SceneObject> contents = [];
    ButtonTabHalloween? current;

    /// <summary>
    /// The lookup throws for a page that isn't in contents yet, so read this only after LoadTab has
    /// run for the current tab.
    /// </summary>
    ControlTabLimitedEventSteps? Steps => current == null ? null : contents[current.type].Get<ControlTabLimitedEventSteps>();

    protected override void OnOpen()
    {
        foreach (var button in buttons) button.Object.On = button.Page.IsThere;
        // The window also comes back after a reward was shown, and the page has changed by that.
        if ((current ?? Array.Find(buttons, static button => button.Object.On)) is { } tab) OpenTab(tab.type);
        // Without this, opening the window again could leave two countdowns running.
        Cancel(CountDown);
        Every(0, 1, CountDown);
    }

    public void OpenTab(HalloweenTab tab)
    {
        if (current != null) contents[current.type].On = false;
        // Must be set before LoadTab, which takes the steps for Init from current and not from its
        // own argument.
        current = Array.Find(buttons, button => button.type == tab)!;
        foreach (var button in buttons) button.lit.Value = button == current;
        LoadTab(tab).On = true;
        Steps?.ShowItem();
        // Comes before CheckNotiTab, because HasNews reads the same Seen flag: the dot then stays
        // only if a gift is waiting.
        Hub.managerFeatureMain.See(current.Page.Seen);
        this.PostEvent(EventID.UpdateNotiEventHalloween);
        CheckNotiTab();
    }

    SceneObject LoadTab(HalloweenTab tab)
    {
        if (contents.TryGetValue(tab, out var content)) return content;
        content = Assets.Make($"UI/Halloween/{tab}", contentTab)!;
        if (current!.Page.Steps is { } steps) content.Get<ControlTabLimitedEventSteps>()!.Init(this, steps, steps.Title);
        return contents[tab] = content;
    }

    void CheckNotiTab()
    {
        foreach (var button in buttons) button.notification.On = button.Page.HasNews;
    }

    void CountDown()
    {
        if (!IsOpened)
        {
            Cancel(CountDown);
            return;
        }
        var left = PumpkinNights.Row.Left;
        if (left <= TimeSpan.Zero)
        {
            Menu.controlPanelRight.SetActiveHaloweenButton(false);
            Navigator.CloseToNonePopup();
            return;
        }
        timeRemaining.Text = TimeText.Left(left);
        Steps?.Refresh();
        CheckNotiTab();
    }
}

public sealed class ButtonTabHalloween : Component
{
    public HalloweenTab type;
    public ControlUIHalloween control = null!;
    public Toggle lit = null!;
    public SceneObject notification = null!;

    /// <summary>
    /// The tab's number is the index, so HalloweenTab and HalloweenPage.All must keep the same
    /// order: TrickMode is 2 and finds the third entry.
    /// </summary>
    public HalloweenPage Page => HalloweenPage.All[(int)type];

    public void OnClick() => control.OpenTab(type);
}
