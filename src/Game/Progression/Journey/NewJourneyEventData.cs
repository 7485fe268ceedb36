namespace Game;

/// <summary>The quests of the first days' journey, and the chests at its road.</summary>
[Table("Data/NewJourneyEventData")]
public sealed class NewJourneyEventData : ITable
{
    /// <summary>In the order in which they are reached. The last one is the end of the road.</summary>
    public List<NewJourneyAccumulateData> accumulateDatas = [];

    /// <summary>Six for each day.</summary>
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

    public ItemGroup Rewards => new()
    {
        allItem = rewards.ConvertAll(static item => item is { type: TypeResources.Skin, id: < 0 } ? Costume(item) : item),
    };

    /// <summary>A costume without a hero is for the selected one: the next that he lacks, or its worth in gems when he has them all.</summary>
    static Item Costume(Item wanted)
    {
        var hero = Hub.selectedHeroId;
        var costumes = ObjectDataManager.Instance.GetListSkinData(hero);
        return costumes.Find(costume => !Hub.IsOwnedSkin(hero, costume.id)) is { } lacking
            ? new(wanted.type, hero, lacking.id)
            : new(TypeResources.Resources, (int)TypeResourcesValue.Soul, (int)costumes.Find(costume => costume.id == wanted.value)!.soul);
    }
}
