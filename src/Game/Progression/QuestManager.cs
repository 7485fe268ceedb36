namespace Game;

/// <summary>Credits the player's deeds to quests.</summary>
public partial class QuestManager
{
    public readonly Notice<QuestCredit> Credited = new();

    public static void AddValueToQuest(QuestType type, int valueAdd, int target)
    {
        var hub = GameManager.Instance;
        hub.questManager?.Credited.Send(new(type, valueAdd, target));
        hub.PostEvent(EventID.UpdateQuestProcess);
        hub.SaveDataPlayerCreated();
    }
}

/// <summary>What was done, how much of it, and on what.</summary>
public readonly record struct QuestCredit(QuestType Type, int Value, int Target);
