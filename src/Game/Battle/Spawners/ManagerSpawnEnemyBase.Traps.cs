/*
 * Preloads a trap into the pool, then spawns it at a random place between the gates.
 */
namespace Game;

/// <summary>Traps that come up between the gates.</summary>
public partial class ManagerSpawnEnemyBase
{
    const int TrapsAhead = 2;
    const float FromGates = 2, TrapHeight = -0.8f;

    protected static void PrepareTrap(SceneObject trap) => SmartPool.Preload(trap, TrapsAhead);

    protected void DropTrap(SceneObject trap, float depth)
    {
        // Keeps 2 units from either gate: gates at -10 and 10 give -8 to 8.
        var x = RandNumber.Random(posGateLeft.ScenePlace.X + FromGates, posGateRight.ScenePlace.X - FromGates);
        SmartPool.Spawn(trap, new(x, TrapHeight, depth));
    }
}
