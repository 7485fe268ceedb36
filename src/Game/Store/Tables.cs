/*
 * Gives the store its design tables. Each `Table` property hands over its own backing field and a
 * loader that calls the matching method of `LoadResourceController`, so a new table needs both
 * halves. The black market goes through `DesignTables` instead.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataExchangeRate exchangerateData => Table(ref field, static from => from.LoadExchangeRate());
    public DataShop shopData => Table(ref field, static from => from.LoadShopData());
    public DataPackage packageData => Table(ref field, static from => from.LoadPackageData());
    public DataItemShopAccessories itemshopaccessoriesData => Table(ref field, static from => from.LoadItemShopAccessories());

    public DataInvestment investmentData => Table(ref field, static from => from.LoadInvestmentData());
    public DataGrowUp growupData => Table(ref field, static from => from.LoadGrowUpData());

    public List<GrowUpData> growUpDatas => growupData.growUpDatas;
    /// <summary>
    /// The two packs are told apart by position alone: row 0 here, row 1 for skips. Reordering the
    /// table swaps them, and a missing row throws.
    /// </summary>
    public GrowUpData growUpData => growUpDatas[0];
    public GrowUpData growUpDataSkip => growUpDatas[1];

    static List<BlackMarketData> BlackMarket => DesignTables.Of<DataBlackMarket>().rows;

    /// <summary>
    /// An id without a row gives the first row, never null. An empty table still throws, at the
    /// index.
    /// </summary>
    public BlackMarketData GetBlackmarketData(int id) => BlackMarket.Find(row => row.id == id) ?? BlackMarket[0];

    /// <summary>What is sold for the bags.</summary>
    public IEnumerable<Item> SoldInShop => itemshopaccessoriesData.listItemShopAccessories.Select(offer => offer.reward);
    public IEnumerable<Item> SoldOnBlackMarket => BlackMarket.Select(offer => offer.reward);
}

public sealed partial class LoadResourceController
{
    public DataExchangeRate? LoadExchangeRate() => Load<DataExchangeRate>();
    public DataShop? LoadShopData() => Load<DataShop>();
    public DataPackage? LoadPackageData() => Load<DataPackage>();
    public DataItemShopAccessories? LoadItemShopAccessories() => Load<DataItemShopAccessories>();
    public DataInvestment? LoadInvestmentData() => Load<DataInvestment>();
    public DataGrowUp? LoadGrowUpData() => Load<DataGrowUp>();
}
