using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public InAppPurchaseHero inAppPurchaseHero => Table(ref field, static from => from.LoadInAppPurchaseHero());
    public DataExchangeRate exchangerateData => Table(ref field, static from => from.LoadExchangeRate());
}

public sealed partial class LoadResourceController
{
    public DataExchangeRate? LoadExchangeRate() => Load<DataExchangeRate>(FORDER_DATA, "ExchangeRateData");
    public InAppPurchaseHero? LoadInAppPurchaseHero() => Load<InAppPurchaseHero>(FORDER_PLAYER, "InAppPurchaseHero");
}
