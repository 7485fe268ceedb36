namespace Game;

/// What the stage itself leaves, drawn before the battle: each piece falls with a certain monster, the rest with the last one.
public partial class ManagerPVEMode
{
    const float SureRate = 100;

    readonly List<MonsterDropTempData> monsterDropData = [];

    /// By stage: groups that are sure to drop, and have been picked up. They don't come again.
    static List<List<int>> Dropped => GameCounter.Instance.allTimeCounterData.allGroupDroppedItemMap;

    int StageIndex => mapId * UtilityGame.MAX_STAGE_IN_MAP + stageId;

    void InitItemDropOnPVE()
    {
        while (Dropped.Count <= StageIndex) Dropped.Add([]);
        var tables = ObjectDataManager.Instance.accessoriesData.allMapDropData;
        if (StageIndex == 0 || StageIndex >= tables.Count) return;
        foreach (var group in tables[StageIndex].GetDataDropByTypeMap(typeMap) ?? [])
        {
            var isSure = group.totalRate >= SureRate;
            if (isSure && Dropped[StageIndex].Contains(group.group)) continue;
            if (group.GetItemRandom() is { } reward)
                monsterDropData.Add(new(RandNumber.Random(1, Math.Max(totalEnemy, 1)), reward, isSure ? group.group : MonsterDropTempData.NoGroup));
        }
    }

    protected override void DropAccessory(EnemyController monster)
    {
        if (ModeManager.Instance.CurrentModePlay != TypeMode.PVEMode)
        {
            base.DropAccessory(monster);
            return;
        }
        if (monster.id < 0 || !Hub.dataCreatePlayer!.Inventory.IsDropInGame) return;
        foreach (var drop in monsterDropData)
        {
            if (drop.isDrop || drop.indexMonster < totalEnemy) continue;
            drop.isDrop = true;
            CreateAccessory(drop.rewardDrop, monster.LostHpPlace);
        }
    }

    protected override bool SaveAccessoryToLocal()
    {
        if (!base.SaveAccessoryToLocal()) return false;
        foreach (var drop in monsterDropData)
            if (drop.isDrop && drop.group != MonsterDropTempData.NoGroup && IsPickedUp(drop.rewardDrop)) Dropped[StageIndex].Add(drop.group);
        GameCounter.Instance.SaveAllTimeCounterData();
        return true;
    }

    bool IsPickedUp(Item item) => resourceAccessory.GetValueOrDefault(item.type)?.GetValueOrDefault(item.id) >= item.value;
}
