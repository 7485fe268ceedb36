using static Game.DailyQuestType;

namespace Game;

/// <summary>How the lists begin.</summary>
public partial class QuestManager
{
    /// <summary>The monster to hunt before the player has met any: the third one of the first land.</summary>
    const int FirstPrey = 2;

    /// <summary>Runs when the account is loaded.</summary>
    public void Init()
    {
        foreach (var list in (DailyQuestType[])[Normal, Noel])
            if (UserDataQuest(list).allQuestState.Count == 0) NewQuest(list);
        if (!Journey.IsStarted) NewQuestNewJourney();
        foreach (var list in Enum.GetValues<DailyQuestType>()) AddOrReplaceCanReward(list);
    }

    /// <summary>Counts the day on the journey, and draws the daily quests anew.</summary>
    public void StartDay()
    {
        AddValueToQuest(QuestType.LoginDay, 1, 0);
        NewQuest(Normal);
        NewQuest(Noel);
        Hub.PostEvent(EventID.UpdateQuestProcess);
    }

    public void NewQuest(DailyQuestType list)
    {
        Draw(list, quest => quest.type == QuestType.KillMonster ? NewestPrey() : 0);
        AddOrReplaceCanReward(list);
    }

    void Draw(DailyQuestType list, Func<QuestElement, int> target)
    {
        var (record, quests) = (UserDataQuest(list), ObjectDataManager.Instance.GetQuestData(list).listQuest);
        // The Long Night has ten lights, and the journey its pages.
        if (list == Normal) quests = quests.FindAll(static quest => QuestWay.IsOpen(quest.type));
        record.levelRewardQuest = Hub.dataCreatePlayer!.bonusLevelUp;
        record.allQuestState = quests.ConvertAll(quest => new UserQuestState { id = quest.id, type = list, target = target(quest) });
        SpareLastUpgrades(quests.FindLast(quest => quest.type == QuestType.UpgardeItem)?.required ?? 0);
    }

    /// <summary>The monster that was met last for the first time and can be hunted.</summary>
    static int NewestPrey()
    {
        var met = GameCounter.Instance.allTimeCounterData.killedEnemies;
        for (var i = met.Count - 1; i >= 0; i--)
            if (int.TryParse(met[i].enemyId, out var monster) && ObjectDataManager.Instance.CanBeHunted(monster)) return monster;
        return FirstPrey;
    }

    /// <summary>The upgrade quest is done at once when fewer upgrades are left than it asks for.</summary>
    static void SpareLastUpgrades(int required)
    {
        const int kinds = 4;
        var left = kinds * (UtilityGame.MAX_EQUIPMENT_LEVEL + 1) - AchievementManager.AllGear.Sum(AchievementManager.GetLevelMaxEquipment);
        if (left < required) AddValueToQuest(QuestType.UpgardeItem, required, 0);
    }
}
