using static Game.DailyQuestType;

namespace Game;

/// <summary>What was finished and not taken is handed over when its time is over.</summary>
public partial class QuestManager
{
    /// <summary>The winter's quests pay lights. After the feast they are worth nothing, and nobody is told of them.</summary>
    static bool IsWinter => Hub.dataAccount!.dataEventNoel.timeEvent?.isInTime(Today.Now) == true;

    public void EndDay()
    {
        HandOver(Normal);
        HandOver(Noel);
        EndJourney();
    }

    void HandOver(DailyQuestType list)
    {
        var record = UserDataQuest(list);
        foreach (var state in record.allQuestState.ToList())
            if (state is { IsClaimable: true, Quest: { } quest } && ClaimQuest(list, state.id) && (list != Noel || IsWinter))
                Leftovers.Add(record.ShownOf(quest));
    }

    /// <summary>Ends the journey once, after its last midnight.</summary>
    public void EndJourney()
    {
        if (!Journey.isValidEvent || Today.Now < Journey.timeEvent.EndTime) return;
        Journey.isValidEvent = false;
        HandOver(NewJourney);
        foreach (var chest in ObjectDataManager.Instance.dataNewJourney.accumulateDatas)
        {
            // Read before it is the player's: the next costume that he lacks is another one then.
            var reward = chest.Rewards;
            if (ClaimMilestone(chest)) Leftovers.Add(reward);
        }
    }
}
