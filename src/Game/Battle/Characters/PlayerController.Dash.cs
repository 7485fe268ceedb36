namespace Game;

/// <summary>How a dash ends: the hero follows its body, but never past the gates of the camera.</summary>
public partial class PlayerController
{
    const float InsideGate = 1;

    /// <summary>The hero's place is settled at the end of this frame.</summary>
    public bool isOutOfGate;

    static int SideOutside(float x) => ManagerStateCamera.IsNull ? 0 : ManagerStateCamera.Instance.IsOutOfGate(x);

    void StopDashAtGate()
    {
        var side = SideOutside(transformPosAnim.ScenePlace.X);
        if (side == 0) return;
        ProtectToEnd();
        EndDash();
        PutInside(side);
    }

    /// <summary>Nothing hurts him for the time of a whole dash: whoever dashes from a blow doesn't look for the gates.</summary>
    void ProtectToEnd()
    {
        if (skeletonAnimation is not { } figure) return;
        var dash = figure.Current(Tracks.Entrance);
        Protect(figure.Length(dash.Clip) - (float)dash.Time);
    }

    /// <summary>1 comes back from the right gate, -1 from the left one.</summary>
    void PutInside(int side)
    {
        var (camera, feet) = (ManagerStateCamera.Instance, transformPosAnim.ScenePlace);
        Object.ScenePlace = Object.ScenePlace with { X = side > 0 ? camera.posRightGate - InsideGate : camera.posLeftGate + InsideGate };
        skeletonAnimation?.Pose();
        skeletonAnimation?.SlideFrom(feet);
    }

    public void EndDash()
    {
        inputHandler.isDash = isAttack = false;
        EndGhost();
        ShowHitBox(false);
        if (!ManagerStateCamera.IsNull) ManagerStateCamera.Instance.SetPlayerTarget();
        playerSkeletonController?.ClearTrack(Tracks.Entrance);
        statPlayer.doubleDash.SetDoubleDash();
    }

    /// <summary>After a clip that may have carried the body away.</summary>
    public void CheckOutOfGate()
    {
        isOutOfGate = true;
        if (isPlaying) Run(SettlePlace());
    }

    IEnumerator<Wait> SettlePlace()
    {
        // The pose that was drawn still shows where the body is.
        yield return Wait.FrameEnd;
        CheckGate();
    }

    public void CheckGate()
    {
        if (!ManagerStateCamera.IsNull) ManagerStateCamera.Instance.SetPlayerTarget();
        inputHandler.isDash = false;
        FollowBody();
        inputHandler.Reset();
        MoveDir.X = 0;
        UpdateAnimJumpAfterFixedUpdate();
        isOutOfGate = false;
    }

    protected void FollowBody()
    {
        var body = transformPosAnim.ScenePlace;
        var side = SideOutside(Object.ScenePlace.X);
        if (side == 0) side = SideOutside(body.X);
        if (side != 0)
        {
            PutInside(side);
            return;
        }
        // A crouching body is no reason to sink into the ground.
        Object.ScenePlace = new(body.X, Math.Max(body.Y, positionY), Object.ScenePlace.Z);
        skeletonAnimation?.Pose();
    }

    /// <summary>Ends what moves the hero, before he is dazed, frozen or dead.</summary>
    void ClearDash()
    {
        // An entrance only pauses: its end gives control.
        for (var track = 0; track <= (isControl ? Tracks.Entrance : Tracks.Pain); track++) playerSkeletonController?.ClearTrack(track);
        // A blow may have carried the body on, too.
        if (isControl && playerSkeletonController != null) FollowBody();
        if (inputHandler.isDash) EndDash();
    }
}
