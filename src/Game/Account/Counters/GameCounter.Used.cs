/*
 * Records used skills, resources and upgraded items, and looks up such counts in dictionaries that
 * the caller hands over. The recording methods raise the count first and send events and deeds
 * afterwards, so whoever hears of it can read the new number. The static lookups share `Find` and
 * see only the map they are given, not the counter's own dictionaries.
 */
namespace Game;

/// <summary>What the player uses up.</summary>
public partial class GameCounter
{
    // In this run.
    public readonly Dictionary<string, int> dailyUsedSkillsTime = [];
    public readonly Dictionary<TypeResourcesValue, long> dailyUsedResourceAmounts = [];
    public readonly Dictionary<EquipmentType, int> dailyUpgradedItemTime = [];

    public static int GetNumberKilledEnemy(string enemyId, Dictionary<string, int> map) => Find(map, enemyId, "Enemy id not found, enemy id");
    public static int GetNumberUsedSkill(string skillId, Dictionary<string, int> map) => Find(map, skillId, "Skill id not found, skill id");
    public static long GetAmountResoureUsed(TypeResourcesValue type, Dictionary<TypeResourcesValue, long> map) =>
        Find(map, type, "Resource id not found, resource id");
    public static int GetNumberUpgradedCharacterItem(EquipmentType type, Dictionary<EquipmentType, int> map) =>
        Find(map, type, "Character type not found, Character type");

    /// <summary>
    /// A missing key is logged as an error and gives 0 for the `int` and `long` counts used here.
    /// The caller can't tell it from a stored 0.
    /// </summary>
    static TCount? Find<TKey, TCount>(Dictionary<TKey, TCount> map, TKey key, string isMissing) where TKey : notnull
    {
        if (map.TryGetValue(key, out var count)) return count;
        Log.Error($"{isMissing} = {key}");
        return default;
    }

    public void AddUsedSkillTime(string skillId, int amount) => Raise(dailyUsedSkillsTime, skillId, amount);

    public void AddUsedResourceAmount(TypeResourcesValue type, long amount)
    {
        // The first use of a resource starts from 0, since `GetValueOrDefault` gives that for a
        // missing key.
        dailyUsedResourceAmounts[type] = ValueChecking.CheckedAdd(dailyUsedResourceAmounts.GetValueOrDefault(type), amount);
        // Only souls also have an all-time total; other resources stay in the dictionary.
        if (type == TypeResourcesValue.Soul) AddSpendSoul(amount);
        this.PostEvent(EventID.UpdateAchievementProcess);
    }

    /// <summary>
    /// Changes the total in memory and saves nothing itself.
    /// </summary>
    public void AddSpendSoul(long value) =>
        allTimeCounterData.spenedSoul = ValueChecking.CheckedAdd(allTimeCounterData.spenedSoul, value);

    public void AddUpgradeItemTime(EquipmentType type, int time)
    {
        Raise(dailyUpgradedItemTime, type, time);
        this.PostEvent(EventID.UpdateAchievementProcess);
        Deeds.Tell(QuestType.UpgardeItem, time);
        // Upgrading a weapon by 2 tells `UpgardeItem` 2 and `AtkLevel` 2; other equipment tells
        // only the first.
        if (type == EquipmentType.Weapon) Deeds.Tell(QuestType.AtkLevel, time);
    }
}
