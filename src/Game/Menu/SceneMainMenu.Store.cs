/*
 * Passes the wish to remove ads straight to IAPManager.
 */
namespace Game;

public sealed partial class SceneMainMenu
{
    public static void BuyRemoveAd() => IAPManager.Instance.RemoveAd();
}
