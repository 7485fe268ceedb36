using System.Collections.Immutable;
using static Game.LimitedEventType;

namespace Game;

/// <summary>A market or feast whose window opens by itself.</summary>
/// <param name="IsDue">True while the player shall still hear of it.</param>
/// <param name="Heard">Notes that the window has opened, so that it stays shut until the next start of the program.</param>
sealed record MarketCall(LimitedEventType Market, TypeWindowInMainMenu Window, Func<bool> IsDue, Action Heard)
{
    static readonly ImmutableArray<MarketCall> All =
    [
        new(EventLimitedSale, TypeWindowInMainMenu.LimitedShop,
            static () => Account.dataEventLimitedSale.isAutoShow && !Hub.managerFeatureMain.dataDaiLyResetOnDay.wasNotiLimitedEventLimitedSale,
            static () => Account.dataEventLimitedSale.isAutoShow = false),
        new(EventSaleGem, TypeWindowInMainMenu.EventSaleGem,
            static () => Account.dataEventSaleGem.isAutoShow && !Hub.IsTickedSaleGemDaily(),
            static () => Account.dataEventSaleGem.isAutoShow = false),
        new(EventBonusGem, TypeWindowInMainMenu.EventBonusGem,
            static () => Account.dataEventBonusGem.isAutoShow && !Hub.IsTickedBonusGemDaily(),
            static () => Account.dataEventBonusGem.isAutoShow = false),
        new(Halloween, TypeWindowInMainMenu.HalloweenPopup,
            // A newcomer would see it once, and find no way back: its sign may still wait.
            static () => Account.dataEventHalloween.isAutoShow && Menu.controlPanelRight.buttonHalloween is { Object.On: true },
            static () => Account.dataEventHalloween.isAutoShow = false),
        new(EventSale, TypeWindowInMainMenu.EventSuggest, static () => ControlUIEventNotice.IsDue, static () => { }),
    ];

    static DataAccount Account => Hub.dataAccount!;

    static IEnumerable<MarketCall> Here => All.Where(static call => LimitedEvents.Now.IsHere(call.Market));

    /// <summary>No offer opens by itself while a market is there. A feast doesn't count, as it lasts for weeks.</summary>
    public static bool IsMarketDay => Here.Any(static call => call.Market != Halloween);

    public static MarketCall? Next => Here.FirstOrDefault(static call => call.IsDue());
}
