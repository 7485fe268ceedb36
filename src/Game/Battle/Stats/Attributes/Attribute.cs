namespace Game;

/// <summary>
/// A number that a fighter fights with: a base, and the bonuses on it.
/// The final value is worked out when something changes, so reading it costs nothing.
/// </summary>
public abstract class Attribute : Stat, FinalValue
{
    readonly List<Bonus> _bonuses = [];

    /// <summary>The sums over all bonuses.</summary>
    protected float _bonusValue, _bonusMultiplier, _bonusFinal;

    /// <summary>The sum of the bonuses that lower it, 0 without any. It mixes amounts and shares, so it only tells whether they take more or less than before.</summary>
    protected float Weakness { get; private set; }

    protected Attribute(float baseValue, float multiplier, float finalStats) : base(baseValue, multiplier, finalStats) =>
        Calculate();

    /// <summary>Runs its timers. Only what stands in a stat set has them.</summary>
    public StatHolder? Holder { get; set; }

    /// <summary>False until it gets its first bonus: an effect that nothing has configured.</summary>
    public bool Enable { get; protected set; }

    public float FinalValue { get; protected set; }

    public override float BaseValue { get => base.BaseValue; set { base.BaseValue = value; Calculate(); } }
    public override float Multiplier { get => base.Multiplier; set { base.Multiplier = value; Calculate(); } }
    public override float FinalStatValue { get => base.FinalStatValue; set { base.FinalStatValue = value; Calculate(); } }

    public virtual float GetFinal(float input = 0) => FinalValue;

    public virtual void Calculate()
    {
        _bonusValue = _bonusMultiplier = _bonusFinal = Weakness = 0;
        foreach (var bonus in _bonuses)
        {
            _bonusValue += bonus.BaseValue;
            _bonusMultiplier += bonus.Multiplier;
            _bonusFinal += bonus.FinalStatValue;
            Weakness += Math.Min(0, bonus.BaseValue + bonus.Multiplier + bonus.FinalStatValue);
        }
    }

    /// <summary>One bonus may be added several times, and then counts as often.</summary>
    public void AddBonus(Bonus bonus)
    {
        Enable = true;
        _bonuses.Add(bonus);
        bonus.AddParent(this);
        Calculate();
    }

    public void RemoveBonus(Bonus bonus)
    {
        if (!_bonuses.Remove(bonus))
        {
            Log.Warning("Bonus is not exist");
            return;
        }
        if (!IsContain(bonus)) bonus.RemoveParent(this);
        Calculate();
    }

    /// <summary>Another attribute takes its place: bonuses that grow don't update this one any more.</summary>
    public void Forget()
    {
        foreach (var bonus in _bonuses) bonus.RemoveParent(this);
    }

    public bool IsContain(Bonus bonus) => _bonuses.Contains(bonus);

    /// <summary>Without a delay it goes at once.</summary>
    public void DelayRemoveBonus(float time, Bonus bonus)
    {
        if (time > 0) Holder!.Lend(this, bonus, time);
        else RemoveBonus(bonus);
    }
}
