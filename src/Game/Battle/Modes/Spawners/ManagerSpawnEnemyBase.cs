namespace Game;

/// Brings fighters into a running battle.
public partial class ManagerSpawnEnemyBase : Component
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

    /// Where monsters come in, just outside the gates.
    public SceneObject posSpawnEnemyLeft = null!, posSpawnEnemyRight = null!;
    public SceneObject posGateLeft = null!, posGateRight = null!;

    /// Where they come out of the ground.
    public List<SceneObject> listSpawnGround = [];

    /// Lights up and walls that close the zone while it is fought in.
    public SceneObject? HellGate, posCollLock;

    /// Who comes, turn by turn.
    public SpawnPointEnemy? listTurnEnemy;

    /// The zone is cleared.
    public bool isFinish;

    /// A strengthened one is worth more, and harder.
    public virtual EnemyController SpawnEnemy(int id, int level, bool isSpec) =>
        ManagerModeBase.Instance.InstanceEnemy(id).Get<EnemyController>()!;

    /// The creature that a hero's ultimate calls.
    public virtual PetController? SpawnPet(bool isEnemy) => null;

    /// The creature that the summoner's staff calls.
    public PetController? SpawnSummoner(bool isEnemy) => null;
}
