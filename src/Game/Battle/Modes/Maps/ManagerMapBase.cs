namespace Game;

/// The map of a battle: its ground, where the hero begins, and how many monsters still have to fall.
public partial class ManagerMapBase : SingletonMono<ManagerMapBase>
{
    const float DustTime = 1;

    public float groundY;
    public TypeGround typeGround;
    public SceneObject posStartPlayer = null!;
    /// The wind; above 0 it blows to the right.
    public float mapSpeed;

    /// Monsters of the turns that have begun, and are still alive.
    public int numEnemy;

    /// Falls while the ground shakes.
    public Particles? partical;

    public IMoveEnvironment moveEnvironment = new MoveNormal();

    protected override void OnStarted()
    {
        numEnemy = 0;
        moveEnvironment = MoveFactory.GetMove(typeGround);
        this.RegisterListener(EventID.KillEnemy, (_, fighter) => EnemyDie((EnemyController)fighter!));
        if (ManagerModeBase.Instance is { } battle) battle.groundY = groundY;
    }

    /// What the ground makes of a fighter's speed.
    public float getRatioSpeed(float moveSpeed) => moveEnvironment.CalculateRatio(moveSpeed, mapSpeed);

    /// Gives the camera the gates of the zone that is fought in.
    public virtual void SetPosCamera() { }

    protected virtual void EnemyDie(EnemyController monster)
    {
        if (!monster.dontCountDie) CountGone();
    }

    /// One that leaves the map alive counts as gone.
    public void BossRunThroughMap() => CountGone();

    protected void CountGone()
    {
        numEnemy--;
        ManagerModeBase.Instance?.CheckTotalEnemy();
    }

    /// Dust falls for a second; a new quake makes it a second again.
    public void DaRung()
    {
        if (partical == null) return;
        partical.Play();
        Cancel(EndDust);
        After(DustTime, EndDust);
    }

    void EndDust() => partical?.Stop();
}
