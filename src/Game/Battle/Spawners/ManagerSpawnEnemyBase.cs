namespace Game;

/// <summary>Brings fighters into a running battle.</summary>
public partial class ManagerSpawnEnemyBase : Component
{
    /// <summary>Out of the camera's sight, until the monster steps forward by itself.</summary>
    protected const float Hidden = -100;

    sealed class Holder
    {
        public ManagerSpawnEnemyBase? Current;
    }

    /// <summary>The spawner in charge; none in battles that nobody joins.</summary>
    public static ManagerSpawnEnemyBase? controls
    {
        get => Application.State<Holder>().Current is { } current && current.IsAlive() ? current : null;
        set => Application.State<Holder>().Current = value;
    }

    /// <summary>Where monsters come in, just outside the gates.</summary>
    public SceneObject posSpawnEnemyLeft = null!, posSpawnEnemyRight = null!;
    public SceneObject posGateLeft = null!, posGateRight = null!;

    /// <summary>Where they come out of the ground.</summary>
    public List<SceneObject> listSpawnGround = [];

    /// <summary>What comes up from below keeps so far from the spawn points.</summary>
    public float rangePadding = 10;

    /// <summary>The next one comes from the left.</summary>
    protected bool spawnLeft;

    static ManagerModeBase Battle => ManagerModeBase.Instance;

    public virtual EnemyController SpawnEnemy(int id, int level, bool isSpec)
    {
        var monster = Battle.InstanceEnemy(id).Get<EnemyController>()!;
        monster.dataLevelConfig = ObjectDataManager.Instance.dataLevelConfigPVE.GetValueOrDefault(id);
        monster.OnSpawn();
        monster.UpdateInfoSpawn(level, isSpec);
        SetPosition(monster);
        return monster;
    }

    protected virtual void SetPosition(EnemyController monster)
    {
        var (left, right) = (posSpawnEnemyLeft.ScenePlace, posSpawnEnemyRight.ScenePlace);
        switch (monster.typeSpawn)
        {
            case TypeSpawnEnemy.LEFT_RIGHT:
                Place(monster, spawnLeft ? left : right);
                Cross(monster, posSpawnEnemyLeft, posSpawnEnemyRight);
                spawnLeft = !spawnLeft;
                break;
            case TypeSpawnEnemy.BOTTOM:
                monster.Object.Turn = spawnLeft ? default : UtilityGame.flipCharacter;
                ShowGates(monster);
                Cross(monster, posGateLeft, posGateRight);
                Place(monster, right with { X = RandNumber.Random(left.X + rangePadding, right.X - rangePadding) });
                spawnLeft = !spawnLeft;
                break;
            case TypeSpawnEnemy.GROUND:
                Place(monster, listSpawnGround[RandNumber.Random(0, listSpawnGround.Count)].ScenePlace);
                break;
            case TypeSpawnEnemy.GATE:
                Place(monster, (spawnLeft ? posGateLeft : posGateRight).ScenePlace);
                ShowGates(monster);
                Cross(monster, posGateLeft, posGateRight);
                spawnLeft = !spawnLeft;
                break;
            case TypeSpawnEnemy.POSPLAYER when Battle.mController is { } hero:
                Place(monster, right with { X = hero.positionX });
                ShowGates(monster);
                if (monster.isPet || monster.OnlyPasses) monster.targetTransform = hero.transformPosAnim;
                break;
        }
    }

    static void Place(EnemyController monster, Vector3 place) => monster.Object.ScenePlace = place with { Z = Hidden };

    /// <summary>A boss that only passes runs to the other side.</summary>
    void Cross(EnemyController monster, SceneObject left, SceneObject right)
    {
        if (monster.OnlyPasses) monster.targetTransform = spawnLeft ? right : left;
    }

    void ShowGates(EnemyController monster)
    {
        if (monster.isBoss) (monster.posGateLeft, monster.posGateRight) = (posGateLeft.ScenePlace, posGateRight.ScenePlace);
    }
}
