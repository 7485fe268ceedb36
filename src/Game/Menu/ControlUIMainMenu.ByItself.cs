using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>What opens by itself: one window a day, in the first quiet second.</summary>
public sealed partial class ControlUIMainMenu
{
    /// <summary>1.1.0 had another one, for the day alone.</summary>
    public const string KeyOpenedByItself = "OpenedByItselfAt";

    /// <summary>The gift for a player who comes back after days. Nothing when none is due.</summary>
    RetensionGiftData? welcomeBack;

    static RemoteConfigValue Settings => DynamicDataLoader.Instance.remoteConfigValue;

    static string DayOfServer => UtilityGame.ConvertTimeToString(Today.OfServer);

    /// <summary>Notes that today's window has opened by itself.</summary>
    public static void HasOpenedByItself() => Preferences.Set(KeyOpenedByItself, DayOfServer);

    /// <summary>The journey's window still has to open, and goes before all others.</summary>
    bool IsJourneyDue => Journey.isAutoShow && controlPanelRight.buttonNewJourney is { Object.On: true };

    public void OfferGifts()
    {
        SkipNewsOfFirstGame();
        CalculatorNewPlayerGift();
        CheckNotiOnlineGift();
        FindWelcomeBack();
        Cancel(OpenByItself);
        Every(1, 1, OpenByItself, real: true);
    }

    /// <summary>
    /// The days away count from nine in the morning of the last visit. That visit isn't renewed while a gift waits.
    /// </summary>
    void FindWelcomeBack()
    {
        const int morning = 9;
        var away = (Today.Now - GameCounter.Instance.LastPlayTime.Date.AddHours(morning)).TotalDays;
        welcomeBack = Settings.EnableFeatureRetensionGift
            ? ObjectDataManager.Instance.notificationData.listNotificationData.FindLast(row => away >= row.days)
            : null;
        if (welcomeBack == null) GameCounter.Instance.UpdateLastPlayTime();
    }

    void OpenByItself()
    {
        if (!IsArriving || IsJourneyDue) return;
        Cancel(OpenByItself);
        ListenToMarkets();
        var isNewDay = string.CompareOrdinal(Preferences.Text(KeyOpenedByItself), DayOfServer) < 0;
        if (HasTriedOffer || !isNewDay) OpenOffer();
        else if (welcomeBack is { } back)
        {
            WindowOfTheDay.Take(GiftRetention);
            controlUIGiftRetention?.OpenOver(window => window.GenerateItems(Gift.Of(back.rewards), back.id));
        }
        // The daily gift still comes, at the next visit to the menu.
        else if (IsNewsDue && WindowOfTheDay.Take(NewFeed)) Navigator.OpenPopupAndCloseParent(NewFeed);
        else if (!Hub.isFirstGame && MenuDots.DailyGiftWaits())
        {
            HasOpenedByItself();
            ControlUIDailyReward.CheckToOpen();
        }
        else OpenOffer();
    }
}
