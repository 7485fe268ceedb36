namespace Game;

/// A number that a fighter fights with: a base, and the bonuses on it.
/// The final value is worked out when something changes, so reading it costs nothing.
public abstract class Attribute : Stat, FinalValue
{
    readonly List<Bonus> _bonuses = [];

    /// The sums over all bonuses.
    protected float _bonusValue, _bonusMultiplier, _bonusFinal;

    protected Attribute(float baseValue, float multiplier, float finalStats) : base(baseValue, multiplier, finalStats) =>
        Calculate();

    /// Runs its timers. Only what stands in a stat set has them.
    public StatHolder? Holder { get; set; }

    /// False until it gets its first bonus: an effect that nothing has configured.
    public bool Enable { get; protected set; }

    public float FinalValue { get; protected set; }

    public override float BaseValue { get => base.BaseValue; set { base.BaseValue = value; Calculate(); } }
    public override float Multiplier { get => base.Multiplier; set { base.Multiplier = value; Calculate(); } }
    public override float FinalStatValue { get => base.FinalStatValue; set { base.FinalStatValue = value; Calculate(); } }

    public virtual float GetFinal(float input = 0) => FinalValue;

    public virtual void Calculate()
    {
        _bonusValue = _bonusMultiplier = _bonusFinal = 0;
        foreach (var bonus in _bonuses)
        {
            _bonusValue += bonus.BaseValue;
            _bonusMultiplier += bonus.Multiplier;
            _bonusFinal += bonus.FinalStatValue;
        }
    }

    /// One bonus may be added several times, and then counts as often.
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

    /// Another takes its place: growing bonuses needn't care for it any more.
    public void Forget()
    {
        foreach (var bonus in _bonuses) bonus.RemoveParent(this);
    }

    public bool IsContain(Bonus bonus) => _bonuses.Contains(bonus);

    /// Without a delay it goes at once.
    public void DelayRemoveBonus(float time, Bonus bonus)
    {
        if (time > 0) Holder!.Lend(this, bonus, time);
        else RemoveBonus(bonus);
    }
}
