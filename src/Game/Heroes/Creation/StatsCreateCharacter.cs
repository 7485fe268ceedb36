/*
 * Turns a hero's strengths into bar widths: each is divided by its full-bar value, and that share
 * is laid between minWidth and maxWidth. Reload does this with the hero's row for level 0.
 */
namespace Game;

/// <summary>The strengths of a kind of hero, as bars.</summary>
public sealed class StatsCreateCharacter : Component
{
    /// <summary>A full bar.</summary>
    const float maxDamage = 80, maxDefense = 35, maxHp = 1000, maxAttackSpeed = 2, maxMoveSpeed = 10;

    public float minWidth, maxWidth;
    public Widget damage = null!, defense = null!, hp = null!, attackSpeed = null!, moveSpeed = null!;

    float DeltaWidth => maxWidth - minWidth;

    public void LoadInfoHero(DataLevel dataLevel)
    {
        ScaleSprite(damage, dataLevel.Attack / maxDamage);
        ScaleSprite(defense, dataLevel.Def / maxDefense);
        ScaleSprite(hp, dataLevel.HpMax / maxHp);
        ScaleSprite(attackSpeed, dataLevel.SpeedAttack / maxAttackSpeed);
        ScaleSprite(moveSpeed, dataLevel.Speed / maxMoveSpeed);
    }

    public void Reload(int index) => LoadInfoHero(ObjectDataManager.Instance.GetHeroDataLevel(index, 0));

    /// <summary>
    /// Share 0 gives minWidth; the cast drops fractions. With widths 20 and 120, attack 40 of 80
    /// gives 70.
    /// </summary>
    void ScaleSprite(Widget sprite, float count) => sprite.Width = (int)(minWidth + DeltaWidth * count);
}
