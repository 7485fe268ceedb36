namespace Game;

/// <summary>The lamp of a guest: lit while his page is open, gone when he is.</summary>
public sealed class ButtonTabLimitedEvent : Component
{
    public LimitedEventType type;
    public ControlUILimitedEvent control = null!;
    public Toggle lit = null!;
    public SceneObject notification = null!;

    /// <summary>Nothing while he isn't built.</summary>
    public LiveEvent? Row => Array.Find([.. LimitedEvents.Now.All], row => row.Kind == type);

    public void SetActive() => Object.On = Row is { IsHere: true };

    public void SetNotification() => notification.On = Row is { } row && row.HasNews;

    public void OnClick() => control.OnClickTab(type);
}
