namespace Game;

/// <summary>Brings the monsters of a survival run, as strong as they are by now.</summary>
public class ManagerSurvivalSpawnEnemy : ManagerSpawnEnemyBase
{
    protected override void OnCreated() => controls = this;

    protected override void OnStarted() =>
        this.When<EnemySurvivalData>(EventID.SpawnEnemySurvival, SpawnEnemy);

    void SpawnEnemy(EnemySurvivalData data) =>
        SpawnEnemy(data.id, data.level, data.isSpecial).UpdateSurvivalInfo(data.atk, data.def, data.hp, data.gold, data.exp);
}
