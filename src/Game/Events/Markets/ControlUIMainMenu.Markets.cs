using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>A market calls the player: once a day, unless he wants to hear more of it, and never beside an offer.</summary>
public sealed partial class ControlUIMainMenu
{
    static bool IsMarketDay => LimitedEvents.Now.HereIn(LimitedShop).Any();

    /// <summary>The schedule may come late, and so may the first quiet second after the gift of the day.</summary>
    void ListenToMarkets()
    {
        Cancel(CallToMarket);
        Every(1, 1, CallToMarket, real: true);
    }

    void CallToMarket()
    {
        if (!IsQuiet || IsJourneyDue || OfferPause.IsWanted || CallingMarket is not (var window and not None)) return;
        Cancel(CallToMarket);
        switch (window)
        {
            case EventSaleGem: Account.dataEventSaleGem.isAutoShow = false; break;
            case EventBonusGem: Account.dataEventBonusGem.isAutoShow = false; break;
            default: Account.dataEventLimitedSale.isAutoShow = false; break;
        }
        GameManager.Instance.SaveDataAccount();
        controllerPanel.OpenPopupAndCloseParent(window);
    }

    static TypeWindowInMainMenu CallingMarket
    {
        get
        {
            var (hub, events) = (GameManager.Instance, LimitedEvents.Now);
            if (events.IsHere(OneEach.Kind) && Account.dataEventLimitedSale.isAutoShow
                && !hub.managerFeatureMain.dataDaiLyResetOnDay.wasNotiLimitedEventLimitedSale) return LimitedShop;
            if (Moons.Sale != null && Account.dataEventSaleGem.isAutoShow && !hub.IsTickedSaleGemDaily()) return EventSaleGem;
            return Moons.Bonus != null && Account.dataEventBonusGem.isAutoShow && !hub.IsTickedBonusGemDaily() ? EventBonusGem : None;
        }
    }
}
