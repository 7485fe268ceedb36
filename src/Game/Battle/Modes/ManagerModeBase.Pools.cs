/*
 * Hands out fighters from pools that are built on first request and then kept: enemies by kind,
 * pets by hero, the summoner apart.
 */
namespace Game;

/// <summary>Fighters and things that battles take out of pools.</summary>
public partial class ManagerModeBase
{
    const int Texts = 4;

    /// <summary>By kind.</summary>
    readonly Dictionary<int, SpawnEnemy> listSpawnEnemy = [];

    SpawnPet?[] spawnPet => field ??= new SpawnPet?[UtilityGame.MAX_HERO];
    SpawnPet spawnSummoner => field ??= new(UtilityGame.SUMMONER_ID);

    void InitItems()
    {
        if (objHp != null) SmartPool.Preload(objHp, Texts);
        // Called for its side effect: a hero with an ultimate gets his pet pool now, not at the
        // first InstancePet.
        if (mController?.skillController.GetSkill(UseSkill.Ultimate) != null) _ = PetsOf(mController.id);
    }

    protected bool HasPool(int idEnemy) => listSpawnEnemy.ContainsKey(idEnemy);

    /// <summary>
    /// Pet and summoner pools stay; the next PoolOf builds an enemy's anew.
    /// </summary>
    protected void ForgetPools() => listSpawnEnemy.Clear();

    /// <summary>Bosses are always made anew.</summary>
    public SceneObject InstanceEnemy(int idEnemy)
    {
        var isBoss = ObjectDataManager.Instance.enemycollectionData.listBossCollection.Contains(idEnemy);
        // Either way PoolOf registers the kind, so HasPool is true for bosses too.
        return isBoss ? PoolOf(idEnemy).GetNewObject() : PoolOf(idEnemy).GetObject();
    }

    protected SpawnEnemy PoolOf(int idEnemy)
    {
        if (!listSpawnEnemy.TryGetValue(idEnemy, out var pool)) listSpawnEnemy[idEnemy] = pool = new(idEnemy);
        return pool;
    }

    public SceneObject? InstancePet(int idPet) => (idPet == UtilityGame.SUMMONER_ID ? spawnSummoner : PetsOf(idPet)).GetObject();

    /// <summary>
    /// The id is the array index, so it must lie from 0 to MAX_HERO - 1.
    /// </summary>
    SpawnPet PetsOf(int hero) => spawnPet[hero] ??= new(hero);
}
