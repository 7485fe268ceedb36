namespace Game;

/// <summary>The final value is the most health that the fighter can have; `Hp` is what is left of it.</summary>
public class Health : DependantAttribute
{
    public Health(BaseCharacterController owner, float baseValue, float multiplier) : base(baseValue, multiplier, 0) =>
        Controller = owner;

    /// <summary>Told the new share of health.</summary>
    public readonly Notice<float> OnChange = new();

    /// <summary>Not yet there while the attribute is worked out for the first time.</summary>
    public BaseCharacterController? Controller { get; }

    public float Hp
    {
        get;
        set
        {
            var before = field;
            field = Math.Clamp(value, 0, GetFinal());
            Changed(Math.Max(0, Math.Min(before, value) - field));
        }
    }

    /// <param name="cutOff">What was there and no longer fits under the maximum.</param>
    protected virtual void Changed(float cutOff) => OnChange.Send(GetPercent());

    /// <summary>Heroes fight each other with more health, so that the fight lasts.</summary>
    public override float GetFinal(float input = 0) => Plain * (ModeManager.Instance.IsFightingMode ? UtilityGame.MULTI_HEALTH_PVP : 1);

    /// <summary>Without that. What items take and give are shares of this, or they would shorten the fight again.</summary>
    public float Plain => Math.Max(0, FinalValue);

    /// <summary>The share of health left, rounded up to whole hundredths.</summary>
    public float GetPercent()
    {
        var maximum = GetFinal();
        return maximum > 0 ? MathF.Ceiling(Hp * 100 / maximum) / 100 : 0;
    }

    public void Add(float hp) => Hp += hp;

    public void AddPercent(float share) => Hp += GetFinal() * share;

    public void SetPercent(float share) => Hp = GetFinal() * share;

    public void MinusPercent(float share) => Minus(GetFinal() * share);

    /// <summary>The way to die.</summary>
    public void Minus(float hp)
    {
        if (Hp <= 0) return;
        Hp -= hp;
        if (Hp > 0 || Controller == null) return;
        Controller.isDead = true;
        Controller.OnDead();
    }
}
