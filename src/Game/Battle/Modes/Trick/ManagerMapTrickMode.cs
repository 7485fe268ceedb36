namespace Game;

/// <summary>The trick arena: one field, on which round follows round.</summary>
public sealed class ManagerMapTrickMode : ManagerMapBase
{
    public ManagerTrickModeSpawnEnemy SpawnPoint = null!;

    /// <summary>The last monster of a round has gone.</summary>
    public Action? finishRound;

    public override void SetPosCamera() =>
        ManagerStateCamera.Instance.UpdatePosGate(SpawnPoint.posGateLeft.ScenePlace.X, SpawnPoint.posGateRight.ScenePlace.X);

    /// <summary>Strengthened ones stay at home. Without any others the round is over at once.</summary>
    public void SpawnEnemyMap(List<SpawnPointEnemy> zones)
    {
        numEnemy = zones.Sum(zone => zone.turnEnemy.Sum(turn => turn.dataEnemy.Count(monster => !monster.isSpec)));
        if (numEnemy > 0) SpawnPoint.StartSpawn(zones);
        else finishRound?.Invoke();
    }

    protected override void EnemyDie(EnemyController monster)
    {
        if (monster.dontCountDie) return;
        CountGone();
        if (numEnemy <= 0) finishRound?.Invoke();
    }
}
