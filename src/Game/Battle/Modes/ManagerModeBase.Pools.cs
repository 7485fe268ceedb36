namespace Game;

/// <summary>Fighters and things that battles take out of pools.</summary>
public partial class ManagerModeBase
{
    const int Texts = 4, Coins = 10, Potions = 2, Accessories = 2;

    /// <summary>By kind.</summary>
    readonly Dictionary<int, SpawnEnemy> listSpawnEnemy = [];

    SpawnPet?[] spawnPet => field ??= new SpawnPet?[UtilityGame.MAX_HERO];
    SpawnPet spawnSummoner => field ??= new(UtilityGame.SUMMONER_ID);

    void InitItems()
    {
        Preload(objHp, Texts);
        Preload(objCoin, Coins);
        Preload(objDropHPB, Potions);
        Preload(objDropAtkB, Potions);
        Preload(objDropSpeedB, Potions);
        Preload(objDropDefB, Potions);
        Preload(objAccessory, Accessories);
        if (mController?.skillController.GetSkill(UseSkill.Ultimate) != null) _ = PetsOf(mController.id);
    }

    protected bool HasPool(int idEnemy) => listSpawnEnemy.ContainsKey(idEnemy);

    protected void ForgetPools() => listSpawnEnemy.Clear();

    static void Preload(SceneObject? template, int count)
    {
        if (template != null) SmartPool.Preload(template, count);
    }

    /// <summary>Bosses are always made anew.</summary>
    public SceneObject InstanceEnemy(int idEnemy)
    {
        var isBoss = ObjectDataManager.Instance.enemycollectionData.listBossCollection.Contains(idEnemy);
        return isBoss ? PoolOf(idEnemy).GetNewObject() : PoolOf(idEnemy).GetObject();
    }

    protected SpawnEnemy PoolOf(int idEnemy)
    {
        if (!listSpawnEnemy.TryGetValue(idEnemy, out var pool)) listSpawnEnemy[idEnemy] = pool = new(idEnemy);
        return pool;
    }

    public SceneObject? InstancePet(int idPet) => (idPet == UtilityGame.SUMMONER_ID ? spawnSummoner : PetsOf(idPet)).GetObject();

    SpawnPet PetsOf(int hero) => spawnPet[hero] ??= new(hero);
}
