namespace Game;

/// <summary>Whom a fighter is after, and how it looks at him.</summary>
public abstract partial class AIBase
{
    const float TooCloseToTell = 0.05f, NearGate = 2;

    /// <summary>The hero who is played; for a god its owner.</summary>
    public PlayerController? mController;

    public BaseCharacterController? eController;

    /// <summary>The battle's own list of its opponents.</summary>
    public List<BaseCharacterController> listEnemies = [];

    /// <summary>The last search has found nobody at all.</summary>
    public bool nonEnemy { get; protected set; }

    /// <summary>The gates of the zone that is fought in.</summary>
    public static float leftBox => ManagerStateCamera.Instance.posLeftGate;
    public static float rightBox => ManagerStateCamera.Instance.posRightGate;
    public static float MiddleBox => (leftBox + rightBox) / 2;

    protected float X => mController!.positionX;

    public bool HitBoxLeft => X - leftBox < NearGate;
    public bool HitBoxRight => rightBox - X < NearGate;

    public virtual void EnableAI() { }
    public abstract void UpdateAI(float time);
    public abstract bool NeedFindEnemy { get; }
    public abstract void MoveToEnemy();
    public abstract void RunToEnemy();
    public abstract void MoveFarEnemy();

    public void LookToPosition(float x) => Look(x - X);
    public void LookFarPosition(float x) => Look(X - x);
    public void LookToEnemy() => LookToPosition(eController!.positionX);
    public void LookFarEnemy() => LookFarPosition(eController!.positionX);

    protected bool IsTurnedToEnemy
    {
        get
        {
            var way = eController!.positionX - X;
            return MathF.Abs(way) <= TooCloseToTell || way < 0 == mController!.flipChar;
        }
    }

    void Look(float way)
    {
        if (!mController!.isJumpAttackLand && MathF.Abs(way) > TooCloseToTell) mController.FlipPlayer(way < 0);
    }
}
