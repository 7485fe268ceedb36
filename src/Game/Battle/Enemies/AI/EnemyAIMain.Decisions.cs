/*
 * Chooses one movement or blow per call, from the current step and the distance to the target.
 * AIEnemyNew2 is the entry: a step under way goes on through GoOn, otherwise the distance decides
 * between acting, backing off and coming nearer. The E methods play single steps and hand over to
 * CheckFinishRandomStep when a step is done or doesn't fit. Distances are left in dirTar and
 * dirTarY, and lastWay carries the last offset from one frame to the next.
 */
namespace Game;

/// <summary>What a monster does in each frame of a step.</summary>
public abstract partial class EnemyAIMain
{
    const float SameHeight = 1, Landed = 0.1f;

    /// <summary>The distances last measured.</summary>
    public float dirTar, dirTarY;

    /// <summary>
    /// Reading it also writes dirTar. With 3 between them and a rangeSpecial of 0.5 it gives 2.5,
    /// and never less than 0.
    /// </summary>
    float Distance => dirTar = Math.Max(0, MathF.Abs(Goal - Own) - rangeSpecial);

    static bool Within(float distance, Vector2 band) => distance >= band.X && distance <= band.Y;

    /// <summary>It is beyond the gates, where no blade reaches it. It doesn't attack from there.</summary>
    protected bool IsOutside => HasGates && Gates.IsOutOfGate(Own) != 0;

    static ManagerStateCamera Gates => ManagerStateCamera.Instance;
    /// <summary>
    /// Gates that don't enclose any space count as none, so nothing is outside them.
    /// </summary>
    static bool HasGates => !ManagerStateCamera.IsNull && Gates.posLeftGate < Gates.posRightGate;

    public void AIEnemyNew2()
    {
        if (isAttack || stepAttack == null || !target.IsAlive()) return;
        // While either flag is set, the step goes on however far away the target is.
        if (lockMoveTo || throwTarget)
        {
            GoOn(stepAttack.typeStep);
            return;
        }
        // With a band of 1 to 4 and a rangeSee of 10: at 0.5 it backs off, at 3 it acts, at 7 it
        // approaches, at 12 it runs.
        var distance = Distance;
        if (Within(distance, rangeAIAttack)) InBand(stepAttack.typeStep);
        else if (distance < rangeAIAttack.X) TooNear();
        else if (distance > rangeSee) RunToPlayer();
        else Approach();
    }

    void GoOn(TypeStep step)
    {
        switch (step)
        {
            case TypeStep.Wait: EWait(); break;
            case TypeStep.SetPosZ: EPosZ(); break;
            case TypeStep.MoveBackPlayer: EMoveBackPlayer(); break;
            case TypeStep.MoveFar: EMoveFarEnemy(); break;
            case TypeStep.RunThrowPlayer: ErunThrowPlayer(); break;
            case TypeStep.RunThrowDamage: ErunThrowDamge(); break;
            case TypeStep.AttackToPlayerPosGround: EAttackToPlayPosGround(); break;
            default: CheckFinishRandomStep(); break;
        }
    }

    void InBand(TypeStep step)
    {
        switch (step)
        {
            case TypeStep.Attack: EAttack(); break;
            case TypeStep.RunThrowPlayer or TypeStep.RunThrowDamage: RunThrowPlayer(); break;
            // On a monster that doesn't fly, this step falls through to the default.
            case TypeStep.AttackToPlayerPosGround when isFly: EAttackPlayPosGround(); break;
            default: CheckFinishRandomStep(); break;
        }
    }

    void TooNear()
    {
        if (isFly) MoveFarPlayerXY();
        else MoveFarPlayer();
    }

    protected void Approach()
    {
        if (isFly) MoveToPlayerXYFly();
        else MoveToPlayer();
    }

