namespace Game;

/// The zones of the map, and who is left in them.
public partial class ManagerModeBase
{
    /// Zones of the map, and how many the hero has been through.
    public int lengthSpawnPoint, countSpawn;

    int _countEnemiesInMap;

    public int CountEnemiesInMap { get => _countEnemiesInMap; set => _countEnemiesInMap = Math.Max(value, 0); }

    /// A monster that counts has died.
    public virtual void CheckTotalEnemy() { }

    /// A zone is cleared. Was it the last?
    public virtual bool CheckHaveTurn() => true;

    public bool CheckIsFinishTurn() => countSpawn >= lengthSpawnPoint;
}
