using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>What opens by itself: one window a day, in the first quiet second.</summary>
public sealed partial class SceneMainMenu
{
    public const string KeyOpenedByItself = "WindowOpenedByItself";

    /// <summary>For who comes back after days.</summary>
    RetensionGiftData? welcomeBack;

    bool wasQuiet;

    /// <summary>Nobody waits for an answer, reads, or learns.</summary>
    bool IsQuiet =>
        !isChangeScene && PopupManager.Instance is { Object.On: true } popups && popups.IsAllPopupClose() && !popups.IsNotificationOpening()
        && controlsUI.IsAllPopupClose && !TutorialUiManager.Instance.isPlaying;

    void OfferGifts()
    {
        controlsUI.CalculatorNewPlayerGift();
        controlsUI.controlPanelRight.SetActiveOnlineGiftButton(true);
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
        var away = (UtilityGame.currentTimeServerTimeZoneZero - GameCounter.Instance.LastPlayTime.Date.AddHours(morning)).TotalDays;
        welcomeBack = ObjectDataManager.Instance.notificationData.listNotificationData.FindLast(row => away >= row.days);
        if (welcomeBack == null) GameCounter.Instance.UpdateLastPlayTime();
    }

    void OpenByItself()
    {
        var isQuiet = IsQuiet;
        if (isQuiet && wasQuiet)
        {
            Cancel(OpenByItself);
            OpenWaiting();
        }
        wasQuiet = isQuiet;
    }

    void OpenWaiting()
    {
        if (welcomeBack is { } back)
        {
            var window = controlsUI.controllerPanel.GetPanelControl<ControlUIGiftRetention>(GiftRetention);
            window?.GenerateItems(Gift.Of(back.rewards), back.id);
            Open(GiftRetention);
            welcomeBack = null;
        }
        else if (Preferences.Text(KeyOpenedByItself) == $"{Today.OfServer:yyyyMMdd}") return;
        else if (!Hub.isFirstGame)
        {
            if (Hub.IsCollectedDailyReward()) return;
            ControlUIDailyReward.CheckToOpen();
        }
        else if (controlsUI.controlPanelRight.buttonNewJourney is { Object.On: true } journey) journey.OnClickButton();
        else return;
        Preferences.Set(KeyOpenedByItself, $"{Today.OfServer:yyyyMMdd}");
    }
}
