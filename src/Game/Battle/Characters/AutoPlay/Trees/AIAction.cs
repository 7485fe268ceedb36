using Game;

namespace Kelvo.AI;

/// <summary>Something that a tree asks of the hero. It remembers nothing: all heroes share it. The trees don't use all of them yet.</summary>
[Asset]
public abstract class AIAction
{
    public void Act(AIStateController controller) => Act(controller.AI);

    protected abstract void Act(PlayerAI ai);
}

public sealed class Attack : AIAction
{
    protected override void Act(PlayerAI ai) => ai.Attack();
}

/// <summary>Plain blows from the right distance; against monsters only.</summary>
public sealed class MoveAttack : AIAction
{
    protected override void Act(PlayerAI ai) => (ai as PlayerAttackEnemyAI)?.MoveAttack();
}

public sealed class Dash : AIAction
{
    protected override void Act(PlayerAI ai) => ai.Dash();
}

public sealed class Jump : AIAction
{
    protected override void Act(PlayerAI ai) => ai.Jump();
}

/// <summary>Runs, then jumps out of the run and strikes.</summary>
public sealed class JumpMoveAttack : AIAction
{
    public enum Way { Near, Far }

    public Way move;

    protected override void Act(PlayerAI ai) => ai.JumpMoveAttack(move == Way.Near);
}

public sealed class EatBonus : AIAction
{
    protected override void Act(PlayerAI ai) => ai.EatBonus();
}

/// <summary>Lets the other strike, or goes on with one thing for a while; against heroes only.</summary>
public sealed class Idle : AIAction
{
    public float time;
    public AIAction? meanwhile;

    protected override void Act(PlayerAI ai) => (ai as PlayerAttackPlayerAI)?.SetIdle(time, meanwhile);
}

public sealed class LookEnemy : AIAction
{
    public enum Method { Far, Near }

    public Method method;

    protected override void Act(PlayerAI ai)
    {
        if (method == Method.Near) ai.LookToEnemy();
        else ai.LookFarEnemy();
    }
}

public sealed class MoveFarEnemy : AIAction
{
    protected override void Act(PlayerAI ai) => ai.MoveFarEnemy();
}

public sealed class RunToEnemy : AIAction
{
    protected override void Act(PlayerAI ai) => ai.RunToEnemy();
}

/// <summary>Casts what `CanUseSkill` has found.</summary>
public sealed class UsePossibleSkill : AIAction
{
    protected override void Act(PlayerAI ai) => ai.UseSkill();
}

public sealed class UseSkillId : AIAction
{
    public int id;

    protected override void Act(PlayerAI ai)
    {
        var index = ai.mController!.skillController.GetSkillIndex(id);
        if (index >= 0) ai.Skill(index);
    }
}
