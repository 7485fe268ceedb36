namespace Game;

/// <summary>The tab of an event, with the time that it stays. Its lamp is lit while the page is open; without the event the tab is hidden.</summary>
public sealed class ButtonTabLimitedEvent : Component
{
    public Toggle lit = null!;
    public Picture head = null!;
    public SceneObject notification = null!;
    public Label time = null!;

    ControlUILimitedEvent control = null!;

    public LimitedEventType type { get; private set; }

    public ButtonTabLimitedEvent For(LimitedEventType guest, ControlUILimitedEvent window)
    {
        (type, control) = (guest, window);
        head.Sprite = LimitedEvents.PageOf(guest)?.Below<HostWords>(hidden: true)?.head ?? "";
        return this;
    }

    /// <summary>Nothing when this version doesn't have the event.</summary>
    public LiveEvent? Row => Array.Find([.. LimitedEvents.Now.All], row => row.Kind == type);

    public void SetActive()
    {
        Object.On = Row is { IsHere: true };
        SetTimeText();
    }

    public void SetTimeText() => time.Text = Row is { } row ? TimeText.Brief(row.Left) : "";

    public void SetNotification() => notification.On = Row is { } row && row.HasNews;

    public void OnClick() => control.OnClickTab(type);
}
