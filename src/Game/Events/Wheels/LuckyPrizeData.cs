namespace Game;

/// <summary>The tables of the two wheels.</summary>
[Table("Data/LuckyPrizeData")]
public sealed class LuckyPrizeData : ITable
{
    /// <summary>The prices in gems of other prizes, and of one coin.</summary>
    public int refreshPrice, normalCoinPrice;

    /// <summary>How often the prizes can be changed for free, and after how many seconds a used chance comes back.</summary>
    public int freeRefreshMax, timeRefreshFree;

    /// <summary>How many coins ten turns cost.</summary>
    public int coinMultiCost;

    /// <summary>Clockwise. The last prize replaces those that the player has already.</summary>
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
    /// <summary>Its weight in the draw, and how much each point of luck adds to it.</summary>
    public readonly float rate = row.Float("rate"), lucky = row.Float("lucky");

    /// <summary>Winning it uses up the luck, and it comes at most once in ten turns.</summary>
    public readonly bool isSpecial = row.Bool("isSpecial");

    /// <summary>The prizes that may lie on this field, one at a time.</summary>
    public readonly List<ItemRange> listResouces = [.. Enumerable.Range(1, row.Count)
        .Select(group => $"group_{group}").TakeWhile(row.ContainsKey).Select(group => row.Read(group, AccessoriesHelper.RewardRange))];
}

public partial class ObjectDataManager
{
    public LuckyPrizeData luckyprizeData => Table(ref field, static from => from.LoadLuckyPrize());
}

public sealed partial class LoadResourceController
{
    public LuckyPrizeData? LoadLuckyPrize() => Load<LuckyPrizeData>();
}
