namespace Game;

/// <summary>The map of a battle: its ground, where the hero begins, and how many monsters still have to fall.</summary>
public partial class ManagerMapBase : SingletonMono<ManagerMapBase>
{
    const float DustTime = 1;

    static readonly Vector3 AboveView = new(0, 4.8f, 0);

    public float groundY;
    public TypeGround typeGround;
    public SceneObject posStartPlayer = null!;
    /// <summary>The wind; above 0 it blows to the right.</summary>
    public float mapSpeed;

    /// <summary>Monsters of the turns that have begun, and are still alive.</summary>
    public int numEnemy;

    /// <summary>Falls while the ground shakes.</summary>
    public Particles? partical;

    public IMoveEnvironment moveEnvironment = new MoveNormal();

    protected override void OnStarted()
    {
        numEnemy = 0;
        moveEnvironment = MoveFactory.GetMove(typeGround);
        this.When<EnemyController>(EventID.KillEnemy, EnemyDie);
        if (ManagerModeBase.Instance is { } battle) battle.groundY = groundY;
    }

    /// <summary>What the ground makes of a fighter's speed.</summary>
    public float getRatioSpeed(float moveSpeed) => moveEnvironment.CalculateRatio(moveSpeed, mapSpeed);

    /// <summary>Gives the camera the gates of the zone that is fought in.</summary>
    public virtual void SetPosCamera() { }

    protected virtual void EnemyDie(EnemyController monster)
    {
        if (!monster.dontCountDie) CountGone();
    }

    /// <summary>A boss that leaves the map alive counts as gone.</summary>
    public void BossRunThroughMap() => CountGone();

    protected void CountGone()
    {
        numEnemy--;
        ManagerModeBase.Instance?.CheckTotalEnemy();
    }

    /// <summary>Dust falls for a second; a new quake makes it a second again.</summary>
    public void DaRung()
    {
        if (partical == null) return;
        partical.Object.ScenePlace = ManagerStateCamera.Instance.Object.ScenePlace with { Z = partical.Object.ScenePlace.Z } + AboveView;
        partical.Play();
        Cancel(EndDust);
        After(DustTime, EndDust);
    }

    void EndDust() => partical?.Stop();
}
