namespace Game;

/// <summary>One frame of a monster: it goes where its AI has sent it.</summary>
public partial class EnemyController
{
    const float Standstill = 0.01f, Walking = 1, DeepestFall = 1;

    /// <summary>Shows the drawn pose when it stands, instead of its idle clip.</summary>
    public bool clearStateWhenIdle;
    /// <summary>Turns only at the end of the frame.</summary>
    public bool delayFlip;

    bool turnsToRight;

    public override void UpdateCharacter(float deltaTime)
    {
        if (isDead || isFall || isStun || stat == null) return;
        var pace = MathF.Abs(MoveDir.X);
        if (isFly) pace = Math.Max(pace, MathF.Abs(MoveDir.Y));
        Show(pace <= Standstill ? TypeMove.None : pace > Walking ? TypeMove.Run : TypeMove.Walk);
        StepBeforeHero();
        var way = (stat.moveSpeed.GetFinal() + bonusSpeed) * deltaTime;
        MoveDir = new(pace <= Standstill ? 0 : way * MoveDir.X * speedEffect, isFly ? way * MoveDir.Y : 0);
        var ahead = Object.Mirrored ? -MoveDir.X : MoveDir.X;
        if (deltaTime > 0) skeletonAnimation?.KeepStep(Tracks.Ground, ahead / deltaTime);
        Object.Place += new Vector3(ahead, MoveDir.Y, 0);
        KeepOnGround();
    }

    void Show(TypeMove way)
    {
        if (typeMoveChar == way) return;
        typeMoveChar = way;
        // Whoever hops may be in the air.
        skeletonAnimation?.SlideFrom(skeletonAnimation.PlaceOf(boneRootName));
        if (way == TypeMove.None && clearStateWhenIdle) skeletonController?.ClearTrack(Tracks.Ground);
        else skeletonController?.SetAnimation(
            Tracks.Ground,
            way switch { TypeMove.Run => a_run, TypeMove.Walk when a_walk != "" => a_walk, TypeMove.Walk => a_run, _ => a_idle },
            true);
    }

    void KeepOnGround()
    {
        if (ManagerMapBase.IsNull || ManagerMapBase.Instance.posStartPlayer is not { } start) return;
        var ground = start.ScenePlace.Y;
        if (positionY < ground - DeepestFall) Object.ScenePlace = Object.ScenePlace with { Y = ground };
    }

    /// <summary>Turns to the right.</summary>
    public void FlipEnemy() => Turn(true);

    /// <summary>Turns to the left, as it is drawn.</summary>
    public void FlipCharacterAsDefault() => Turn(false);

    /// <summary>Turns towards a place. Exactly there it keeps its side.</summary>
    public void FaceTo(float x)
    {
        if (x > positionX) FlipEnemy();
        else if (x < positionX) FlipCharacterAsDefault();
    }

    void Turn(bool right)
    {
        if (isFall) return;
        flipChar = !right;
        turnsToRight = right;
        if (delayFlip) Run(TurnLater());
        else ApplyTurn();
    }

    IEnumerator<Wait> TurnLater()
    {
        yield return Wait.FrameEnd;
        ApplyTurn();
    }

    void ApplyTurn() => Object.Turn = turnsToRight ? UtilityGame.flipCharacter : default;
}
