using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public DataStarterPackage starterPackData => Table(ref field, static from => from.LoadStarterPackage());
    public DataAdvancePack advancePackData => Table(ref field, static from => from.LoadAdvancePack());
    public DataFirstPurchase firstPurchase => Table(ref field, static from => from.LoadFirstPurchase());
    public DataLimitedOffer limitedOfferData => Table(ref field, static from => from.LoadLimitedOffer());
    public LegendarySquadData dataLegendarySquad => Table(ref field, static from => from.LoadLegendarySquad());
    public LegendarySquadPackageData dataLegendarySquadPackage => Table(ref field, static from => from.LoadLegendarySquadPackage());

    public List<LimitedOfferPackData> listLimitedOfferData => limitedOfferData.listLimitedOfferData;

    /// <summary>Of every kind.</summary>
    public IEnumerable<MoneyOffer> MoneyOffers =>
    [
        firstPurchase.firstPurchaseData,
        .. starterPackData.starterPackageData,
        .. advancePackData.advancePackageData,
        .. listLimitedOfferData.SelectMany(pack => pack.listBundle),
        .. dataLegendarySquadPackage.listData,
        .. DynamicDataLoader.Instance.EventData.listEventWeekendPackOffer.SelectMany(static offers => offers),
        .. DynamicDataLoader.Instance.EventData.eventWeenkendPackOfferOverride,
    ];
}

public sealed partial class LoadResourceController
{
    public DataStarterPackage? LoadStarterPackage() => Load<DataStarterPackage>(FORDER_DATA, "StarterPackagesData");
    public DataAdvancePack? LoadAdvancePack() => Load<DataAdvancePack>(FORDER_DATA, "AdvancePackData");
    public DataFirstPurchase? LoadFirstPurchase() => Load<DataFirstPurchase>(FORDER_DATA, "FirstPurchaseData");
    public DataLimitedOffer? LoadLimitedOffer() => Load<DataLimitedOffer>(FORDER_DATA, "LimitedOfferData");
    public LegendarySquadData? LoadLegendarySquad() => Load<LegendarySquadData>(FORDER_DATA, "LegendarySquadData");
    public LegendarySquadPackageData? LoadLegendarySquadPackage() => Load<LegendarySquadPackageData>(FORDER_DATA, "LegendarySquadPackageData");
}
