/// <summary>Every quest says what it asks for, and pays; the journey has its pages and its chests.</summary>
class Quests : ContentRule
{
    static NewJourneyEventData Journey => Data.dataNewJourney;

    public override IEnumerable<string> Breaches()
    {
        Localize.CurrentLanguageStrings = Assets.Get<LanguageData>("Languages/English")!.currentLanguageStrings;
        var (quests, chests) = (Journey.newJourneyQuest.listQuest, Journey.accumulateDatas);
        return
        [
            .. Of(DailyQuestType.Normal),
            .. Of(DailyQuestType.NewJourney),
            .. Unless(quests.Count == UserNewJourneyData.Pages * UserNewJourneyData.QuestsEachPage, "a page of the journey isn't full"),
            .. Unless(chests.Zip(chests.Skip(1)).All(pair => pair.First.point < pair.Second.point), "the journey's chests aren't in order"),
        ];
    }

    static IEnumerable<string> Of(DailyQuestType list) =>
        from quest in Data.GetQuestData(list).listQuest.Index()
        from breach in Check(quest.Index, quest.Item, list)
        select $"{list} quest {quest.Index}: {breach}";

    static IEnumerable<string> Check(int place, QuestElement quest, DailyQuestType list) =>
    [
        .. Unless(quest.id == place, "its id isn't its place"),
        .. Unless(QuestText.Of(quest, new() { type = list }) != "", $"{quest.type} has no text"),
        .. Unless(quest.rewards.Count > 0, "it pays nothing"),
        .. Unless(quest.type != QuestType.PlayPVE || quest.required % UtilityGame.MAX_STAGE_IN_MAP == 0, "no land ends there"),
    ];
}
