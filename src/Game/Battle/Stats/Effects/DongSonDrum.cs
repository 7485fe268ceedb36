namespace Game;

/// <summary>A drum at the hero's feet that strikes all around it in a beat.</summary>
public sealed class DongSonDrum : Component, IItemEffect
{
    const string Beat = "eff_dong_son_drums";
    const float First = 1;

    /// <summary>Hops, and opens the hit box.</summary>
    public Motion anim = null!;
    public DongSonDamageController damage = null!;

    readonly Bonus bonus = new(0, 0, 0);
    PlayerController hero = null!;
    float time;

    public void Init(PlayerController hero, float time)
    {
        this.hero = hero;
        this.time = time;
        damage.characterController = hero;
    }

    public void AddBonus(Bonus more)
    {
        bonus.BaseValue += more.BaseValue;
        bonus.Multiplier += more.Multiplier;
    }

    public float GetFinal(float strength) => bonus.BaseValue + strength * bonus.Multiplier;

    void IItemEffect.Begin() => hero.stat.Holder.Every(First, time, AttackDrum);

    void AttackDrum()
    {
        if (hero.isControl) anim.Play(Beat);
    }

    /// <summary>It lands, and is quiet again.</summary>
    public void Strike() => damage.Object.On = true;
    public void Rest() => damage.Object.On = false;

    /// <summary>Stops the drum, also in the middle of a beat.</summary>
    void IItemEffect.End()
    {
        anim.Play(anim.Begin);
        Rest();
    }
}

/// <summary>The blast of the drum.</summary>
public sealed class DongSonDamageController : DamageControllerBase
{
    const float Push = 4;

    public DongSonDrum drum = null!;

    public override DamageAttack GetDamage() => characterController is not { } hero ? default : new()
    {
        characterController = hero, damage = drum.GetFinal(hero.stat.physicalDamage.GetFinal()),
        canHurt = true, isSkill = true, isFall = true, isPushBack = true, distancePushBack = Push,
    };
}
