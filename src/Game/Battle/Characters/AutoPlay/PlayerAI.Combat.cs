namespace Game;

/// <summary>Blows, from the ground and out of a jump.</summary>
public abstract partial class PlayerAI
{
    /// <summary>Ticks from a take-off to the blow in the air.</summary>
    const int UntilAirBlow = 10;

    bool isJumping;
    int countJump;

    public void Attack()
    {
        LookToEnemy();
        isAttack = true;
        timeCheckEnemy = 0;
    }

    public bool CanJump => mController is { jumped: false, isAttack: false, inAir: false, grounded: true, isJumpLanded: true };

    public void Jump()
    {
        if (!CanJump) return;
        isJump = isJumping = true;
        countJump = 0;
    }

    /// <summary>Needs a run-up, if there is room for one.</summary>
    public void JumpMoveAttack(bool isFollowEnemy)
    {
        if (isFollowEnemy)
        {
            LookToEnemy();
            RunToEnemy();
        }
        else
        {
            LookFarEnemy();
            RunFarEnemy();
        }
        if (countRun > TakeOffRun || !isRuning) Jump();
    }

    protected void UpdateJumping()
    {
        if (!isJumping || ++countJump < UntilAirBlow) return;
        isJumping = false;
        Attack();
    }

    public void Dash() => skillInput = InputHandler.DashInput;

    public void EatBonus()
    {
        if (!HasBonusItem) return;
        var x = itemBonus!.Object.ScenePlace.X;
        if (InMultipleRangeAttack(AtHand)) RunToPosition(x);
        else MoveToPosition(x);
    }
}
