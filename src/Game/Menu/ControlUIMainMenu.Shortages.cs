using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Whoever lacks something is told where to get it.</summary>
public sealed partial class ControlUIMainMenu
{
    /// <summary>Offers the usual amount, as nobody has said how much is missing.</summary>
    public void OpenNotificationBuyResource(TypeResourcesValue moneyType)
    {
        switch (moneyType)
        {
            case Gold: OpenNotificationLackResource(TypeTabShop.Gold); break;
            case Soul: OpenNotificationLackResource(TypeTabShop.Soul); break;
            case Skip: OpenNotificationLackResource(TypeTabShop.Skip); break;
            case Stamina: OpenNotificationLackResource(TypeTabShop.Stamina); break;
            default: PopupManager.Instance.OpenNotification(Localize.Text("you_dont_have_enough", UtilityGame.GetSymbolItem((int)moneyType))); break;
        }
    }

    /// <summary>The present window makes room, and comes back after it.</summary>
    /// <param name="price">What the player wanted to pay, where that is known.</param>
    public void OpenNotificationLackResource(TypeTabShop type, long price = 0)
    {
        var hub = Hub;
        switch (type)
        {
            case TypeTabShop.Soul: Offer(hub.deltaSoul, UtilityGame.NotificationNotEnoughSoul); break;
            case TypeTabShop.Skip: Offer(hub.deltaSkip, UtilityGame.NotificationNotEnoughSkip); break;
            case TypeTabShop.Stamina when IsStaminaSoldOut:
                PopupManager.Instance.OpenNotification(UtilityGame.NotificationBuyAllStamina);
                break;
            case TypeTabShop.Stamina: Offer(hub.deltaStamina, UtilityGame.NotificationNotEnoughStamina); break;
            default: OpenPopupNotiNotEnoughGold(null); break;
        }

        void Offer(int usual, string text)
        {
            Navigator.HideCurrentPanel();
            PopupManager.Instance.UpdateBuyItems(price > 0 ? (int)Math.Min(price, int.MaxValue) : usual, text, type);
            PopupManager.Instance.OpenBuyItems(Navigator.ShowCurrentPanel);
        }
    }

    static bool IsStaminaSoldOut => ObjectDataManager.Instance.shopData.listItemShopTabStamina.TrueForAll(row => row.IsSoldOut);

    /// <summary>Leads to the packages that hold gold. `callback` runs for a player who stays.</summary>
    public void OpenPopupNotiNotEnoughGold(Action? callback)
    {
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.Deined);
        Hub.isNeedWatchAds = true;
        PopupManager.Instance.OpenNotification2(
            Localize.Text("too_little"),
            $"{UtilityGame.NotificationNotEnoughGold}\n{Localize.Text($"where_{TypeTabShop.Gold.ToString().ToLowerInvariant()}")}",
            Localize.Text("packages"), () => controlShop?.OpenPanelShopPackage(),
            Localize.Text("ok"), callback);
    }

    /// <summary>
    /// Says that all turns of the day are bought, and that the next tier of members gets more, if there is a way to join it.
    /// </summary>
    public void OpenNotificationNoTurn()
    {
        var next = GameCounter.Instance.LastPremiumUser + 1;
        var isOnSale = next <= TypePremiumUser.BigBoss && Navigator.GetPanelPopup(TypeWindowInMainMenu.PremiumUser) != null;
        PopupManager.Instance.OpenNotification(isOnSale
            ? Localize.Text("you_need_premium_member", UtilityGame.GetMemberStringAndColor(next))
            : Localize.Text("you_have_no_turn"));
    }
}
