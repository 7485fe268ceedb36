namespace Game;

/// <summary>By chance, a door slams before the hero: a part of his defence comes off the hit.</summary>
public sealed class BlockDamage(PlayerController hero) : ChanceAttribute
{
    const string Slam = "eff_arvilas_protection";

    Motion? door;

    public void Run() => door ??= hero.statPlayer.CreateAccessory("Special/Arvilas Protection")?.Get<Motion>();

    public override float GetFinal(float damage = 0)
    {
        if (Rate <= Dice.Roll()) return damage;
        door?.Play(Slam);
        return Math.Max(0, damage - hero.stat.physicalDefense.FinalValue * FinalValue);
    }
}
