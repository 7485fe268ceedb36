/*
 * Draws the stage's rewards up front and ties each to a number of monsters left. InitItemDropOnPVE
 * fills monsterDropData, DropAccessory releases the pieces as totalEnemy falls, and
 * SaveAccessoryToLocal notes the sure groups whose piece was picked up. The draw needs totalEnemy
 * to be set already, since that bounds it.
 */
namespace Game;

/// <summary>What the stage itself leaves, drawn before the battle: each piece falls with a certain monster, the rest with the last one.</summary>
public partial class ManagerPVEMode
{
    readonly List<MonsterDropTempData> monsterDropData = [];

    void InitItemDropOnPVE()
    {
        foreach (var group in DropGroups.Open(typeMap, mapId, stageId))
            if (group.GetItemRandom() is { } reward)
                monsterDropData.Add(new(RandNumber.Random(1, Math.Max(totalEnemy, 1)), reward, group.IsSure ? group.group : MonsterDropTempData.NoGroup));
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
            // totalEnemy counts down: a piece drawn at 4 falls with the first eligible monster at
            // 4 or fewer, and isDrop keeps it from falling twice.
            if (drop.isDrop || drop.indexMonster < totalEnemy) continue;
            drop.isDrop = true;
            CreateAccessory(drop.rewardDrop, monster.LostHpPlace);
        }
    }

    protected override bool SaveAccessoryToLocal()
    {
        if (!base.SaveAccessoryToLocal()) return false;
        var given = DropGroups.Given(mapId, stageId);
        foreach (var drop in monsterDropData)
            if (drop.isDrop && drop.group != MonsterDropTempData.NoGroup && IsPickedUp(drop.rewardDrop)) given.Add(drop.group);
        GameCounter.Instance.SaveAllTimeCounterData();
        return true;
    }

    /// <summary>
    /// A type of which nothing was collected gives null, and a comparison with null is false.
    /// </summary>
    bool IsPickedUp(Item item) => resourceAccessory.GetValueOrDefault(item.type)?.GetValueOrDefault(item.id) >= item.value;
}
