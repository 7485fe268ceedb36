namespace Game;

/// <summary>Jumps, from take-off to landing.</summary>
public partial class PlayerController
{
    const float FootReach = 0.1f;
    /// <summary>What is left of the take-off when the jump is let go early, in units a second.</summary>
    const float ShortRise = 6;

    /// <summary>A jump is in progress; the hero stands again after it.</summary>
    public bool jumped, isJumpLanded;
    /// <summary>What the last ground check said; it has failed since the last landing.</summary>
    public bool grounded, inAir;
    /// <summary>The attack from the air ends with a slam, and the clip of that.</summary>
    public bool isJumpAttackLand;
    public string a_jumpAttackLand = "";

    /// <summary>Each physics step.</summary>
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
        playerSkeletonController?.ClearTrack(Tracks.Acts);
        playerSkeletonController?.SetAnimation(Tracks.Acts, a_jumpAttackLand, false);
        a_jumpAttackLand = "";
    }

    /// <summary>The slam after a jump attack is over.</summary>
    public void CheckLastAttack()
    {
        if (!inputHandler.isLastAttack) return;
        inputHandler.isLastAttack = isJumpAttackLand = false;
        SetSpeed(SpeedType.DefaultSpeed, 0);
        EndJumpLand();
    }

    /// <summary>The landing clip is over.</summary>
    public virtual void EndJumpLand()
    {
        isJumpLanded = true;
        jumped = false;
        Velocity = default;
        MoveDir = default;
        UpdateAnimJumpAfterFixedUpdate();
    }

    /// <summary>Runs, stands or falls, as things are now. Outside of battles there is no ground, and nobody falls.</summary>
    public void UpdateAnimJumpAfterFixedUpdate()
    {
        if (playerSkeletonController is not { } skeleton) return;
        if (!grounded && isPlaying) skeleton.MiddleAnimJump();
        else if (isControl && inputHandler.MoveInput != 0) skeleton.Run();
        else if (!skeleton.IsAnimIdle()) skeleton.SetAnimIdle();
    }
}
