using static Game.QuestType;

namespace Game;

/// <summary>The quests of the first days. Deeds count from the day on which the page of a quest opens.</summary>
public partial class QuestManager
{
    static UserNewJourneyData Journey => Hub.dataAccount!.dataEventNewJourney;

    /// <summary>Begins the journey, once for each account.</summary>
    void NewQuestNewJourney()
    {
        CheckResetEventNewJourney();
        Draw(DailyQuestType.NewJourney, static _ => 0);
        AddValueToQuest(LevelHero, (Hub.currentDataPlayer?.Level ?? 0) + 1, 0);
        // Gear is at level 1 from the start, even without a hero.
        AddValueToQuest(AtkLevel, Math.Max(AchievementManager.GetLevelMaxEquipment(EquipmentType.Weapon), 1), 0);
    }

    /// <summary>Old points would open the chests of the new journey.</summary>
    void CheckResetEventNewJourney()
    {
        Journey.Start(Today.Now);
        var (ledger, points) = (Ledger, (int)TypeResourcesValue.NewJourneyPoint);
        ledger.SubResource(TypeResources.Resources, points, ledger.GetResourceNewJourneyPoint, ItemSources.ResetEvent, "a_new journey");
    }

    /// <summary>Opens the pages that are due. Stages that were won before count there at once, and so does the hero's attack.</summary>
    public void OpenJourneyPages()
    {
        var hero = Journey.OpenDuePages() ? Hub.GetHeroStat() : null;
        var states = Journey.questData.allQuestState;
        for (var i = 0; i < states.Count; i++)
        {
            if (!Journey.IsOpen(i / UserNewJourneyData.QuestsEachPage) || states[i] is not { IsComplete: false, Quest: { } quest } state) continue;
            if (quest.type == PlayPVE && IsWon(QuestText.StageOf(quest.required))) state.value = quest.required;
            else if (quest.type == AtkNumber && hero != null) state.value = Math.Max(state.value, hero[StatType.PhysicalDamage]);
        }
        AddOrReplaceCanReward(DailyQuestType.NewJourney);
    }

    static bool IsWon((int Map, int Stage) place) => MapLevelManager.Instance.IsCompletedStage(TypeLevelMap.Normal, place.Map, place.Stage);

    void AddValueToQuestNewJourney(QuestCredit deed)
    {
        OpenJourneyPages();
        var states = Journey.questData.allQuestState;
        for (var i = 0; i < states.Count; i++)
        {
            var state = states[i];
            if (!Journey.IsOpen(i / UserNewJourneyData.QuestsEachPage) || state.Quest?.type != deed.Type) continue;
            // These quests ask for a height that was reached, all others for a sum.
            state.value = deed.Type is PlayPVE or LevelHero or AtkNumber
                ? Math.Max(state.value, deed.Value)
                : ValueChecking.CheckedAdd(state.value, deed.Value);
        }
        AddOrReplaceCanReward(DailyQuestType.NewJourney);
    }

    /// <summary>Opens a chest at the road and pays what is in it, in one step. False when there is nothing to take.</summary>
    public bool ClaimMilestone(NewJourneyAccumulateData chest)
    {
        var reward = chest.Rewards;
        if (!Journey.CanOpen(chest) || !Ledger.ReceiveItem(reward, ItemSources.NewJourneyAccumulate, $"{chest.id}", isBuy: false)) return false;
        Journey.rewardedAccumulates.Add(chest.id);
        return true;
    }
}
