using System.Globalization;

namespace Game;

/// <summary>All that the night shop may have on its shelf.</summary>
[Table("Accessories/AccessoriesData/BlackMaketItem")]
public sealed class DataBlackMarket : ITable
{
    public List<BlackMarketData> rows = [];

    void ITable.Load(TableTexts texts) => rows = [.. CSVReader.Read(texts.Main).Select(row => new BlackMarketData(row))];
}

public sealed class BlackMarketData(TableRow row) : BagOffer(row, row.Read("reward", cell => new Item(cell)), "money_price")
{
    /// <summary>Its weight in the draw of a new shelf, by how often it stood on the old one.</summary>
    readonly float[] rate =
        row.Read("rate", cell => Array.ConvertAll(cell.Split(':'), text => float.Parse(text, CultureInfo.InvariantCulture)));

    protected override string Source => "black_market";

    public float RateAfter(List<int> shelf)
    {
        var times = shelf.Count(offer => offer == id);
        return times < rate.Length ? rate[times] : 0;
    }

    protected override void Bought(ItemGroup goods)
    {
        Hub.dataAccount!.dataBlackMarket.Sell(id);
        Deeds.Tell(QuestType.BuyBlackMarket, 1);
        var popups = PopupManager.Instance;
        popups.PostEvent(EventID.BuyBlackMarketSuccess, goods);
        popups.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            goods, Localize.Text("black_market"), UtilityGame.NotificationRecieved));
    }
}

/// <summary>What new shelves of a day cost, by the tier of the member.</summary>
[Table("Accessories/AccessoriesData/ResetBlackMarketData")]
public sealed class DataResetMarkets : ITable
{
    public List<DataResetMarket> rows = [];

    void ITable.Load(TableTexts texts) => rows = [.. CSVReader.Read(texts.Main).Select(row => new DataResetMarket(row))];
}

public sealed class DataResetMarket(TableRow row)
{
    public readonly TypePremiumUser levelMember = (TypePremiumUser)row.Int("levelMember");
    public readonly List<Item> resetPrices = AccessoriesHelper.GetListItemFromDictionary(row, "resetPrices");
}
