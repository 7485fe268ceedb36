/*
 * Counts shots until `BulletGetDamage` is reached; from then on `GetFinal` multiplies the damage,
 * until `Use` pays for it. `GetFinal` changes nothing, so it must be asked before `Use`.
 */
namespace Game;

/// <summary>Every so many shots, one hits harder.</summary>
public sealed class TheLastBullet : IndependantAttribute, IItemEffect
{
    public int BulletGetDamage { get; private set; }
    public int CurrentBullet { get; private set; }

    public void Init(int every, Bonus bonus)
    {
        BulletGetDamage = every;
        AddBonus(bonus);
    }

    bool IsDue => Enable && BulletGetDamage > 0 && CurrentBullet >= BulletGetDamage;

    public void IncreaseBullet() => CurrentBullet++;

    public override float GetFinal(float damage = 0) => IsDue ? FinalValue * damage : damage;

    /// <summary>A hit has taken its damage.</summary>
    public void Use()
    {
        // Extra shots are kept: 4 shots with one due every 3 leave 1.
        if (IsDue) CurrentBullet -= BulletGetDamage;
    }

    void IItemEffect.End() => CurrentBullet = 0;
}
