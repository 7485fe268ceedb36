using static Game.ResourcesFolderPath;

namespace Game;

/// <summary>What the two wheels of the menu hold.</summary>
[Asset]
public sealed class LuckyPrizeData : ITable
{
    /// <summary>In gems: other prizes, and one coin.</summary>
    public int refreshPrice, normalCoinPrice;

    /// <summary>How often the prizes are changed for nothing; each time comes back after so many seconds.</summary>
    public int freeRefreshMax, timeRefreshFree;

    /// <summary>The coins for ten turns.</summary>
    public int coinMultiCost;

    /// <summary>Clockwise. The last one takes the place of what the player owns already.</summary>
    public List<LuckyPrizeItem> listPeasantPrize = [], listRoyalPrize = [];

    void ITable.Load(TableTexts texts)
    {
        var rows = CSVReader.Read(texts.Main);
        listPeasantPrize = Of(rows, TypeLuckyPrize.Peasant);
        listRoyalPrize = Of(rows, TypeLuckyPrize.Royal);
        var settings = CSVReader.Read(texts["Settings"])[0];
        refreshPrice = settings.Int("refreshPrice");
        normalCoinPrice = settings.Int("normalCoinPrice");
        freeRefreshMax = settings.Int("freeRefreshMax");
        timeRefreshFree = settings.Int("timeRefreshFree");
        coinMultiCost = settings.Int("coinMultiCost");
    }

    static List<LuckyPrizeItem> Of(List<TableRow> rows, TypeLuckyPrize wheel) =>
        rows.FindAll(row => row.Int("id") == (int)wheel).ConvertAll(static row => new LuckyPrizeItem(row));

    public List<LuckyPrizeItem> GetLuckyPrizeItem(TypeLuckyPrize wheel) =>
        wheel == TypeLuckyPrize.Peasant ? listPeasantPrize : listRoyalPrize;
}

/// <summary>A field of a wheel.</summary>
public sealed class LuckyPrizeItem(TableRow row)
{
    /// <summary>Its weight, and what each step of luck adds to it.</summary>
    public readonly float rate = row.Float("rate"), lucky = row.Float("lucky");

    /// <summary>It uses the luck up, and comes once in ten turns.</summary>
    public readonly bool isSpecial = row.Bool("isSpecial");

    /// <summary>One of them lies there at a time.</summary>
    public readonly List<ItemRange> listResouces = [.. Enumerable.Range(1, row.Count)
        .Select(group => $"group_{group}").TakeWhile(row.ContainsKey).Select(group => row.Read(group, static cell => new ItemRange(cell)))];
}

public partial class ObjectDataManager
{
    public LuckyPrizeData luckyprizeData => Table(ref field, static from => from.LoadLuckyPrize());
}

public sealed partial class LoadResourceController
{
    public LuckyPrizeData? LoadLuckyPrize() => Load<LuckyPrizeData>(FORDER_DATA, "LuckyPrizeData");
}
