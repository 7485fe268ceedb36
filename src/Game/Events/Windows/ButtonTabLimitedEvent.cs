namespace Game;

/// <summary>The lamp of a guest: lit while his page is open, gone when he is.</summary>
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

    /// <summary>Nothing while he isn't built.</summary>
    public LiveEvent? Row => Array.Find([.. LimitedEvents.Now.All], row => row.Kind == type);

    public void SetActive() => Object.On = Row is { IsHere: true };

    public void SetNotification() => notification.On = Row is { } row && row.HasNews;

    public void OnClick() => control.OnClickTab(type);
}
