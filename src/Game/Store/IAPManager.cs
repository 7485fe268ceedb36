namespace Game;

/// <summary>Sells for money.</summary>
public partial class IAPManager : SingletonMonoDontDestroy<IAPManager>
{
    /// <summary>Nothing is sold yet: the player hears so.</summary>
    public void BuyIAP(PetSupportData item) => PopupManager.Instance.OpenNotification(Localize.GetLocalizedString("store_not_open"), isYesNo: false);
}
