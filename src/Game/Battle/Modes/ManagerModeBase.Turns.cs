namespace Game;

/// <summary>The zones of the map, and who is left in them.</summary>
public partial class ManagerModeBase
{
    /// <summary>Zones of the map, and how many the hero has been through.</summary>
    public int lengthSpawnPoint, countSpawn;

    int _countEnemiesInMap;

    public int CountEnemiesInMap { get => _countEnemiesInMap; set => _countEnemiesInMap = Math.Max(value, 0); }

    /// <summary>A monster that counts has died.</summary>
    public virtual void CheckTotalEnemy() { }

    /// <summary>Counts a cleared zone. True when it was the last.</summary>
    public virtual bool CheckHaveTurn() => true;

    public bool CheckIsFinishTurn() => countSpawn >= lengthSpawnPoint;
}
