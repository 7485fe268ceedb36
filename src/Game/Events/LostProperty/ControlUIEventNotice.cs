namespace Game;

/// <summary>Tells once that lost things are for sale.</summary>
public sealed class ControlUIEventNotice : AnimatorPanel
{
    /// <summary>1 once the player has closed the notice. Each visit of the market sets it back.</summary>
    public const string KeyKnown = "NotiEventSale";

    const int OpenStage = 4;

    /// <summary>After the player has been there today, the notice only comes while something is left to buy.</summary>
    public static bool IsDue =>
        Preferences.Whole(KeyKnown) == 0 && MapLevelManager.Instance.IsUnlocked(TypeLevelMap.Normal, 0, OpenStage)
        && (!Hub.managerFeatureMain.dataDaiLyResetOnDay.wasNotiLimitedEventSale
            || LostProperty.Offers.Any(static offer => !offer.IsBought));

    public override void Close()
    {
        base.Close();
        Preferences.Set(KeyKnown, 1);
    }

    public void Buy()
    {
        Close();
        if (!LimitedEvents.Now.IsHere(LimitedEventType.EventSale)) return;
        Menu.controlUILimitedEvent?.OpenInstead(window => window.OnClickTab(LimitedEventType.EventSale));
    }
}
