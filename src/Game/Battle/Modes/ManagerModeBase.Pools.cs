namespace Game;

/// Fighters and things that battles take out of pools.
public partial class ManagerModeBase
{
    const int Texts = 4;

    SpawnPet?[] spawnPet => field ??= new SpawnPet?[UtilityGame.MAX_HERO];
    SpawnPet spawnSummoner => field ??= new(UtilityGame.SUMMONER_ID);

    void InitItems()
    {
        if (objHp != null) SmartPool.Preload(objHp, Texts);
    }

    /// Bosses are always made anew.
    public SceneObject InstanceEnemy(int idEnemy)
    {
        var template = ObjectDataManager.Instance.GetEnemy(idEnemy);
        return template.isBoss ? SceneObject.Make(template.Object) : SmartPool.Spawn(template.Object, default);
    }

    public SceneObject? InstancePet(int idPet) =>
        (idPet == UtilityGame.SUMMONER_ID ? spawnSummoner : spawnPet[idPet] ??= new(idPet)).GetObject();
}
