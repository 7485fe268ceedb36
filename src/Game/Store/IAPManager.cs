namespace Game;

/// Sells for money.
public partial class IAPManager : SingletonMonoDontDestroy<IAPManager>;
