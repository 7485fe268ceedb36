namespace Game;

/// Brings fighters into a running battle.
public class ManagerSpawnEnemyBase : Component
{
    sealed class Holder
    {
        public ManagerSpawnEnemyBase? Current;
    }

    /// The spawner in charge; none in battles that nobody joins.
    public static ManagerSpawnEnemyBase? controls
    {
        get => Application.State<Holder>().Current is { } current && current.IsAlive() ? current : null;
        set => Application.State<Holder>().Current = value;
    }

    /// The creature that a hero's ultimate calls.
    public virtual PetController? SpawnPet(bool isEnemy) => null;
}
