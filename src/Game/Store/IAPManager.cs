namespace Game;

/// Sells for money.
public partial class IAPManager : SingletonMonoDontDestroy<IAPManager>
{
    /// <summary>Nothing is sold yet: the player hears so.</summary>
    public void BuyIAP(PetSupportData item) => PopupManager.Instance.OpenNotification(Localize.GetLocalizedString("store_not_open"), isYesNo: false);
}
