namespace Game;

/// <summary>Traps that come up in a zone while it is fought in.</summary>
public partial class ManagerTurnSpawnEnemy
{
    const int Traps = 2;
    const float FromGates = 2, TrapHeight = -0.8f;

    /// <summary>None: the zone is free of them.</summary>
    public SceneObject? objTrap;

    /// <summary>Those that don't step forward by themselves need 0.</summary>
    public float zTrap = Hidden;

    public float timeSpawnTrap = 20;

    void AutoTrap()
    {
        if (isFinish || objTrap == null) return;
        var x = RandNumber.Random(posGateLeft.ScenePlace.X + FromGates, posGateRight.ScenePlace.X - FromGates);
        SmartPool.Spawn(objTrap, new(x, TrapHeight, zTrap));
    }
}
