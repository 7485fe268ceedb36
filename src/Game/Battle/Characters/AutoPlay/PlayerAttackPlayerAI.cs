using Kelvo.AI;

namespace Game;

/// <summary>Plays a hero against another.</summary>
public class PlayerAttackPlayerAI(PlayerController hero)
    : PlayerAI(hero, hero.startStatePVPs.Count > 0 ? Dice.Pick(hero.startStatePVPs) : null)
{
    /// <summary>Seconds for which it decides nothing, so that others can strike.</summary>
    float idleTime;
    AIAction? meanwhile;

    public bool IsIdling { get; private set; }

    /// <param name="meanwhile">What it does all that time; else it may take a potion that lies there.</param>
    public void SetIdle(float time, AIAction? meanwhile = null)
    {
        IsIdling = true;
        idleTime = time;
        this.meanwhile = meanwhile;
    }

    public override void UpdateAI(float time)
    {
        if (IsMute) return;
        if (NeedFindEnemy)
        {
            FindEnemy();
            return;
        }
        UpdateRuning();
        UpdateJumping();
        if (!IsIdling)
        {
            stateController.UpdateAI();
            return;
        }
        if (meanwhile != null) meanwhile.Act(stateController);
        else EatBonus();
        idleTime -= time;
        IsIdling = idleTime > 0;
    }

    public override void MoveToPosition(float x)
    {
        if (CanDash && !IsIdling) DashTo(x);
        else RunToPosition(x);
    }
}
