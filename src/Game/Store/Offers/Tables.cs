/*
 * ObjectDataManager gives the game its offer tables, and LoadResourceController has the load
 * method for each. A property hands Table its own backing field by reference, with a static lambda
 * that names the method to call on the controller. MoneyOffers builds one new list from these
 * tables on each read, with limited packs split into their bundles, so a further table of offers
 * for money has to be added there too.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataStarterPackage starterPackData => Table(ref field, static from => from.LoadStarterPackData());
    public DataAdvancePack advancePackData => Table(ref field, static from => from.LoadAdvancePackData());
    public DataFirstPurchase firstpurchaseData => Table(ref field, static from => from.LoadFirstPurchaseData());
    public DataLimitedOffer limitedofferData => Table(ref field, static from => from.LoadLimitedOffer());
    public LegendarySquadData dataLegendarySquad => Table(ref field, static from => from.LoadLegendarySquadData());
    public LegendarySquadPackageData dataLegendarySquadPackage => Table(ref field, static from => from.LoadLegendarySquadPackageData());

    /// <summary>
    /// Goes through the table on each access and keeps no reference of its own that could go stale.
    /// </summary>
    public List<LimitedOfferPackData> listLimitedOfferData => limitedofferData.listLimitedOfferData;

    /// <summary>All offers for money but those of guests.</summary>
    public IEnumerable<MoneyOffer> MoneyOffers =>
    [
        firstpurchaseData.firstPurchaseData,
        .. starterPackData.starterPackageData,
        .. advancePackData.advancePackageData,
        .. listLimitedOfferData.SelectMany(pack => pack.listBundle),
        .. dataLegendarySquadPackage.listData,
    ];
}

public sealed partial class LoadResourceController
{
    public DataStarterPackage? LoadStarterPackData() => Load<DataStarterPackage>();
    public DataAdvancePack? LoadAdvancePackData() => Load<DataAdvancePack>();
    public DataFirstPurchase? LoadFirstPurchaseData() => Load<DataFirstPurchase>();
    public DataLimitedOffer? LoadLimitedOffer() => Load<DataLimitedOffer>();
    public LegendarySquadData? LoadLegendarySquadData() => Load<LegendarySquadData>();
    public LegendarySquadPackageData? LoadLegendarySquadPackageData() => Load<LegendarySquadPackageData>();
}
