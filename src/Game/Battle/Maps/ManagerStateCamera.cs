namespace Game;

/// <summary>The camera of the battle: whom it follows, how it shakes, and the gates of the zone that is fought in.</summary>
public partial class ManagerStateCamera : SingletonMono<ManagerStateCamera>
{
    const int Quake = 0, Blow = 1;

    const float BehindGate = 3.4f;

    /// <summary>The view sits above whom it follows.</summary>
    static readonly Vector2 Above = new(0, 1.39f);

    /// <summary>No fighter may pass them.</summary>
    public float posLeftGate, posRightGate;

    Camera? cameraController => field ??= Get<Camera>();

    /// <summary>What a pointer points at.</summary>
    public Vector2 ToWorld(Vector2 onScreen) => cameraController?.ToWorld(onScreen) ?? default;

    /// <summary>The edges of what is seen.</summary>
    public float LeftOfView => Object.ScenePlace.X - HalfView;
    public float RightOfView => Object.ScenePlace.X + HalfView;

    public bool Sees(float x) => x > LeftOfView && x < RightOfView;

    float HalfView => cameraController?.HalfView.X ?? 0;

    /// <summary>Fights of heroes are seen as a whole: there the camera stands still.</summary>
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

    /// <summary>Lets the view end a little behind the gates. Monsters come from further away.</summary>
    public void KeepWithinGates()
    {
        if (cameraController == null) return;
        (cameraController.Left, cameraController.Right) = (new(posLeftGate - BehindGate), new(posRightGate + BehindGate));
    }

    /// <summary>Lets the view go on beyond a cleared zone.</summary>
    public void KeepBounderToNext()
    {
        if (cameraController != null) cameraController.Right.On = false;
    }

    /// <summary>1 beyond the right gate, -1 before the left one, 0 between them.</summary>
    public int IsOutOfGate(float pos) => pos > posRightGate ? 1 : pos < posLeftGate ? -1 : 0;

    /// <summary>Something heavy has hit the ground.</summary>
    public void Shake()
    {
        cameraController?.PlayShake(Quake);
        if (!ManagerMapBase.IsNull) ManagerMapBase.Instance.DaRung();
    }

    /// <summary>A light shake, for a heavy blow.</summary>
    public void AttackShake() => cameraController?.PlayShake(Blow);
}
