using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public DataExchangeRate exchangerateData => Table(ref field, static from => from.LoadExchangeRate());
    public DataShop shopData => Table(ref field, static from => from.LoadShopData());
    public DataPackage packageData => Table(ref field, static from => from.LoadPackageData());
    public DataItemShopAccessories itemshopaccessoriesData => Table(ref field, static from => from.LoadItemShopAccessories());
    public DataBlackMarket blackMarketData => Table(ref field, static from => from.LoadBlackMarket());
    public DataResetMarkets resetMarketData => Table(ref field, static from => from.LoadResetMarket());

    public DataInvestment investmentData => Table(ref field, static from => from.LoadInvestmentData());
    public DataGrowUp growupData => Table(ref field, static from => from.LoadGrowUpData());

    public List<GrowUpData> growUpDatas => growupData.growUpDatas;
    public GrowUpData growUpData => growUpDatas[0];
    public GrowUpData growUpDataSkip => growUpDatas[1];

    public BlackMarketData GetBlackmarketData(int id) => blackMarketData.rows.Find(row => row.id == id) ?? blackMarketData.rows[0];

    /// <summary>What the night shop's next shelves of the day cost this player, in order.</summary>
    public List<Item> ResetPrices => resetMarketData.rows.Find(row => (int)row.levelMember == MyPremium.id)?.resetPrices ?? [];

    /// <summary>What is sold for the bags.</summary>
    public IEnumerable<Item> SoldInShop => itemshopaccessoriesData.listItemShopAccessories.Select(offer => offer.reward);
    public IEnumerable<Item> SoldOnBlackMarket => blackMarketData.rows.Select(offer => offer.reward);
}

public sealed partial class LoadResourceController
{
    public DataExchangeRate? LoadExchangeRate() => Load<DataExchangeRate>(FORDER_DATA, "ExchangeRateData");
    public DataShop? LoadShopData() => Load<DataShop>(FORDER_DATA, "ShopData");
    public DataPackage? LoadPackageData() => Load<DataPackage>(FORDER_DATA, "PackageData");
    public DataItemShopAccessories? LoadItemShopAccessories() => Load<DataItemShopAccessories>(FORDER_DATA, "ItemShopAccessories");
    public DataBlackMarket? LoadBlackMarket() => Load<DataBlackMarket>(FORDER_ACCESSORIES, "AccessoriesData/BlackMaketItem");
    public DataInvestment? LoadInvestmentData() => Load<DataInvestment>(FORDER_DATA, "InvestmentsData");
    public DataGrowUp? LoadGrowUpData() => Load<DataGrowUp>(FORDER_DATA, "GrowUpData");
    public DataResetMarkets? LoadResetMarket() => Load<DataResetMarkets>(FORDER_ACCESSORIES, "AccessoriesData/ResetBlackMarketData");
}
