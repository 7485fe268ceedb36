/*
 * Each tick `UpdateAI` stops the god, then either sends it back to its hero or lets `AIExecute`
 * fight. A god with a target keeps fighting however far the hero is; the way back is taken only
 * when `eController` is null.
 */
namespace Game;

/// <summary>Fights beside its hero, and comes back to him when there is nobody to fight.</summary>
public class PetAISkill(PetController pet) : PetAIMain(pet)
{
    const float howFarToFollow = 8, howFarToStop = 2;

    /// <summary>On its way back.</summary>
    public bool isMoveToPlayer { get; private set; }

    public override bool NeedFindEnemy => eController is not { isDead: false } || !eController.IsAlive();

    public override void EnableAI()
    {
        isMoveToPlayer = false;
        base.EnableAI();
    }

    public override void UpdateAI(float time)
    {
        if (petController is not { isFinishShowTime: true, isDead: false, isAttack: false }) return;
        petController.MoveHorizontal(0);
        if (!mController.IsAlive() || mController!.isDead) return;
        var away = GetDistance(petController.positionX);
        // Two limits keep it from wavering: it sets out at more than 8, still follows at 5, and
        // stops below 2. At 5 without having set out, it stays.
        isMoveToPlayer = away > howFarToFollow || isMoveToPlayer && away >= howFarToStop;
        if (isMoveToPlayer && eController == null) RunToPlayer();
        else AIExecute();
    }

    void AIExecute()
    {
        if (NeedFindEnemy)
        {
            FindEnemy();
            return;
        }
        // With a range of 2 to 4 it retreats at 1 and strikes at 3; beyond 4 it walks, or runs
        // once past `initRangeSee`.
        var distance = MathF.Abs(eController!.positionX - petController.positionX);
        if (distance < rangeAIAttack.X) MoveFarEnemy();
        else if (distance <= rangeAIAttack.Y) AttackEnemy();
        else if (distance > petController.initRangeSee) RunToEnemy();
        else MoveToEnemy();
    }
}
