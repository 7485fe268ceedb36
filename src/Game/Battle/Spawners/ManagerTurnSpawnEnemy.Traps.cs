namespace Game;

/// <summary>Traps that come up in a zone while it is fought in.</summary>
public partial class ManagerTurnSpawnEnemy
{
    /// <summary>Without one the zone is free of them.</summary>
    public SceneObject? objTrap;

    /// <summary>Those that don't step forward by themselves need 0.</summary>
    public float zTrap = Hidden;

    public float timeSpawnTrap = 20;

    void AutoTrap()
    {
        if (!isFinish && objTrap != null) DropTrap(objTrap, zTrap);
    }
}
