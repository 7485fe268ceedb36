namespace Game;

/// <summary>By chance, hits on the hero do less. And now and then one misses him altogether.</summary>
public sealed class DodgeAttack(PlayerController hero) : ChanceAttribute, IItemEffect
{
    /// <summary>Seconds until he is ready to let one miss; 0 is never.</summary>
    float pause;
    bool isReady;

    public override float GetFinal(float damage = 0) => Rate > Dice.Roll() ? Math.Max(0, (1 - FinalValue) * damage) : damage;

    /// <summary>The first item counts.</summary>
    public void SetDodgeAttackLoopTime(float time)
    {
        if (pause == 0) pause = time;
    }

    public bool CanDodge()
    {
        if (!isReady) return false;
        CountDownTime();
        ManagerModeBase.Instance?.SetDodgeInMap(hero.LostHpPlace);
        return true;
    }

    void CountDownTime()
    {
        isReady = false;
        Holder!.After(pause, SetCanDodge);
    }

    void SetCanDodge() => isReady = true;

    void IItemEffect.Begin()
    {
        if (pause > 0) CountDownTime();
    }

    void IItemEffect.End() => isReady = false;
}
