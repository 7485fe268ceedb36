namespace Game;

/// <summary>Tells once that lost things are for sale.</summary>
public sealed class ControlUIEventNotice : AnimatorPanel
{
    /// <summary>1 when he knows. Each new market sets it back.</summary>
    public const string KeyKnown = "NotiEventSale";

    const int OpenStage = 4;

    public static bool IsDue =>
        Preferences.Whole(KeyKnown) == 0 && MapLevelManager.Instance.IsUnlocked(TypeLevelMap.Normal, 0, OpenStage);

    public override void Close()
    {
        base.Close();
        Preferences.Set(KeyKnown, 1);
    }

    public void Buy()
    {
        Close();
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LimitedEvent);
        Navigator.GetPanelControl<ControlUILimitedEvent>(TypeWindowInMainMenu.LimitedEvent)?.OnClickTab(LimitedEventType.EventSale);
    }
}
