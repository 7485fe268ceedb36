namespace Game;

/// Jumps, from take-off to landing.
public partial class PlayerController
{
    const float FootReach = 0.1f;
    /// <summary>What is left of the take-off when the jump is let go early, in units a second.</summary>
    const float ShortRise = 6;

    /// A jump is in progress; the hero stands again after it.
    public bool jumped, isJumpLanded;
    /// What the last ground check said; it has failed since the last landing.
    public bool grounded, inAir;
    /// The attack from the air ends with a slam, and the clip of that.
    public bool isJumpAttackLand;
    public string a_jumpAttackLand = "";

    /// Each physics step.
    public virtual void FixedUpdateCharacter(float deltaTime)
    {
        if (!isPlaying) return;
        EndPush();
        if (checkGround != null)
        {
            var foot = checkGround.ScenePlace;
            grounded = Space.Overlap(new Vector2(foot.X, foot.Y), FootReach, "Ground", "Block") != null;
            if (!grounded) inAir = true;
        }
        AfterFixedUpdate();
    }

    protected virtual void AfterFixedUpdate()
    {
        if (!grounded || isDead || !isControl && !isFinished) return;
        if (!isJumpLanded)
        {
            isJumpLanded = true;
            reduceDamage = 1;
        }
        if (!isAttack && pushSteps == 0 && Velocity.X != 0) Velocity = default;
        if (inAir) Land();
    }

    /// <summary>A short press is a low jump.</summary>
    public void EndRise() => Velocity = Velocity with { Y = Math.Min(Velocity.Y, ShortRise) };

    void Land()
    {
        inAir = jumped = false;
        isJumpLanded = true;
        isAttack = isJumpAttackLand && a_jumpAttackLand != "";
        playerSoundController?.PlayLand();
        if (!isStun) playerSkeletonController?.EndAnimJump();
        if (!isJumpAttackLand) return;
        inputHandler.isLastAttack = true;
        if (a_jumpAttackLand == "")
        {
            CheckLastAttack();
            return;
        }
        playerSkeletonController?.ClearTrack(1);
        playerSkeletonController?.SetAnimation(1, a_jumpAttackLand, false);
        a_jumpAttackLand = "";
    }

    /// The slam after a jump attack is over.
    public void CheckLastAttack()
    {
        if (!inputHandler.isLastAttack) return;
        inputHandler.isLastAttack = isJumpAttackLand = false;
        SetSpeed(SpeedType.DefaultSpeed, 0);
        EndJumpLand();
    }

    /// The landing clip is over.
    public virtual void EndJumpLand()
    {
        isJumpLanded = true;
        jumped = false;
        Velocity = default;
        MoveDir = default;
        UpdateAnimJumpAfterFixedUpdate();
    }

    /// Runs, stands or falls, as things are now.
    public void UpdateAnimJumpAfterFixedUpdate()
    {
        if (playerSkeletonController is not { } skeleton) return;
        if (!grounded) skeleton.MiddleAnimJump();
        else if (isControl && inputHandler.MoveInput != 0) skeleton.Run();
        else if (!skeleton.IsAnimIdle()) skeleton.SetAnimIdle();
    }
}
