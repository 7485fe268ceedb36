namespace Game;

/// <summary>A map of the campaign: zones from left to right. Each opens the way to the next when it is cleared.</summary>
public partial class ManagerMapPVE : ManagerMapBase
{
    public List<ManagerTurnSpawnEnemy> SpawnPoint = [];

    /// <summary>The zone that is fought in.</summary>
    public int indexState;

    public override void SetPosCamera()
    {
        var zone = SpawnPoint[indexState];
        ManagerStateCamera.Instance.UpdatePosGate(zone.posGateLeft.ScenePlace.X, zone.posGateRight.ScenePlace.X);
    }

    /// <summary>The hero has entered a zone: no way on until it is cleared.</summary>
    public void SetupNewTurn() => ManagerModeBase.Instance.SetGoNext(false);

    /// <summary>The zone is cleared. The way back stays open.</summary>
    public void FinishTurn()
    {
        indexState++;
        if (indexState < SpawnPoint.Count)
        {
            var camera = ManagerStateCamera.Instance;
            camera.UpdatePosGate(camera.posLeftGate, SpawnPoint[indexState].posGateRight.ScenePlace.X);
        }
        var battle = ManagerModeBase.Instance;
        battle.SetGoNext(!battle.CheckHaveTurn());
    }
}
