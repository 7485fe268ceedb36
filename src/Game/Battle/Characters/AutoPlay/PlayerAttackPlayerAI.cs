namespace Game;

/// <summary>Plays a hero against another.</summary>
public class PlayerAttackPlayerAI(PlayerController hero) : PlayerAI(hero, hero.startStatePVPs.Count > 0 ? Dice.Pick(hero.startStatePVPs) : null)
{
    /// <summary>Seconds for which it does nothing, so that others can strike.</summary>
    float idleTime;

    public bool IsIdling { get; private set; }

    public void SetIdle(float time) => (IsIdling, idleTime) = (true, time);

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
        EatBonus();
        idleTime -= time;
        IsIdling = idleTime > 0;
    }

    public override void MoveToPosition(float x)
    {
        if (CanDash && !IsIdling) DashTo(x);
        else RunToPosition(x);
    }
}
