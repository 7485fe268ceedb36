public static class Monsters
{
    const int Horseman = 7;
    const float Ground = 10;

    /// <summary>Brings it into the battle as spawners do: who rises from the ground does so between the gates, and no boss is strengthened.</summary>
    public static EnemyController Come(int id, float x, int level = 0, bool isSpecial = false)
    {
        var battle = ManagerModeBase.Instance;
        var monster = SmartPool.Spawn(ObjectDataManager.Instance.GetEnemy(id).Object, default).Get<EnemyController>()!;
        monster.dataLevelConfig = ObjectDataManager.Instance.dataLevelConfigPVE[id];
        monster.OnSpawn();
        monster.UpdateInfoSpawn(level, isSpecial && (id == Horseman || !monster.isBoss));
        if (monster.typeSpawn == TypeSpawnEnemy.GROUND) x = Math.Clamp(x, -Ground, Ground);
        monster.SetPosition(new(x, battle.groundY, -100));
        return monster;
    }
}
