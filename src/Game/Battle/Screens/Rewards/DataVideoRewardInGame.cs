/*
 * Turns each row of the table into a stage level and three possible prizes: gold, soul and
 * stamina. Loading reads a range and a rate for each currency, then Shares rewrites the rates in
 * place as running sums. A draw between 0 and 1 can then be compared with them in list order.
 */
namespace Game;

/// <summary>What a video may pay after a stage of the campaign; the row is the stage's.</summary>
[Table("Data/VideoRewardInGameData")]
public sealed class DataVideoRewardInGame : ITable
{
    public List<CSVDataVideoRewardInGame> listDataVideoRewardInGame = [];

    void ITable.Load(TableTexts texts) =>
        listDataVideoRewardInGame = [.. CSVReader.Read(texts.Main).Select(row => new CSVDataVideoRewardInGame(row))];
}

public sealed class CSVDataVideoRewardInGame
{
    public int level;

    /// <summary>Their chances are running sums, up to 1.</summary>
    public List<ItemRangeAndRate> itemRangeAndRates;

    public CSVDataVideoRewardInGame(TableRow row)
    {
        level = row.Int("level");
        itemRangeAndRates = Shares(
            Entry(row, "gold", TypeResourcesValue.Gold), Entry(row, "soul", TypeResourcesValue.Soul), Entry(row, "stamina", TypeResourcesValue.Stamina));
    }

    /// <summary>
    /// The total is taken before the loop, because the loop overwrites the rates it was added from.
    /// Rates of 50, 30 and 20 become 0.5, 0.8 and 1, so reordering the entries afterwards would
    /// break the sums.
    /// </summary>
    static List<ItemRangeAndRate> Shares(params List<ItemRangeAndRate> entries)
    {
        var (sum, all) = (0f, entries.Sum(entry => entry.rate));
        foreach (var entry in entries) entry.rate = (sum += entry.rate) / all;
        return entries;
    }

    static ItemRangeAndRate Entry(TableRow row, string name, TypeResourcesValue currency)
    {
        var amount = new ValueDuo(row.Int($"{name}RewardMin"), row.Int($"{name}RewardMax"));
        return new(new() { type = TypeResources.Resources, id = (int)currency, valueRange = amount }, row.Float($"{name}RewardRate"));
    }
}
