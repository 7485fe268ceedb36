namespace Game;

/// <summary>A boss that never leaves its place. It strikes whatever the distance.</summary>
public abstract class StationaryBossAI : EnemyAIMain
{
    protected override void InitTimeShow()
    {
        base.InitTimeShow();
        if (!controller.ShowsEntrance) return;
        RandomAttack();
        isAttack = true;
        controller.eventShowTimeFinish = PlayAnimeMove;
    }

    /// <summary>The entrance is over. A boss that only passes leaves again.</summary>
    public void PlayAnimeMove()
    {
        isAttack = controller.isSpecial;
        if (!controller.isSpecial)
        {
            RandomAttack();
            return;
        }
        controller.eventAnimFinish = controller.BossDie;
        controller.PlayNameAnim(controller.a_other, false, null, false);
    }

    protected override void Act() => AIEnemyNew();

    public void AIEnemyNew()
    {
        if (isAttack || stepAttack == null) return;
        switch (stepAttack.typeStep)
        {
            case TypeStep.Attack: AttackPlayer(); break;
            case TypeStep.Wait or TypeStep.SetPosZ: EWait(); break;
            default: CheckFinishRandomStep(); break;
        }
    }

    /// <summary>Without an entrance nothing else would send it away.</summary>
    protected override void PassThrough()
    {
        if (!controller.ShowsEntrance) controller.BossDie();
    }
}

/// <summary>Its eyes follow the hero even when it only passes through.</summary>
public class BossAI1 : StationaryBossAI
{
    protected override void PassThrough()
    {
        if (target.IsAlive()) LookToPlayer();
        base.PassThrough();
    }
}

public class BossAI4 : StationaryBossAI;
