namespace Game;

/// <summary>A button of the menu. Its dot says that a press brings something now.</summary>
public class ButtonWithNotification : Component
{
    public Button button = null!;
    public SceneObject notification = null!;

    /// <summary>Its picture, where that changes.</summary>
    public Picture? icon;

    /// <summary>Set by the bar that the button belongs to.</summary>
    public Action? OnClick;

    public void OnClickButton() => OnClick?.Invoke();
}

/// <summary>A button that is there only for a while, and says how long.</summary>
public sealed class ButtonWithNotificationAndTime : ButtonWithNotification
{
    public Label timeRemainingText = null!;

    /// <summary>The shelf sorts by it: what ends first stands first.</summary>
    public TimeSpan Remaining { get; private set; } = TimeSpan.MaxValue;

    /// <summary>An offer whose time is over stays until the player leaves the menu.</summary>
    public void ShowRemaining(TimeSpan remaining) => Show(remaining > TimeSpan.Zero ? TimeText.Left(remaining) : "", remaining);

    /// <summary>What can be taken now comes before all that ends.</summary>
    public void ShowReady() => Show(Localize.Text("take_it"), TimeSpan.Zero);

    public void ShowEnd() => Show(Localize.Text("end"), TimeSpan.MaxValue);

    void Show(string text, TimeSpan remaining) => (timeRemainingText.Text, Remaining) = (text, remaining);
}
