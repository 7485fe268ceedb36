using Kelvo.AI;

namespace Game;

/// <summary>Plays a hero against monsters, and leads him on when none is left.</summary>
public class PlayerAttackEnemyAI(PlayerController hero) : PlayerAI(hero, hero.startStatePVE)
{
    /// <summary>Seconds without a blow until another target is looked for, and until he passes whoever holds him at a gate.</summary>
    const float Patience = 3, Cornered = 2.5f;
    const float BeforeMapTarget = 0.5f, RoomToTurn = 3, OverHead = 1.5f;

    /// <summary>The chance in each tick that he begins his next blows: somebody's own hands are quicker, until they have shown him how.</summary>
    const float Eager = 0.1f;

    /// <summary>The way of his jump over brambles. Until he lands he does nothing else.</summary>
    float leap;

    public override void UpdateAI(float time)
    {
        if (IsMute) return;
        if (mController is { inAir: false, Velocity.Y: <= 0 }) leap = 0;
        if (leap != 0)
        {
            moveInput = leap;
            return;
        }
        Think(time);
        if (IsAutoAttack) MindTheGround();
        if (RunsAgainstGate && CanDash) DashTo(MiddleBox);
    }

    void Think(float time)
    {
        if (NeedFindEnemy || timeCheckEnemy > Patience)
        {
            timeCheckEnemy = 0;
            FindEnemy();
            if (NeedFindEnemy) GoOn();
            return;
        }
        timeCheckEnemy += time;
        UpdateRuning();
        UpdateJumping();
        stateController.UpdateAI();
    }

    /// <summary>Brambles, fire and the like: a long jump clears them, no dash does.</summary>
    void MindTheGround()
    {
        const float takeOff = 1.9f, tooNear = 0.9f, dashLength = 7;
        var side = mController!.buffController.IsConfused ? -1 : 1;
        var dashes = skillInput == InputHandler.DashInput;
        var way = dashes ? mController.flipChar ? -1 : 1 : side * moveInput;
        foreach (var ground in ManagerModeBase.Instance.listHurtingGround)
        {
            var ahead = (ground.Object.ScenePlace.X - X) * way;
            if (ahead is < tooNear or > dashLength) continue;
            if (dashes) (skillInput, moveInput) = (InputHandler.NoSkill, side * way);
            if (ahead <= takeOff && CanJump) (isJump, leap) = (true, moveInput);
        }
    }

    /// <summary>Who takes left for right does so as long as he hears the music. Only a dash goes where he looks.</summary>
    bool RunsAgainstGate => mController!.buffController.IsConfused
        && (moveInput < 0 ? rightBox - X < RoomToTurn : moveInput > 0 && X - leftBox < RoomToTurn);

    /// <summary>
    /// Nobody is left to fight. A road leads on; in an arena he gathers what has fallen, and awaits the next ones.
    /// Who only casts by himself stays where the player leaves him.
    /// </summary>
    void GoOn()
    {
        if (!IsAutoAttack) return;
        if (!IsInArena) MoveToRightGate();
        else if (!Gather() && !CheckTargetOnMap()) RunToMiddle();
    }

    static bool IsInArena => ManagerModeBase.Instance is ManagerRunMode;

    bool Gather()
    {
        var (nearest, within) = ((PickupInGame?)null, float.PositiveInfinity);
        foreach (var pickup in ManagerModeBase.Instance.listPickup)
        {
            var x = pickup.Object.ScenePlace.X;
            if (!pickup.IsWanted || GetDistance(x) > within) continue;
            (nearest, within) = (pickup, GetDistance(x));
        }
        if (nearest == null) return false;
        if (within >= There) MoveToPosition(nearest.Object.ScenePlace.X);
        else isJump = CanJump && GetDistanceVertical(nearest.Object.ScenePlace.Y) > OverHead;
        return true;
    }

    /// <summary>Something to strike between two fights.</summary>
    bool CheckTargetOnMap()
    {
        if (ManagerModeBase.Instance.target is not { IsActive: true } target) return false;
        var x = target.GetPosition().X;
        if (GetDistance(x) > mController!.rangeAttack - BeforeMapTarget) MoveToTargetOnMap();
        else
        {
            LookToPosition(x);
            isAttack = true;
        }
        return true;
    }

    /// <summary>Plain blows from the right distance.</summary>
    public void MoveAttack()
    {
        var distance = GetDistance(eController!.positionX);
        if (distance > mController!.rangeAttack) RunToEnemy();
        else if (distance < mController!.innerRangeAttack) StepBack();
        else if (eController is EnemyController { isFly: true }) JumpMoveAttack(isFollowEnemy: true);
        else if (!CanMove.IsFree(this) || ManagerModeBase.Instance.IsMastered || Dice.Roll() < Eager) Attack();
    }

    /// <summary>Away from the enemy. At a gate he steps to and fro, as most move on; whoever stays there is passed.</summary>
    void StepBack()
    {
        var (room, enemy) = (mController!.innerRangeAttack + RoomToTurn, eController!.positionX);
        var isCornered = X <= enemy ? enemy < leftBox + room : enemy > rightBox - room;
        if (isCornered && X <= enemy) RunRight();
        else if (isCornered) RunLeft();
        if (!isCornered || timeCheckEnemy < Cornered) RunFarEnemy();
    }
}
