namespace Game;

/// One zone of a campaign map. It locks when the hero enters it, and opens when nobody is left.
public partial class ManagerTurnSpawnEnemy : ManagerSpawnEnemyBase
{
    /// Zones count from 0.
    public int indexSpawn;
}
