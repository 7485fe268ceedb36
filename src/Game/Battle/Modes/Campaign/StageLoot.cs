namespace Game;

/// <summary>
/// What the stage itself leaves, drawn before the battle:
/// each piece falls with a certain monster, the rest with the last one.
/// </summary>
public sealed class StageLoot : FieldLoot
{
    readonly List<MonsterDropTempData> monsterDropData = [];

    static ManagerPVEMode Stage => (ManagerPVEMode)Battle;

    public void InitItemDropOnPVE()
    {
        foreach (var group in DropGroups.Open(Stage.typeMap, Stage.mapId, Stage.stageId))
            if (group.GetItemRandom() is { } reward)
            {
                var monster = RandNumber.Random(1, Math.Max(Stage.TotalEnemyRemaining, 1));
                monsterDropData.Add(new(monster, reward, group.IsSure ? group.group : MonsterDropTempData.NoGroup));
            }
    }

    protected override void DropAccessory(EnemyController monster)
    {
        if (ModeManager.Instance.CurrentModePlay != TypeMode.PVEMode || DynamicDataLoader.Instance.remoteConfigValue.EnableOldDropRateOld)
        {
            base.DropAccessory(monster);
            return;
        }
        if (monster.id < 0 || !HasRoom) return;
        foreach (var drop in monsterDropData)
        {
            if (drop.isDrop || drop.indexMonster < Stage.TotalEnemyRemaining) continue;
            drop.isDrop = true;
            CreateAccessory(drop.rewardDrop, monster.LostHpPlace, drop.IsOnlyOnce ? drop : null);
        }
    }

    /// <summary>A group that drops only once is used up when the player has its item, not when that falls.</summary>
    public override void OnPaid()
    {
        var given = DropGroups.Given(Stage.mapId, Stage.stageId);
        foreach (var drop in monsterDropData)
            if (drop.isTaken && !given.Contains(drop.group)) given.Add(drop.group);
    }
}
