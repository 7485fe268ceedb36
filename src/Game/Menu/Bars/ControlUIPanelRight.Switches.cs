/*
 * Switches the buttons and dots of offers, events and gifts in the right bar. The named setters
 * choose a window and pass it to Switch for the button or to Mark for the dot, while ShowFor also
 * writes the time left. They find the button by its window in the buttons dictionary, and a window
 * without one is passed over quietly, so callers needn't check.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Offers, events and gifts come and go, each by its own rules. Here they switch their buttons and dots.</summary>
public sealed partial class ControlUIPanelRight
{
    /// <summary>
    /// Mark reads this list: Mark(Costume, true) still turns the dot off. A window added here loses
    /// its dot.
    /// </summary>
    static readonly TypeWindowInMainMenu[] Sellers =
    [
        Costume, BlackMarket, Facebook, AdsRewardMain, FirstPurchase, LimitedOffer, LimitedShop, LegendarySquad,
        StarterPackage, StarterPackageVuvovaz, StarterPackageDavove, AdvancePackage, RemoveAds,
    ];

    public ButtonWithNotificationAndTime? buttonNewPlayerGift => Timed(NewPlayerGift);
    public ButtonWithNotificationAndTime? buttonNoel => Timed(NoelEvent);
    public ButtonWithNotificationAndTime? buttonOnlineGift => Timed(OnlineGift);
    public ButtonWithNotificationAndTime? buttonHalloween => Timed(HalloweenPopup);
    public ButtonWithNotificationAndTime? buttonLimitedEvent => Timed(LimitedEvent);
    public ButtonWithNotificationAndTime? buttonNewJourney => Timed(NewJourneyPopup);

    public void SetAdvancePackage(bool isActive) => Switch(AdvancePackage, isActive);
    public void SetLimitedOffer(bool isActive) => Switch(LimitedOffer, isActive);
    public void SetActiveStartPurchase(bool isActive) => Switch(FirstPurchase, isActive);

    /// <summary>The button wears the picture of the next gift.</summary>
    public void SetActiveNewPlayerGift(bool isActive)
    {
        // Set before the button is switched on, so it doesn't appear with an old picture. Without
        // a next gift the picture stays as it is.
        if (ObjectDataManager.Instance.currentPlayGiftData is { } next) buttonNewPlayerGift?.icon?.Sprite = next.spriteIconName;
        Switch(NewPlayerGift, isActive);
    }
    public void SetActiveHaloweenButton(bool isActive) => Switch(HalloweenPopup, isActive);
    public void SetActiveNewJourneyButton(bool isActive) => Switch(NewJourneyPopup, isActive);
    public void SetActiveLegendarySquadButton(bool isActive) => Switch(LegendarySquad, isActive);
    public void SetActiveOnlineGiftButton(bool isActive) => Switch(OnlineGift, isActive);

    public void SetNotificationOfferwall(bool value) => Mark(Offerwall, value);
    public void SetNotificationNewPlayerGift(bool value) => Mark(NewPlayerGift, value);

    /// <summary>
    /// Null both when the window has no button and when its button shows no time.
    /// </summary>
    ButtonWithNotificationAndTime? Timed(TypeWindowInMainMenu window) => buttons.GetValueOrDefault(window) as ButtonWithNotificationAndTime;

    public void Switch(TypeWindowInMainMenu window, bool on)
    {
        // An unchanged state ends here, so repeated calls don't lay out the shelf again.
        if (!buttons.TryGetValue(window, out var button) || button.Object.On == on) return;
        button.Object.On = on;
        shelf.LayOut();
    }

    /// <summary>It is there as long as there is time left.</summary>
    public void ShowFor(TypeWindowInMainMenu window, TimeSpan left)
    {
        // Zero or less hides the button and leaves its last text alone; two hours left show it and
        // write the time.
        Switch(window, left > TimeSpan.Zero);
        if (left > TimeSpan.Zero) Timed(window)?.ShowRemaining(left);
    }

    /// <summary>Buttons of sellers never get a dot.</summary>
    public void Mark(TypeWindowInMainMenu window, bool on) =>
        buttons.GetValueOrDefault(window)?.notification.On = on && !Sellers.Contains(window);
}
