using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Offers in the menu: their buttons while they last, and now and then a window that opens by itself.</summary>
public sealed partial class ControlUIMainMenu
{
    public static ReadOnlySpan<TypeWindowInMainMenu> StarterWindows => [StarterPackage, StarterPackageVuvovaz, StarterPackageDavove];
    static ReadOnlySpan<KeyCountTime> StarterKeys => [KeyCountTime.StarterPack, KeyCountTime.StarterPackVuvovaz, KeyCountTime.StarterPackDavove];

    static DataAccount Account => Hub.dataAccount!;
    static ObjectDataManager Data => ObjectDataManager.Instance;

    /// <summary>What was on offer when the player came stays until he leaves, as its button does.</summary>
    DateTime offersSince;

    public bool IsOnOffer(Predicate<DateTime> isActive) => isActive(Today.Now) || isActive(offersSince);

    /// <summary>Begins when the server has told its time. The buttons are looked at again after each purchase.</summary>
    public void BeginOffers()
    {
        offersSince = Today.Now;
        Hub.CheckEventLegendarySquad();
        ShowOffers();
        foreach (var change in (EventID[])[EventID.OwnHero, EventID.OwnSkin, EventID.SpendMoney, EventID.BuyStartedPackageSuccess,
            EventID.BuyAdvancePackageSuccess, EventID.BuyLimitedOfferSuccess, EventID.BuyLegendarySquadSuccess])
            this.When(change, ShowOffers);
    }

    void ShowOffers()
    {
        for (var position = 0; position < StarterWindows.Length; position++) TryShowStarterPackage(position);
        TryShowAdvancePack();
        CalculatorFirstPurchase();
        ControlShowButtonMain.TryShowButtonLegendarySquad();
        ControlShowButtonMain.TryShowLimitedOffer();
        controlPanelRight.Switch(RemoveAds, AdsManager.MayCome);
        OfferReminders.Set();
        Cancel(ShowOffers);
        if (OfferReminders.NextBegin is { } next) After((float)(next - Today.Now).TotalSeconds + 1, ShowOffers, real: true);
    }

    public void TryShowStarterPackage(int position)
    {
        var (packs, pack) = (Account.starterPackData, Data.starterPackData.starterPackageData[position]);
        var (window, key) = (StarterWindows[position], StarterKeys[position]);
        packs.CheckAddStarterPackage(pack, Today.Now);
        var isOn = packs.isAvailablePack(pack, Today.Now);
        if (isOn && packs.Find(pack.id)!.End(pack.lifeHours) is { } end) CountDown(key, end, remaining => ShowRemaining(window, remaining));
        else SceneMainMenu.Instance.controlsTimes.ClearCount(key, 0);
        controlPanelRight.Switch(window, isOn);
    }

    void TryShowAdvancePack()
    {
        var packs = Data.advancePackData.advancePackageData;
        foreach (var pack in packs) Account.advancePackData.CheckAddAdvancePackage(pack, Today.Now);
        controlPanelRight.SetAdvancePackage(packs.Exists(static pack => Account.advancePackData.Find(pack.id) != null));
    }

    /// <summary>This offer comes after the first land is won, and stays until the player buys anything.</summary>
    void CalculatorFirstPurchase()
    {
        var offer = Data.firstpurchaseData.firstPurchaseData;
        if (offer.IsBought) Account.firstpurchaseData.IsShow = false;
        else Account.firstpurchaseData.SetState(true);
        controlPanelRight.SetActiveStartPurchase(!offer.IsBought && offer.HasComeUp);
    }

    public void ShowTimeLegendarySquadEvent() =>
        CountDown(KeyCountTime.Event_Legendary_Squad, Account.userDataLegendarySquad.timeEvent.EndTime, remaining =>
        {
            ShowRemaining(LegendarySquad, remaining);
            if (remaining > TimeSpan.Zero) return;
            Account.userDataLegendarySquad.End();
            controlPanelRight.SetActiveLegendarySquadButton(false);
        });

    static void CountDown(KeyCountTime key, DateTime end, Action<TimeSpan> tick)
    {
        var times = SceneMainMenu.Instance.controlsTimes;
        times.ClearCount(key, 0);
        times.RegisterOrAddCallBack(key, new(TypeCountTime.Server_GMT_0, end, tick, timeRepeatCall: 1), isCallInit: true, id: 0);
    }

    void ShowRemaining(TypeWindowInMainMenu window, TimeSpan remaining) =>
        (controlPanelRight.buttons.GetValueOrDefault(window) as ButtonWithNotificationAndTime)?.ShowRemaining(remaining);

    /// <summary>After a trial the menu opens the offer that was tried. Else one opens by itself now and then.</summary>
    void OpenOffer()
    {
        var waiting = WaitingOffer;
        if (HasTriedOffer && IsOn(LimitedOffer)) Navigator.OpenPopupAndCloseParent(LimitedOffer);
        else if (waiting != None && !MarketCall.IsMarketDay && OfferPause.Take()) Navigator.OpenPopupAndCloseParent(waiting);
        DataSceneManager.Instance.packFocus = DataSceneManager.NoPack;
    }

    static bool HasTriedOffer => DataSceneManager.Instance.packFocus != DataSceneManager.NoPack;

    /// <summary>Those that the player can't pay wait until he can.</summary>
    TypeWindowInMainMenu WaitingOffer => OfferInReach.All.FirstOrDefault(offer => offer.Opens && IsOn(offer.Window))?.Window ?? None;

    bool IsOn(TypeWindowInMainMenu window) => controlPanelRight.buttons.GetValueOrDefault(window) is { Object.On: true };
}
