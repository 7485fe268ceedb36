namespace Game;

/// <summary>A cloud or a puddle: it poisons the hero who steps into it.</summary>
public abstract class PoisonField : Component
{
    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Tag == "Player" && other.Object.Get<PlayerController>() is { CanHurt: true } hero) Poison(hero);
    }

    protected abstract void Poison(PlayerController hero);
}

/// <summary>The monster that puffs it out says what it does.</summary>
public class EffectSmokePoision : PoisonField
{
    Action<PlayerController>? poison;

    public void Init<T>(float timeRedure, DamageAttack damageAttackSkill) where T : GiveDamageOnTime, new() =>
        poison = hero => Affliction.Of<T>(hero).StartGiveDamage(damageAttackSkill, timeRedure);

    protected override void Poison(PlayerController hero) => poison?.Invoke(hero);
}

/// <summary>What a snake leaves behind.</summary>
public class EffectSnakePosion : PoisonField
{
    const float Share = 0.015f, Lasts = 3;

    protected override void Poison(PlayerController hero) =>
        Affliction.Of<DamagePoisonSnake>(hero).StartGiveDamage(DamageAttack.OfHealth(hero, Share), Lasts);
}
