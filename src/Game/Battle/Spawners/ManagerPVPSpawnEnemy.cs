/*
 * Picks one trap by the arena's map id at the start and drops it again and again on a timer until
 * the spawner is hidden.
 */
namespace Game;

/// <summary>Drops the traps of an arena. Some arenas have none.</summary>
public class ManagerPVPSpawnEnemy : ManagerSpawnEnemyBase
{
    const int FruitMap = 1, IceMap = 2;
    const float FirstTrap = 12, BetweenFruits = 10, BetweenIce = 5;

    public SceneObject objTrapFruit = null!, objTrapIce = null!;

    SceneObject? trap;

    protected override void OnCreated() => controls = this;

    protected override void OnStarted()
    {
        var map = DataSceneManager.Instance.mapId;
        trap = map switch { FruitMap => objTrapFruit, IceMap => objTrapIce, _ => null };
        if (trap == null) return;
        PrepareTrap(trap);
        // The first trap comes after 12 seconds on both maps, then fruit at 22 and 32, ice at 17
        // and 22.
        Every(FirstTrap, map == FruitMap ? BetweenFruits : BetweenIce, AutoTrap);
    }

    void AutoTrap() => DropTrap(trap!, depth: 0);

    protected override void OnHidden() => CancelAll();
}
