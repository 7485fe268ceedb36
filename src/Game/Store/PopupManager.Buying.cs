/*
 * Opens the popups that sell currencies and turns. A lacking currency is sorted by its id: gold
 * goes out as an event, soul, skip and stamina go to the item popup, and others only get a
 * notification. Turn sales reach one of two popups of the same class through a shared helper. Each
 * popup is looked up on use, and a missing one is skipped silently.
 */
using static Game.TypeResourcesValue;

namespace Game;

public sealed partial class PopupManager
{
    public ControlUIBuyItems? popupBuyItem => GetPoup<ControlUIBuyItems>(PopupType.BuyItem);
    public ControlUiBuyTurn? popupBuyTurn => GetPoup<ControlUiBuyTurn>(PopupType.BuyTurn);
    public ControlUiBuyTurn? popupBuyTurnHaveAds => GetPoup<ControlUiBuyTurn>(PopupType.BuyTurnHaveAds);

    public void UpdateBuyItems(int value, string notification, TypeTabShop typeTabShop) =>
        popupBuyItem?.UpdateInfo(value, notification, typeTabShop);

    public void OpenBuyItems(Action? callbackClose = null) => popupBuyItem?.Open(callbackClose);

    /// <summary>Offers a currency that the player lacks. Gold is offered by the main menu.</summary>
    public void OpenBuyItems(TypeResources resources, int id, int value, Action? callbackClose = null)
    {
        // Other kinds end here: no popup opens and callbackClose isn't called.
        if (resources != TypeResources.Resources) return;
        switch ((TypeResourcesValue)id)
        {
            case Gold: this.PostEvent(EventID.SuggestBuyGold, callbackClose); break;
            case Soul: Offer(UtilityGame.NotificationNotEnoughSoul, TypeTabShop.Soul); break;
            case Skip: Offer(UtilityGame.NotificationNotEnoughSkip, TypeTabShop.Skip); break;
            case Stamina: Offer(UtilityGame.NotificationNotEnoughStamina, TypeTabShop.Stamina); break;
            // Nobody sells it.
            default: OpenNotification(Localize.Text("warning_not_enough_resource", Currencies.Amount(id, value)), callbackClose); break;
        }

        void Offer(string notification, TypeTabShop tab)
        {
            // Filled before it opens, so that it doesn't show the amount and tab of an earlier
            // offer.
            UpdateBuyItems(value, notification, tab);
            OpenBuyItems();
        }
    }

    public void OpenBuyTurn(TurnSale sale) => Open(popupBuyTurn, sale);
    public void OpenBuyTurnHaveAds(TurnSale sale) => Open(popupBuyTurnHaveAds, sale);

    static void Open(ControlUiBuyTurn? popup, TurnSale sale)
    {
        popup?.Init(sale);
        popup?.Open();
    }
}
