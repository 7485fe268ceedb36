namespace Game;

/// <summary>One field that nobody leaves.</summary>
public class ManagerMapSurvival : ManagerMapBase
{
    public ManagerSurvivalSpawnEnemy SpawnPoint = null!;

    public override void SetPosCamera() =>
        ManagerStateCamera.Instance.UpdatePosGate(SpawnPoint.posGateLeft.ScenePlace.X, SpawnPoint.posGateRight.ScenePlace.X);

    /// <summary>Every dead monster counts, also those marked not to.</summary>
    protected override void EnemyDie(EnemyController monster) => CountGone();
}
