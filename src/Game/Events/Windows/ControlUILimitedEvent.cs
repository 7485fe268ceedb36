namespace Game;

/// <summary>The window of the live events that run now, with a page for each.</summary>
public class ControlUILimitedEvent : AnimatorPanel
{
    /// <summary>The tabs of all events that were shown here, in the order of their kinds.</summary>
    public ButtonTabLimitedEvent[] buttons = [];
    public ButtonTabLimitedEvent example = null!;
    public Grid gridButtonLeft = null!;
    public SceneObject contentTab = null!;

    /// <summary>Covers the page while another one opens.</summary>
    public Widget fade = null!;
    public Label title = null!, time = null!;

    /// <summary>False while a page shows the result of a draw.</summary>
    public bool isCanClose = true;

    readonly Dictionary<LimitedEventType, IControlLimitedEvent> controlDict = [];
    ButtonTabLimitedEvent? current;

    IControlLimitedEvent? Page => current == null ? null : controlDict.GetValueOrDefault(current.type);

    public override bool CanClose => isCanClose;

    public override void Close()
    {
        if (CanClose) base.Close();
    }

    protected override void OnOpen()
    {
        Welcome();
        foreach (var button in buttons) button.SetActive();
        gridButtonLeft.LayOut();
        // The window also comes back after a reward was shown, and the page has changed by that.
        if (current is { Object.On: true }) OpenTab(current.type);
        else ClickTabAvaiable();
        Cancel(CountDown);
        Every(0, 1, CountDown);
    }

    /// <summary>Makes tabs for events that have begun since the last time.</summary>
    void Welcome()
    {
        foreach (var guest in LimitedEvents.Now.HereIn(windowType))
            if (!Array.Exists(buttons, lamp => lamp.type == guest.Kind))
                buttons = [.. buttons, SceneObject.Make(example, gridButtonLeft.Object).For(guest.Kind, this)];
        Array.Sort(buttons, static (one, other) => one.type.CompareTo(other.type));
        foreach (var (place, lamp) in buttons.Index()) lamp.Object.Index = place;
    }

    /// <summary>The keys go to the tab, so that nobody buys twice by pressing on.</summary>
    public void LeadKeysAway() => Focus.GoTo(current!.Get<Button>()!);

    public void OnClickTab(LimitedEventType kind)
    {
        OpenTab(kind);
        Hub.managerFeatureMain.See(current!.Row!.Seen);
        this.PostEvent(EventID.UpdateNotiEvent);
        CheckNotiTab();
    }

    void OpenTab(LimitedEventType kind)
    {
        const float arrival = 0.3f;
        if (current != null && current.type != kind)
        {
            fade.Alpha = 0;
            Glide.Fade(fade, 1, arrival);
        }
        Page?.SetActive(false);
        current = Array.Find(buttons, button => button.type == kind)!;
        foreach (var button in buttons) button.lit.Value = button == current;
        title.Text = Localize.Text(current.Row!.Title);
        ShowTime();
        LoadTab(current);
        Page?.SetActive(true);
        Page?.ShowItem();
        CheckNotiTab();
    }

    void LoadTab(ButtonTabLimitedEvent button)
    {
        if (controlDict.ContainsKey(button.type)) return;
        if (LimitedEvents.PageOf(button.type) is not { } template) return;
        var page = SceneObject.Make(template, contentTab).Get<IControlLimitedEvent>()!;
        page.Init(this, button.Row!);
        controlDict[button.type] = page;
    }

    public void CheckNotiTab()
    {
        foreach (var button in buttons) button.SetNotification();
    }

    /// <summary>Opens the first event that is here. False when all have ended.</summary>
    bool ClickTabAvaiable()
    {
        if (Array.Find(buttons, static button => button.Object.On) is not { } first) return false;
        OnClickTab(first.type);
        return true;
    }

    void CountDown()
    {
        if (!IsOpened)
        {
            Cancel(CountDown);
            return;
        }
        if (!isCanClose) return;
        foreach (var button in buttons)
        {
            if (button is { Object.On: true, Row.IsHere: false }) DeactiveEvent(button);
            button.SetTimeText();
        }
        if (current is not { Object.On: true } && !ClickTabAvaiable())
        {
            Navigator.CloseToNonePopup();
            return;
        }
        ShowTime();
        Page?.Refresh();
        CheckNotiTab();
    }

    void DeactiveEvent(ButtonTabLimitedEvent button)
    {
        controlDict.GetValueOrDefault(button.type)?.SetActive(false);
        button.Object.On = false;
        if (button.Row!.Over is { } over)
        {
            LimitedEvents.HandOver(button.Row);
            over(Hub.dataAccount!);
        }
        gridButtonLeft.LayOut();
        this.PostEvent(EventID.UpdateNotiEvent);
    }

    void ShowTime() => time.Text = TimeText.Left(current!.Row!.Left);
}
