namespace Game;

/// <summary>Tells once that lost things are for sale.</summary>
public sealed class ControlUIEventNotice : AnimatorPanel
{
    /// <summary>1 when he knows. Each new market sets it back.</summary>
    public const string KeyKnown = "NotiEventSale";

    const int OpenStage = 4;

    /// <summary>Who has been there today hears of it only while there is something left for him.</summary>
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
        Menu.limitedEvent?.OpenInstead(window => window.OnClickTab(LimitedEventType.EventSale));
    }
}
