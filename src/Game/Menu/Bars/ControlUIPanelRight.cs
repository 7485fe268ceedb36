using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The right bar: what there is to do beside the road. A feature that isn't built yet has no button.</summary>
public sealed partial class ControlUIPanelRight : Component
{
    /// <summary>These take the place of the present window; others open over it.</summary>
    static readonly TypeWindowInMainMenu[] Alone =
    [
        LimitedEvent, LimitedShop, Accessories, Event, LuckyPrize,
        NoelEvent, HalloweenPopup, NewJourneyPopup, LegendarySquad, AdsRewardMain,
    ];

    /// <summary>By the window that each opens.</summary>
    public Dictionary<TypeWindowInMainMenu, ButtonWithNotification> buttons = [];

    public UnlockButtonControl buttonLevelRequiredControl = null!;
    public FeatureShelf shelf = null!;

    protected override void OnCreated()
    {
        foreach (var (window, button) in buttons) button.OnClick = () => Open(window);
        ShowFirstUses();
        this.When(EventID.SpendMoney, ShowFirstUses);
        this.When(EventID.BuyInvesmentSuccess, ShowFirstUses);
    }

    protected override void OnStarted()
    {
        var isReady = AdvertisementManager.Instance.HasOfferwall;
        Switch(Offerwall, isReady);
        SetNotificationOfferwall(isReady);
    }

    /// <summary>A player who arrives with a window open sees the bar only later.</summary>
    protected override void OnShown() => CheckButton();

    /// <summary>Shows what the campaign has opened.</summary>
    public void CheckButton() => buttonLevelRequiredControl.CalculatorButtonAllTime();

    void Open(TypeWindowInMainMenu window)
    {
        switch (window)
        {
            case AdsRewardMain: VideoOnClick(); return;
            case DailyQuestAchievement: QuestAchievementOnClick(); return;
            case Event: ControlUIDailyReward.CheckToOpen(); return;
            case InvestmentDaily: Menu.OpenSavings(); return;
            case RemoveAds: RemoveAdsOnClick(); return;
            case Offerwall: ShowOfferwall(); return;
        }
        Go(window);
    }

    static void Go(TypeWindowInMainMenu window)
    {
        // The satchel is larger than some windows: its edges would show behind them.
        if (Alone.Contains(window) || Navigator.currentWindow == Satchel) Navigator.OpenPopupAndCloseParent(window);
        else Navigator.OpenPopupAndKeepParent(window);
    }

    /// <summary>On the page where something can be claimed; daily quests first.</summary>
    public void QuestAchievementOnClick()
    {
        Go(DailyQuestAchievement);
        var (menu, quests) = (SceneMainMenu.Instance, Hub.questManager!);
        var window = menu.controlsUI.controlUIQuestAchievement;
        if (menu.isCanRewardDaAchievement && !quests.IsCanRewardDailyQuest(DailyQuestType.Normal)) window?.OpenAchievement();
        else window?.OpenQuest();
    }

    public void RemoveAdsOnClick() => SceneMainMenu.BuyRemoveAd();

    /// <summary>Its dot has done its work then.</summary>
    public void ShowOfferwall()
    {
        AdvertisementManager.Instance.ShowOfferwall(OWPlacement.OW_MAIN);
        SetNotificationOfferwall(false);
    }

    public void OpenSatchel() => Go(Satchel);
    public void UnlockModeOnClick() => Navigator.OpenPopupAndCloseParent(UnlockMode);

    /// <summary>Videos are counted by the server's days.</summary>
    public void VideoOnClick()
    {
        if (UtilityGame.haveTimeServer)
        {
            Go(AdsRewardMain);
            return;
        }
        SceneMainMenu.Instance.GetTimeFromServer(null);
        PopupManager.Instance.OpenNotification(UtilityGame.DisconnectServer);
    }
}
