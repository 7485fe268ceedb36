namespace Game;

/// The camera of the battle: whom it follows, how it shakes, and the gates of the zone that is fought in.
public partial class ManagerStateCamera : SingletonMono<ManagerStateCamera>
{
    const int Quake = 0, Blow = 1;

    const float BehindGate = 2;

    /// The view sits above whom it follows.
    static readonly Vector2 Above = new(0, 1.39f);

    /// No fighter may pass them.
    public float posLeftGate, posRightGate;

    Camera? cameraController => field ??= Get<Camera>();

    /// Fights of heroes are seen as a whole: there the camera stands still.
    public void SetTarget(SceneObject target)
    {
        if (cameraController == null) return;
        cameraController.FollowNobody();
        if (ModeManager.Instance.CurrentModePlay is not (TypeMode.PVPMode or TypeMode.Ladder))
            cameraController.Follow(target, Vector2.One, offset: Above);
    }

    public void SetPlayerTarget()
    {
        if (ManagerModeBase.Instance?.mController is { } hero) SetTarget(hero.Object);
    }

    public void UpdatePosGate(float leftGate, float rightGate) => (posLeftGate, posRightGate) = (leftGate, rightGate);

    /// Lets the view end a little behind the gates. Monsters come from further away.
    public void KeepWithinGates()
    {
        if (cameraController == null) return;
        (cameraController.Left, cameraController.Right) = (new(posLeftGate - BehindGate), new(posRightGate + BehindGate));
    }

    /// Lets the view go on beyond a cleared zone.
    public void KeepBounderToNext()
    {
        if (cameraController != null) cameraController.Right.On = false;
    }

    /// 1 beyond the right gate, -1 before the left one, 0 between them.
    public int IsOutOfGate(float pos) => pos > posRightGate ? 1 : pos < posLeftGate ? -1 : 0;

    /// Something heavy has hit the ground.
    public void Shake()
    {
        cameraController?.PlayShake(Quake);
        if (!ManagerMapBase.IsNull) ManagerMapBase.Instance.DaRung();
    }

    /// A light shake, for a heavy blow.
    public void AttackShake() => cameraController?.PlayShake(Blow);
}
