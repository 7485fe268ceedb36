namespace Game;

/// <summary>The tab of an event. Its lamp is lit while the page is open; without the event the tab is hidden.</summary>
public sealed class ButtonTabLimitedEvent : Component
{
    public Toggle lit = null!;
    public Picture head = null!;
    public SceneObject notification = null!;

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

    public void SetActive() => Object.On = Row is { IsHere: true };

    public void SetNotification() => notification.On = Row is { } row && row.HasNews;

    public void OnClick() => control.OnClickTab(type);
}
