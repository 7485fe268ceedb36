namespace Game;

/// <summary>The fight itself. Both heroes lose health with time, so that it comes to an end.</summary>
public partial class ManagerPVPMode
{
    public const int TimeGameOver = 180;
    const int Minute = 60, AttackPoints = 40, DefencePoints = 20;

    /// <summary>This share of health isn't lost by time: a blow has to take it.</summary>
    const float LeastShare = 0.01f;

    static readonly RulesPVPData NoLoss = new() { timeStepLostHp = TimeGameOver };

    PlayerController? stronger, weaker;
    RulesPVPData ruleStronger = NoLoss, ruleWeaker = NoLoss;

    /// <summary>The result is shown, so nothing counts any more.</summary>
    public bool isGameFinished;

    /// <summary>Runs when the banner is gone.</summary>
    public virtual void StartBattle()
    {
        InitRulesPvp();
        StrengthOfHeroes();
        GiveControl();
        // From now on, whoever leaves has lost.
        EarnPrice();
        if (!Hub.isTest)
        {
            Every(ruleWeaker.timeStepLostHp, ruleWeaker.timeStepLostHp, UpdateHpWeaker);
            Every(ruleStronger.timeStepLostHp, ruleStronger.timeStepLostHp, UpdateHpStronger);
        }
        Every(1, 1, TimeCountOver);
    }

    protected void GiveControl()
    {
        mController?.GiveControl();
        eController?.GiveControl();
    }

    /// <summary>In fights that the player only watches both heroes lose the same.</summary>
    void InitRulesPvp()
    {
        if (ObjectDataManager.Instance.managerPvpData?.listRulesPvpData is not [var first, var second, ..]) return;
        (ruleStronger, ruleWeaker) = (first, ModeManager.Instance.IsAutoMode ? first : second);
    }

    protected void StrengthOfHeroes() =>
        (stronger, weaker) = IsPlayerStronger() ? (mController, eController) : (eController, mController);

    bool IsPlayerStronger() => GetPointPlayer(mController) >= GetPointPlayer(eController);

    static float GetPointPlayer(PlayerController? hero) => hero == null ? 0
        : hero.stat.health.FinalValue
            + AttackPoints * hero.stat.physicalDamage.FinalValue
            + DefencePoints * hero.stat.physicalDefense.FinalValue;

    void UpdateHpWeaker() => MinusHealth(weaker, ruleWeaker.valueLostHpFirst);
    void UpdateHpStronger() => MinusHealth(stronger, ruleStronger.valueLostHpFirst);

    void MinusHealth(PlayerController? hero, float share)
    {
        if (isGameFinished || hero is not { IsInvincialTime: false, stat.health: { Hp: > 1 } health }) return;
        var left = health.Hp / health.GetFinal() - LeastShare;
        if (left > 0) health.MinusPercent(Math.Min(left, share));
    }

    protected virtual void TimeCountOver()
    {
        if (isGameFinished) return;
        TotalTimePlay++;
        ShowTime();
        if (TotalTimePlay < TimeGameOver) return;
        StopTimers();
        TimeOver();
    }

    protected void StopTimers()
    {
        Cancel(UpdateHpWeaker);
        Cancel(UpdateHpStronger);
        Cancel(TimeCountOver);
    }

    protected void ShowTime()
    {
        var left = Math.Max(TimeGameOver - TotalTimePlay, 0);
        controlUI?.SetTimeOverState(left / Minute, left % Minute);
    }

    /// <summary>The hero with the larger share of his health wins. In a tie the player loses.</summary>
    protected virtual void TimeOver() => GameOver(isEnemy: ShareOf(mController) > ShareOf(eController));

    protected static float ShareOf(PlayerController? hero) => hero?.stat.health.GetPercent() ?? 0;
}
