namespace Game;

/// <summary>The gifts for videos in the main menu, in order.</summary>
[Table("Data/VideoRewardMainData")]
public sealed class DataVideoRewardMain : ITable
{
    public List<CSVDataVideoRewardMain> listDataVideoRewardMain = [];

    void ITable.Load(TableTexts texts) =>
        listDataVideoRewardMain = [.. CSVReader.Read(texts.Main).Select(row => new CSVDataVideoRewardMain(row))];
}

public sealed class CSVDataVideoRewardMain
{
    /// <summary>Gifts that are always the same. `reward` has those that grow with the hero.</summary>
    readonly List<Item> items;
    readonly List<ResourcesRewardGift> reward;

    /// <summary>How many seconds of automatic play the video pays.</summary>
    public int autoTime;

    public bool isSpecial;

    public CSVDataVideoRewardMain(TableRow row)
    {
        items = [.. Cells(row, "reward_").SelectMany(cell => cell.Split('~')).Select(text => new Item(text))];
        reward = [.. Cells(row, "rewardRange_").Select(text => new ResourcesRewardGift(text))];
        autoTime = row.Int("autoTime", 0);
        isSpecial = bool.TryParse(row.Text("isSpecial", ""), out var special) && special;
    }

    static IEnumerable<string> Cells(TableRow row, string columns) =>
        row.Where(cell => cell.Key.StartsWith(columns, StringComparison.Ordinal) && cell.Value != "").Select(cell => cell.Value);

    /// <summary>Draws the gifts for a hero of this level.</summary>
    public List<Item> Roll(int level)
    {
        var drawn = reward.ConvertAll(range => new Item(range.type, range.id, range.GetRandomValue(level)));
        return drawn.FindLast(item => item.value > 0) is { } item ? [item] : items;
    }
}
