namespace Game;

/// <summary>What the player uses up.</summary>
public partial class GameCounter
{
    // In this run.
    public readonly Dictionary<string, int> dailyUsedSkillsTime = [];
    public readonly Dictionary<TypeResourcesValue, long> dailyUsedResourceAmounts = [];
    public readonly Dictionary<EquipmentType, int> dailyUpgradedItemTime = [];

    public void AddUsedSkillTime(string skillId, int amount) => Raise(dailyUsedSkillsTime, skillId, amount);

    public void AddUsedResourceAmount(TypeResourcesValue type, long amount)
    {
        dailyUsedResourceAmounts[type] = ValueChecking.CheckedAdd(dailyUsedResourceAmounts.GetValueOrDefault(type), amount);
        if (type == TypeResourcesValue.Soul) AddSpendSoul(amount);
        this.PostEvent(EventID.UpdateAchievementProcess);
    }

    public void AddSpendSoul(long value) =>
        allTimeCounterData.spenedSoul = ValueChecking.CheckedAdd(allTimeCounterData.spenedSoul, value);

    public void AddUpgradeItemTime(EquipmentType type, int time)
    {
        Raise(dailyUpgradedItemTime, type, time);
        this.PostEvent(EventID.UpdateAchievementProcess);
        Deeds.Tell(QuestType.UpgardeItem, time);
        if (type == EquipmentType.Weapon) Deeds.Tell(QuestType.AtkLevel, time);
    }
}
