namespace Game;

/// <summary>What the journey of the first days asks for, and the chests at its road.</summary>
[Asset]
public sealed class NewJourneyEventData : ITable
{
    /// <summary>In the order in which they are reached. The last one is the end of the road.</summary>
    public List<NewJourneyAccumulateData> accumulateDatas = [];

    /// <summary>Six a day.</summary>
    public QuestData newJourneyQuest = new();

    void ITable.Load(TableTexts texts)
    {
        newJourneyQuest.LoadData(texts["Quests"]);
        accumulateDatas = [.. CSVReader.Read(texts["Points"]).Select(row => new NewJourneyAccumulateData(row))];
    }
}

/// <summary>A chest, and how many points lead there.</summary>
public sealed class NewJourneyAccumulateData(TableRow row)
{
    public readonly int id = row.Int("id"), point = row.Int("point");

    readonly List<Item> rewards = AccessoriesHelper.GetListItemFromDictionary("New Journey Accumulate Data", row, "reward_");

    /// <summary>A costume without a hero is for the one who is played.</summary>
    public ItemGroup Rewards => new()
    {
        allItem = rewards.ConvertAll(static item => item is { type: TypeResources.Skin, id: < 0 }
            ? new(item.type, GameManager.Instance.selectedHeroId, item.value)
            : item),
    };
}
