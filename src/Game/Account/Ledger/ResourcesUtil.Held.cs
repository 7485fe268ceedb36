using static Game.TypeResources;
using static Game.TypeResourcesValue;

namespace Game;

/// <summary>A price that may still come back isn't spent yet: quests, achievements and live events don't count it.</summary>
public partial class ResourcesUtil
{
    /// <summary>Told of every price that is spent for good.</summary>
    public readonly Notice<ResourceChange> Counted = new();

    /// <summary>What `Hold` has seen so far.</summary>
    List<Item>? held;

    /// <summary>Runs `pay` and adds what it takes to `price`. It counts when `Count` is told of it.</summary>
    public bool Hold(List<Item> price, Func<bool> pay)
    {
        held = price;
        try
        {
            return pay();
        }
        finally
        {
            held = null;
        }
    }

    public void Count(Item price)
    {
        if (price.type == Resources)
        {
            TellQuests((TypeResourcesValue)price.id, price.value);
            GameCounter.Instance.AddUsedResourceAmount((TypeResourcesValue)price.id, price.value);
        }
        Counted.Send(new(price.type, price.id, price.value));
    }

    static void TellQuests(TypeResourcesValue currency, long spent)
    {
        var quest = currency switch
        {
            Gold => QuestType.UseGold,
            Soul => QuestType.UseGem,
            Skip => QuestType.UseSkip,
            Stamina => QuestType.UseStamina,
            _ => QuestType.None,
        };
        if (quest != QuestType.None) Deeds.Tell(quest, (int)Math.Min(spent, int.MaxValue));
    }
}
