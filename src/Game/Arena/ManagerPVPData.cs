namespace Game;

/// <summary>The design tables of the arena.</summary>
[Table("Prefabs/PVPData")]
public sealed class ManagerPVPData : ITable
{
    const int FindsADay = 100, FreeFinds = 2, HeroesWithAccessories = UtilityGame.MAX_HERO;

    /// <summary>How much health both heroes lose with time: first the stronger one, then the weaker.</summary>
    public List<RulesPVPData> listRulesPvpData = [];

    /// <summary>By hero id: the share of his damage that other heroes take. It makes all heroes equal, and fights long.</summary>
    public List<float> listBlowsOnHeroes = [];

    /// <summary>The prizes of a week, by rank.</summary>
    public List<PrizeRankWeekData> listPrizeRankWeekData = [];

    /// <summary>The points for a win and a defeat, and the price in points for leaving an opponent or asking for another one.</summary>
    public int eloWin, eloLose, eloQuit, eloFindNext;

    /// <summary>The price in gems for each further opponent of a day.</summary>
    public List<int> listSoulNextFind = [];

    /// <summary>The highest bets, the bets against an equal opponent, and the steps between bets.</summary>
    public int goldMax, soulMax, goldDefault, soulDefault, stepGold, stepSoul;

    /// <summary>What made-up opponents may wear, by hero id.</summary>
    public List<ListDataRandomAccessories> listDataRandomAccessories = [];

    /// <summary>`rank` counts from 1.</summary>
    public PrizeRankWeekData? PrizeOf(int rank) => listPrizeRankWeekData.Find(row => row.minRank <= rank && rank <= row.maxRank);

    void ITable.Load(TableTexts texts)
    {
        listRulesPvpData = CSVReader.Read(texts["rulesPvp"]).ConvertAll(row => row.Record<RulesPVPData>());
        listBlowsOnHeroes = CSVReader.ReadRows(texts["blowsOnHeroes"], row => row.Float("share"));
        listPrizeRankWeekData = CSVReader.ReadRows(texts["prizeRankWeek"], row => new PrizeRankWeekData(row));
        var elo = CSVReader.ReadFirst(texts["elo"]);
        (eloWin, eloLose, eloQuit, eloFindNext) = (elo.Int("eloWin"), elo.Int("eloLose"), elo.Int("eloQuit"), elo.Int("eloFindNext"));
        listSoulNextFind = Costs(elo.Int("findNext3rd"));
        var bets = CSVReader.ReadFirst(texts["betPrize"]);
        (goldMax, goldDefault, stepGold) = (bets.Int("goldMax"), bets.Int("goldDefault"), bets.Int("stepGold"));
        (soulMax, soulDefault, stepSoul) = (bets.Int("soulMax"), bets.Int("soulDefault"), bets.Int("stepSoul"));
        for (var hero = 1; hero <= HeroesWithAccessories; hero++)
            listDataRandomAccessories.Add(new()
            {
                listDataRandomAccessories = CSVReader.ReadRows(texts[$"randomAccessories_char{hero}"], row => new DataRandomAccessory(row)),
            });
    }

    static List<int> Costs(int first)
    {
        List<int> costs = [.. Enumerable.Repeat(0, FreeFinds), first];
        for (var i = costs.Count; i < FindsADay; i++) costs.Add(costs[i - 1] + i + 2);
        return costs;
    }
}

public sealed class RulesPVPData
{
    /// <summary>The share of health that the hero loses each time, and the seconds between.</summary>
    public float valueLostHpFirst;
    public int timeStepLostHp;

    /// <summary>Not used: the loss doesn't grow.</summary>
    public float valueLostHpStep;
}

/// <summary>The prize for a range of ranks, both ends included.</summary>
public sealed class PrizeRankWeekData(TableRow row)
{
    readonly Vector2Int ranks = row.Range("rank");

    public int minRank => ranks.x;
    public int maxRank => ranks.y;
    public readonly List<Item> listPrizeResources = AccessoriesHelper.GetListItemFromDictionary("Reward rank PVP", row, "reward_");
}

public sealed class ListDataRandomAccessories
{
    public List<DataRandomAccessory> listDataRandomAccessories = [];
}

/// <summary>What a made-up opponent may wear. Each list has values with their thresholds, rising to 1.</summary>
public sealed class DataRandomAccessory
{
    /// <summary>The levels of heroes for this row. The last one isn't included.</summary>
    public Vector2Int level;
    public List<Vector2> listAccessories = [], listTierSlot1 = [], listTierSlot2 = [];

    public DataRandomAccessory() { }

    public DataRandomAccessory(TableRow row)
    {
        level = row.Range("level");
        listAccessories = row.Read("idAccessories", GetListVector2FromString);
        listTierSlot1 = row.Read("tierSlot1", GetListVector2FromString);
        listTierSlot2 = row.Read("tierSlot2", GetListVector2FromString);
    }

    /// <summary>The cell has the form "value:weight~value:weight".</summary>
    static List<Vector2> GetListVector2FromString(string cell)
    {
        List<Vector2> values = [.. cell.Split('~').Select(Weighted)];
        var (sum, whole) = (0f, values.Sum(value => value.Y));
        return values.ConvertAll(value => new Vector2(value.X, (sum += value.Y) / whole));

        static Vector2 Weighted(string piece)
        {
            var fields = new TextFields(piece);
            return new(fields.Real(), fields.Real());
        }
    }
}