    public void EAttack()
    {
        // Being in rangeAIAttack only lets the step play; the blow needs the step's own band.
        var (distance, band) = (Distance, stepAttack!.rangeAttack);
        if (IsOutside) RunToPlayer();
        else if (!isFly || stepAttack.isFlyAttack)
        {
            if (Within(distance, band)) AttackPlayer();
            else if (distance < band.X) TooNear();
            else Approach();
        }
        else
        {
            // A flyer whose blow isn't struck from the air must also be level with the target. In
            // the band but too high, it stops going sideways and only comes down.
            dirTarY = MathF.Abs(target!.ScenePlace.Y - controller.positionY);
            if (Within(distance, band) && dirTarY <= SameHeight) AttackPlayer();
            else if (distance < band.X) MoveFarPlayer();
            else MoveToPlayerXY(Within(distance, band));
        }
    }

    public void EWait()
    {
        if (Clock.Game - timeWait <= stepAttack!.Wait)
        {
            if (stepAttack.sinks) Sink();
            return;
        }
        controller.ClearStepAnim();
        CheckFinishRandomStep();
    }

    public void EPosZ() => EWait();

    public void EMoveBackPlayer()
    {
        if (IsThere()) CheckFinishRandomStep();
        else if (isFly) MoveToPosBackXY();
        else MoveToPosBack();
    }

    public void EMoveFarEnemy()
    {
        if (IsThere()) CheckFinishRandomStep();
        else if (isFly) MoveToPosXY();
        else MoveToPos();
    }

    /// <summary>It has come to the goal of its move. Flyers must have reached the height, too.</summary>
    bool IsThere()
    {
        dirTarY = MathF.Abs(posToMove.Y - controller.positionY);
        // HasCome stands first, so that lastWay is kept up to date even while a flyer is still too
        // low.
        return HasCome(posToMove.X, maxDirTar) && (!isFly || controller.positionY >= posToMove.Y);
    }

    /// <summary>Near enough, or it has run past since the last frame.</summary>
    protected bool HasCome(float x, float tolerance)
    {
        var way = x - Own;
        // A fast monster can jump over the tolerance: from 0.3 before the goal to 0.4 beyond it
        // the sign changes, and that counts as arrived.
        var passed = lastWay is { } last && last * way < 0;
        lastWay = way;
        dirTar = MathF.Abs(way);
        return passed || dirTar < tolerance;
    }

    public void ErunThrowPlayer()
    {
        if (HasRunPast()) CheckFinishRandomStep();
    }

    public void ErunThrowDamge()
    {
        if (!HasRunPast()) return;
        controller.ClearStepAnim();
        CheckFinishRandomStep();
    }

    /// <summary>Runs on, without turning any more; answers whether it has passed the target.</summary>
    bool HasRunPast()
    {
        if (isLeftTarget) RunToTheLeft();
        else RunToTheRight();
        var past = stepAttack!.rangeAttack.X;
        // With the target at 5 and a margin of 2, a run to the left ends at 3 and one to the right
        // at 7.
        return isLeftTarget ? Own <= Goal - past : Own >= Goal + past;
    }

    /// <summary>Waits for the moment to dive.</summary>
    public void EAttackPlayPosGround()
    {
        // Uses the dirTar that AIEnemyNew2 has measured just before InBand; it doesn't measure
        // anew.
        if (!stepAttack!.isFlyAttack) CheckFinishRandomStep();
        else if (IsOutside) RunToPlayer();
        else if (Within(dirTar, stepAttack.rangeAttack)) AttackPlayerGround();
        else if (dirTar < stepAttack.rangeAttack.X) MoveFarPlayerXY();
        else MoveToPlayerXYFly();
    }

    /// <summary>Dives on until it meets the ground.</summary>
    public void EAttackToPlayPosGround()
    {
        if (isFly && !IsOnGround())
        {
            MoveToPosNorm();
            return;
        }
        controller.ClearStepAnim();
        CheckFinishRandomStep();
    }

    /// <summary>
    /// Without a map there is no ground to meet, and a flyer dives on.
    /// </summary>
    bool IsOnGround() => !ManagerMapBase.IsNull && controller.positionY <= ManagerMapBase.Instance.groundY + Landed;
}
