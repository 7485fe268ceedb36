/*
 * Counts skills, resources and upgrades in dictionaries, and keeps running totals of souls and
 * money. Spent souls pass from `AddUsedResourceAmount` into the all-time total, which is saved at
 * once. Money has two separate totals: catalogue prices in `spentMoneyCounter`, and the player's
 * currency in the account data. `LoadSpentMoneyCounterData` has to run before the first
 * `AddSpendMoney`, or a total begun at zero overwrites the saved one.
 */
namespace Game;

/// <summary>What the player uses up, and what of it was money.</summary>
public partial class GameCounter
{
    public const string KeyAllTimeAllSlotSpentMoneyCounterData = "SpentMoneyCounterData";

    // In this run.
    public readonly Dictionary<string, int> dailyUsedSkillsTime = [];
    public readonly Dictionary<TypeResourcesValue, long> dailyUsedResourceAmounts = [];
    public readonly Dictionary<EquipmentType, int> dailyUpgradedItemTime = [];

    public SpentMoneyCounter spentMoneyCounter = new();

    public void AddUsedSkillTime(string skillId, int amount) => Raise(dailyUsedSkillsTime, skillId, amount);

    public void AddUsedResourceAmount(TypeResourcesValue type, long amount)
    {
        dailyUsedResourceAmounts[type] = ValueChecking.CheckedAdd(dailyUsedResourceAmounts.GetValueOrDefault(type), amount);
        // Souls reach the all-time total from here, so a caller that also used `AddSpendSoul` for
        // them would count them twice.
        if (type == TypeResourcesValue.Soul) AddSpendSoul(amount);
        this.PostEvent(EventID.UpdateAchievementProcess);
    }

    public void AddSpendSoul(long value)
    {
        allTimeCounterData.spenedSoul = ValueChecking.CheckedAdd(allTimeCounterData.spenedSoul, value);
        SaveAllTimeCounterData();
    }

    public void AddUpgradeItemTime(EquipmentType type, int time)
    {
        Raise(dailyUpgradedItemTime, type, time);
        this.PostEvent(EventID.UpdateAchievementProcess);
        QuestManager.AddValueToQuest(QuestType.UpgardeItem, time, 0);
        // A weapon counts for two quests, this one and `UpgardeItem`.
        if (type == EquipmentType.Weapon) QuestManager.AddValueToQuest(QuestType.AtkLevel, time, 0);
    }

    /// <summary>In the catalogue's prices.</summary>
    public void AddSpendMoney(float value)
    {
        // A sum too large for a float becomes infinity; the cap turns that into `float.MaxValue`.
        spentMoneyCounter.SpentMoney = Math.Min(spentMoneyCounter.SpentMoney + value, float.MaxValue);
        Preferences.SetRecord(KeyAllTimeAllSlotSpentMoneyCounterData, spentMoneyCounter);
    }

    /// <summary>In the player's currency. Whoever hears of it sees the new total, and that the first purchase is made.</summary>
    public void AddSpendLocalMoney(float value)
    {
        // Needs the account loaded: `!` checks nothing at run time, and null would throw here.
        Hub.dataCreatePlayer!.accumulateSpendLocal += value;
        Hub.dataAccount!.firstpurchaseData.IsShow = false;
        this.PostEvent(EventID.SpendMoney, value);
        Hub.SaveDataPlayerCreated();
    }

    public void AddSpendAmazing(float value) => this.PostEvent(EventID.EventAmazing, value);

    /// <summary>
    /// Where nothing has been saved, the total starts at zero.
    /// </summary>
    public void LoadSpentMoneyCounterData() => spentMoneyCounter = Load<SpentMoneyCounter>(KeyAllTimeAllSlotSpentMoneyCounterData) ?? new();
}
