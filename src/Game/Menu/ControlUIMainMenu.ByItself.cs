using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>What opens by itself: one window a day, in the first quiet second.</summary>
public sealed partial class ControlUIMainMenu
{
    public const string KeyOpenedByItself = "WindowOpenedByItself";

    /// <summary>For who comes back after days.</summary>
    RetensionGiftData? welcomeBack;

    static RemoteConfigValue Settings => DynamicDataLoader.Instance.remoteConfigValue;

    static string DayOfServer => $"{Today.OfServer:yyyyMMdd}";

    /// <summary>That was today's.</summary>
    public static void HasOpenedByItself() => Preferences.Set(KeyOpenedByItself, DayOfServer);

    /// <summary>The journey goes first.</summary>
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
    /// The days count from nine in the morning of the day when he was last here. While a gift waits, he is still away.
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
        if (!IsQuiet || IsJourneyDue) return;
        Cancel(OpenByItself);
        ListenToMarkets();
        var isNewDay = string.CompareOrdinal(Preferences.Text(KeyOpenedByItself), DayOfServer) < 0;
        if (HasTriedOffer || !isNewDay) OpenOffer();
        else if (welcomeBack is { } back)
        {
            WindowOfTheDay.Take(GiftRetention);
            welcomeGift?.OpenOver(window => window.GenerateItems(Gift.Of(back.rewards), back.id));
        }
        else if (IsNewsDue)
        {
            HasOpenedByItself();
            controllerPanel.OpenPopupAndCloseParent(NewFeed);
        }
        else if (!GameManager.Instance.isFirstGame && FirstDots.DailyGiftWaits())
        {
            HasOpenedByItself();
            ControlUIDailyReward.CheckToOpen();
        }
        else OpenOffer();
    }
}
