namespace Game;

/// <summary>
/// One zone of a campaign map. It locks when the hero enters it, lets its monsters in turn by turn, and opens when nobody
/// is left.
/// </summary>
public partial class ManagerTurnSpawnEnemy : ManagerSpawnEnemyBase
{
    const float BetweenMonsters = 1;

    /// <summary>Zones count from 0.</summary>
    public int indexSpawn;

    /// <summary>Who comes, turn by turn.</summary>
    public SpawnPointEnemy? listTurnEnemy;

    /// <summary>The way on is barred while the zone is fought in; the way back from then on.</summary>
    public ZoneGate? HellGate, posCollLock;

    /// <summary>Tells when the hero comes in.</summary>
    public CameraZone? triggerBoundaries;

    /// <summary>The hero has been here; all turns have come; nobody is left.</summary>
    public bool isInSpawn, isDone, isFinish;

    int indexTurn;
    bool spawnTurnDone;
    Routine? release;

    static ManagerMapPVE Map => (ManagerMapPVE)ManagerMapBase.Instance;
    static ManagerStateCamera Camera => ManagerStateCamera.Instance;

    TurnEnemy Turn => listTurnEnemy!.turnEnemy[indexTurn];

    protected override void OnCreated()
    {
        controls = this;
        if (objTrap != null) PrepareTrap(objTrap);
        triggerBoundaries?.Entered.Add(this, _ => CheckTrigger());
    }

    void CheckTrigger()
    {
        if (isInSpawn) return;
        isInSpawn = true;
        if (ManagerModeBase.Instance.CheckIsFinishTurn() || listTurnEnemy is not { turnEnemy.Count: > 0 }) return;
        controls = this;
        ManagerModeBase.Instance.SetCheckPointPlayer(indexSpawn);
        Camera.UpdatePosGate(posGateLeft.ScenePlace.X, posGateRight.ScenePlace.X);
        Camera.KeepWithinGates();
        Map.SetupNewTurn();
        posCollLock?.Close();
        HellGate?.Close();
        StartTurn(0);
        Cancel(AutoTrap);
        Every(0, timeSpawnTrap, AutoTrap);
    }

    void StartTurn(int turn)
    {
        indexTurn = turn;
        spawnTurnDone = false;
        Map.numEnemy += Turn.dataEnemy.Count;
        Restart(ref release, Release(Turn.dataEnemy));
    }

    IEnumerator<Wait> Release(List<DataEnemyInfo> monsters)
    {
        foreach (var monster in monsters)
        {
            SpawnEnemy(monster.id, monster.level, monster.isSpec);
            yield return Wait.Seconds(BetweenMonsters);
        }
        spawnTurnDone = true;
    }

    protected override void OnFrameLate(float dt)
    {
        if (!spawnTurnDone || isFinish) return;
        if (!isDone && Map.numEnemy <= Turn.numEnemyToNext)
        {
            isDone = indexTurn + 1 >= listTurnEnemy!.turnEnemy.Count;
            if (!isDone) StartTurn(indexTurn + 1);
        }
        if (isDone && Map.numEnemy <= 0) Open();
    }

    void Open()
    {
        isFinish = true;
        Cancel(AutoTrap);
        HellGate?.Open();
        Map.FinishTurn();
        Camera.KeepBounderToNext();
    }
}
