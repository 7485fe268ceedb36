namespace Game;

/// <summary>From what is asked of the hero to what it does.</summary>
public partial class PlayerController
{
    public override void UpdateCharacter(float deltaTime)
    {
        // Some skills take his control, but the player's hands go on.
        if (inputHandler.isDash || (isAttack || isSkill) && (isControl || isSkillLoop)) inputHandler.KeepBusy();
        if (!isPlaying || !isControl || isDead || isOutOfGate || isStun || isFreeze) return;
        Part(deltaTime);
        inputHandler.TurnAtLast();
        autoController.Update(deltaTime);
        inputHandler.mouse.Look();
        var move = inputHandler.MoveInput;
        if (isSkill)
        {
            if (isSkillLoop) GoOnWithSkill(move);
            return;
        }
        if (inputHandler.isDash)
        {
            StopDashAtGate();
            return;
        }
        inputHandler.Listen();
        inputHandler.Update();
        if (grounded) ActOnGround(move);
        else ActInAir(move);
        Move(deltaTime);
        JumpMove(deltaTime);
    }

    void GoOnWithSkill(float move)
    {
        skillController.UpdateSkill();
        inputHandler.MoveInSkill(move);
    }

    void ActOnGround(float move)
    {
        if (inputHandler.JumpsFirst) inputHandler.Jump();
        if (inputHandler.IsAttack && !jumped) inputHandler.Attack();
        else if (inputHandler.IsJump) inputHandler.Jump();
        if (inAir) return;
        Walk(move);
        if (!isSkill && MoveDir.X != 0 && !animLockFlip.Contains(skeletonAnimation?.Current(Tracks.Acts).Clip ?? ""))
            FlipPlayer(MoveDir.X < 0);
    }

    /// <summary>A jump from standing takes up the first direction asked for; else the hero flies on as it took off.</summary>
    void ActInAir(float move)
    {
        if (jumped && MoveDir.X == 0) Walk(move);
        if (inputHandler.IsAirAttack && !IsStillRising) inputHandler.JumpAttack();
        else if (!isJumpAttackLand && move != 0) FlipPlayer(Confused(move) < 0);
    }

    /// <summary>
    /// Faster than his attack from the air would kick him up: it waits, or it would cut his jump short.
    /// Who plays by himself strikes at once.
    /// </summary>
    bool IsStillRising =>
        !autoController.isAutoAttack && playerSkeletonController!.GetAnimJumpAttack().moveWhenAttack.Y is > 0 and var kick && Velocity.Y > kick;

    void Walk(float move) => inputHandler.Move(Confused(MathF.Sign(move)));

    /// <summary>Who is confused goes the other way.</summary>
    public float Confused(float move) => buffController.IsConfused ? -move : move;

    /// <summary>The attack from a running jump carries on.</summary>
    void JumpMove(float deltaTime)
    {
        if (jumped && isJumpAttackLand && MoveDir.X != 0) GoAhead(stat.moveSpeed.GetFinal() * deltaTime);
    }

    public void FlipPlayer(bool isFlip)
    {
        if (inputHandler.isDash || isSkill && !isSkillLoop || flipChar == isFlip) return;
        Face(isFlip);
    }

    /// <summary>In the first frames of a blow, a dash or a skill. A dash begins anew, from where it has come.</summary>
    public void TurnInAct(bool left)
    {
        if (left == flipChar) return;
        if (inputHandler.isDash) FollowBody();
        Face(left);
        if (inAir) Velocity = Velocity with { X = -Velocity.X };
        if (inputHandler.isDash) playerSkeletonController?.Dash();
    }

    void Face(bool left)
    {
        // A blow may have carried the body ahead, and would put it on the other side.
        if (isAttack) skeletonAnimation?.SlideFrom(transformPosAnim.ScenePlace);
        flipChar = left;
        Object.Turn = left ? UtilityGame.flipCharacter : default;
        onFlipPlayer.Send(left);
    }
}
