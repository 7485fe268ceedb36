/*
 * Moves a god and plays its attacks step by step. `RandomAttack` chooses an attack, `AttackEnemy`
 * plays its current step and leaves `CheckFinishRandomStep` as the callback, and that chooses anew
 * once `FinishStep` says the attack is through. Subclasses decide when to approach, retreat or
 * strike; `eController` must be set before the methods that aim at the enemy.
 */
using static Game.Paces;

namespace Game;

/// <summary>How a god goes about its attacks. It moves by itself, unlike a hero who is played.</summary>
public abstract class PetAIMain(PetController pet) : AIBase
{
    protected readonly PetController petController = pet;

    /// <summary>The chosen attack. It is played from its first step to its last.</summary>
    public int indexAttack { get; private set; }
    public RangeAttackEnemy? attackAnimE { get; private set; }

    /// <summary>The distances at which it is played.</summary>
    public Vector2 rangeAIAttack => attackAnimE?.rangeAttack ?? default;

    public override void EnableAI() => RandomAttack();

    public void RandomAttack()
    {
        // Without a skeleton the earlier choice stays, which may be none; `AttackEnemy` then gives
        // up.
        if (petController.petSkeletonController is not { } skeleton) return;
        indexAttack = skeleton.RandomIndexAttack();
        attackAnimE = skeleton.GetAttack(indexAttack);
        attackAnimE?.indexStep = 0;
    }

    public void AttackEnemy()
    {
        // While a step is being played no other may start, and a god whose hero is dead or missing
        // doesn't strike.
        if (petController.isDead || petController.isAttack || mController is not { isDead: false }) return;
        var way = eController!.positionX - petController.positionX;
        if (way < 0) petController.FlipCharLeft();
        else if (way > 0) petController.FlipCharRight();
        if (attackAnimE == null) RandomAttack();
        if (attackAnimE == null) return;
        // Set before the step starts, so that its end finds the callback in place.
        petController.eventAttackFinish = CheckFinishRandomStep;
        petController.AttackTarget(indexAttack, attackAnimE.indexStep, false);
    }

    /// <summary>A step is over.</summary>
    public void CheckFinishRandomStep()
    {
        if (petController.isDead) return;
        // Comes before `RandomAttack`, which would replace the attack whose looping sound has to
        // end.
        if (attackAnimE is { } attack && attack.GetStep().loopAudio) petController.ControlFinishAllSound();
        if (attackAnimE == null || attackAnimE.FinishStep()) RandomAttack();
    }

    public override void RunToEnemy() => RunToTarget(eController!);
    public override void MoveToEnemy() => Go(eController!.positionX, Walking);
    /// <summary>
    /// Positive is to the right: a god at 5 with its enemy at 3 goes at 1.2, away from him. On the
    /// same spot it goes right.
    /// </summary>
    public override void MoveFarEnemy() =>
        petController.MoveHorizontal(eController!.positionX <= petController.positionX ? Running : -Running);

    public void RunToPlayer() => RunToTarget(mController!);
    public void RunToTarget(BaseCharacterController target) => Go(target.positionX, Running);

    void Go(float x, float pace)
    {
        var way = x - petController.positionX;
        if (way != 0) petController.MoveHorizontal(way < 0 ? -pace : pace);
    }
}
