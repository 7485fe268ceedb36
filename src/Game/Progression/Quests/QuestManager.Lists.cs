using static Game.DailyQuestType;

namespace Game;

/// <summary>How the lists begin.</summary>
public partial class QuestManager
{
    /// <summary>Asked for until the player has met more: the third monster of the first land.</summary>
    const int FirstPrey = 2;

    /// <summary>When the account is loaded.</summary>
    public void Init()
    {
        foreach (var list in (DailyQuestType[])[Normal, Noel])
            if (UserDataQuest(list).allQuestState.Count == 0) NewQuest(list);
        if (!Journey.IsStarted) NewQuestNewJourney();
        foreach (var list in Enum.GetValues<DailyQuestType>()) AddOrReplaceCanReward(list);
    }

    /// <summary>A new day: it counts on the journey, and the daily quests begin anew.</summary>
    public void StartDay()
    {
        HandOverDay();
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
        record.levelRewardQuest = Hub.dataCreatePlayer!.bonusLevelUp;
        record.allQuestState = quests.ConvertAll(quest => new UserQuestState { id = quest.id, type = list, target = target(quest) });
        SpareLastUpgrades(quests.FindLast(quest => quest.type == QuestType.UpgardeItem)?.required ?? 0);
    }

    /// <summary>The last kind that the player has met for the first time, if it can be hunted.</summary>
    static int NewestPrey()
    {
        var met = GameCounter.Instance.allTimeCounterData.killedEnemies;
        for (var i = met.Count - 1; i >= 0; i--)
            if (int.TryParse(met[i].enemyId, out var monster) && ObjectDataManager.Instance.CanBeHunted(monster)) return monster;
        return FirstPrey;
    }

    /// <summary>Whoever has fewer upgrades left than the quest asks for gets it at once.</summary>
    static void SpareLastUpgrades(int required)
    {
        const int kinds = 4;
        var left = kinds * (UtilityGame.MAX_EQUIPMENT_LEVEL + 1) - AchievementManager.AllGear.Sum(AchievementManager.GetLevelMaxEquipment);
        if (left < required) AddValueToQuest(QuestType.UpgardeItem, required, 0);
    }
}
