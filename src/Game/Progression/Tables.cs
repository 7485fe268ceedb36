/*
 * Ties the quest, journey and achievement tables to their loaders: each property hands Table its
 * own backing field and a call on LoadResourceController.
 */
namespace Game;

public partial class ObjectDataManager
{
    public QuestData questData => Table(ref field, static from => from.Load<QuestData>());
    public NewJourneyEventData dataNewJourney => Table(ref field, static from => from.LoadNewJourneyEvent());
    public DataAchievement dataAchievement => Table(ref field, static from => from.LoadAchievement());

    /// <summary>
    /// UserQuestState looks up its id in the list chosen here, so an id means nothing without its
    /// type; Normal and undefined values fall to questData.
    /// </summary>
    public QuestData GetQuestData(DailyQuestType list) => list switch
    {
        DailyQuestType.Noel => DynamicDataLoader.Instance.EventData.listNoelEventQuest,
        DailyQuestType.NewJourney => dataNewJourney.newJourneyQuest,
        _ => questData,
    };
}

public sealed partial class LoadResourceController
{
    public NewJourneyEventData? LoadNewJourneyEvent() => Load<NewJourneyEventData>();
    public DataAchievement? LoadAchievement() => Load<DataAchievement>();
}
