using static Game.DailyQuestType;

namespace Game;

/// <summary>Credits the player's deeds to three lists of quests, and pays for what he has finished.</summary>
public partial class QuestManager
{
    public readonly Notice<QuestCredit> Credited = new();

    /// <summary>Sent when the player has claimed a quest of this list.</summary>
    public readonly Notice<DailyQuestType> Claimed = new();

    readonly Dictionary<DailyQuestType, bool> canRewardDailyQuestDict = [];

    public static void AddValueToQuest(QuestType type, int valueAdd, int target)
    {
        Hub.questManager?.Credit(new(type, valueAdd, target));
        Hub.PostEvent(EventID.UpdateQuestProcess);
    }

    void Credit(QuestCredit deed)
    {
        Credited.Send(deed);
        if (Hub.dataAccount == null) return;
        CreditDaily(Normal, deed);
        CreditDaily(Noel, deed);
        AddValueToQuestNewJourney(deed);
    }

    public UserQuestData UserDataQuest(DailyQuestType list) => list switch
    {
        Noel => Hub.dataAccount!.dataEventNoel.questData,
        NewJourney => Hub.dataAccount!.dataEventNewJourney.questData,
        _ => Hub.dataAccount!.questData,
    };

    /// <summary>`CompleteAll` counts the finished quests of its list. Finishing it counts on the journey, once.</summary>
    void CreditDaily(DailyQuestType list, QuestCredit deed)
    {
        UserQuestState? all = null;
        var finished = 0;
        foreach (var state in UserDataQuest(list).allQuestState)
        {
            if (state.Quest is not { } quest) continue;
            if (quest.type == QuestType.CompleteAll)
            {
                all = state;
                continue;
            }
            if (quest.type == deed.Type && (quest.type != QuestType.KillMonster || state.target == deed.Target))
                state.value = ValueChecking.CheckedAdd(state.value, deed.Value);
            if (state.value >= quest.required) finished++;
        }
        if (all != null)
        {
            var before = all.IsComplete;
            all.value = finished;
            if (!before && all.IsComplete) AddValueToQuestNewJourney(new(QuestType.CompleteDailyQuest, 1, 0));
        }
        AddOrReplaceCanReward(list);
    }

    /// <summary>Marks a quest and pays for it, in one step. False when there is nothing to take.</summary>
    public bool ClaimQuest(DailyQuestType list, int id)
    {
        var record = UserDataQuest(list);
        if (record.GetQuest(id) is not { IsClaimable: true, Quest: { } quest }) return false;
        var reward = record.RewardOf(quest);
        if (!Ledger.ReceiveItem(reward, $"{ItemSources.Quest}{list}", $"{id}", isBuy: false)) return false;
        record.ClaimQuest(id);
        AddOrReplaceCanReward(list);
        Claimed.Send(list);
        Hub.PostEvent(EventID.UpdateQuestProcess);
        return true;
    }

    /// <summary>Something in the list can be claimed.</summary>
    public bool IsCanRewardDailyQuest(DailyQuestType list)
    {
        if (!canRewardDailyQuestDict.ContainsKey(list)) AddOrReplaceCanReward(list);
        return canRewardDailyQuestDict[list];
    }

    public void AddOrReplaceCanReward(DailyQuestType list) => canRewardDailyQuestDict[list] = CheckCanClamQuest(list);

    public bool CheckCanClamQuest(DailyQuestType list)
    {
        foreach (var state in UserDataQuest(list).allQuestState)
            if (state.IsClaimable) return true;
        return false;
    }
}

/// <summary>What was done, and how often or how much.</summary>
/// <param name="Target">Which monster was beaten, which chest opened, how rare the treasure is that was made; 0 for other deeds.</param>
public readonly record struct QuestCredit(QuestType Type, int Value, int Target);
