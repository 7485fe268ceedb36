using static Game.QuestType;

namespace Game;

/// <summary>The quests of the first days. They count from the day on which their page opens.</summary>
public partial class QuestManager
{
    static UserNewJourneyData Journey => Hub.dataAccount!.dataEventNewJourney;

    /// <summary>Once for each account.</summary>
    void NewQuestNewJourney()
    {
        CheckResetEventNewJourney();
        Draw(DailyQuestType.NewJourney, static _ => 0);
        AddValueToQuest(LevelHero, (Hub.currentDataPlayer?.Level ?? 0) + 1, 0);
        // Gear begins at level 1, also that of heroes who are still to come.
        AddValueToQuest(AtkLevel, Math.Max(AchievementManager.GetLevelMaxEquipment(EquipmentType.Weapon), 1), 0);
    }

    /// <summary>Points without a journey would open its chests again.</summary>
    void CheckResetEventNewJourney()
    {
        Journey.Start(Today.Now);
        var (ledger, points) = (ResourcesUtil.Instance, (int)TypeResourcesValue.NewJourneyPoint);
        ledger.SubResource(TypeResources.Resources, points, ledger.GetResourceNewJourneyPoint, ItemSources.ResetEvent, "a_new journey");
    }

    /// <summary>Those that are due. A stage that was won before its page came is won.</summary>
    public void OpenJourneyPages()
    {
        Journey.OpenDuePages();
        var states = Journey.questData.allQuestState;
        for (var i = 0; i < states.Count; i++)
            if (Journey.IsOpen(i / UserNewJourneyData.QuestsEachPage)
                && states[i] is { IsComplete: false, Quest: { type: PlayPVE, required: var stage } } && IsWon(QuestText.StageOf(stage)))
                states[i].value = stage;
        AddOrReplaceCanReward(DailyQuestType.NewJourney);
    }

    static bool IsWon((int Map, int Stage) place) => MapLevelManager.Instance.IsCompletedStage(TypeLevelMap.Normal, place.Map, place.Stage);

    void CreditJourney(QuestCredit deed)
    {
        OpenJourneyPages();
        var states = Journey.questData.allQuestState;
        for (var i = 0; i < states.Count; i++)
        {
            var state = states[i];
            if (!Journey.IsOpen(i / UserNewJourneyData.QuestsEachPage) || state.Quest?.type != deed.Type) continue;
            if (deed.Type != KillMonster && state.target != deed.Target) continue;
            // A level that was reached, or one more of many.
            state.value = deed.Type is PlayPVE or LevelHero or AtkNumber
                ? Math.Max(state.value, deed.Value)
                : ValueChecking.CheckedAdd(state.value, deed.Value);
        }
        AddOrReplaceCanReward(DailyQuestType.NewJourney);
    }

    /// <summary>Marks a chest at the road and pays what is in it, in one step. False when there is nothing to take.</summary>
    public bool ClaimMilestone(NewJourneyAccumulateData chest)
    {
        var reward = chest.Rewards;
        if (!Journey.CanOpen(chest) || !ResourcesUtil.Instance.CanAddResource(reward.allItem)) return false;
        Journey.rewardedAccumulates.Add(chest.id);
        ResourcesUtil.Instance.ReceiveItem(reward, ItemSources.NewJourneyAccumulate, $"{chest.id}", isBuy: false);
        return true;
    }
}
