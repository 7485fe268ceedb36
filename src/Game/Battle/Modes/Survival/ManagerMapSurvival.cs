namespace Game;

/// <summary>One field that nobody leaves.</summary>
public class ManagerMapSurvival : ManagerMapBase
{
    public ManagerSurvivalSpawnEnemy SpawnPoint = null!;

    public override void SetPosCamera() =>
        ManagerStateCamera.Instance.UpdatePosGate(SpawnPoint.posGateLeft.ScenePlace.X, SpawnPoint.posGateRight.ScenePlace.X);

    /// <summary>Here everybody counts.</summary>
    protected override void EnemyDie(EnemyController monster) => CountGone();
}
