namespace Game;

/// The map of a battle: its ground, and where the hero begins.
public class ManagerMapBase : SingletonMono<ManagerMapBase>
{
    public float groundY;
    public TypeGround typeGround;
    public SceneObject posStartPlayer = null!;
    /// The wind; above 0 it blows to the right.
    public float mapSpeed;

    IMoveEnvironment moveEnvironment = new MoveNormal();

    protected override void OnStarted()
    {
        moveEnvironment = MoveFactory.GetMove(typeGround);
        if (ManagerModeBase.Instance is { } battle) battle.groundY = groundY;
    }

    /// What the ground makes of a fighter's speed.
    public float getRatioSpeed(float moveSpeed) => moveEnvironment.CalculateRatio(moveSpeed, mapSpeed);
}
