namespace Game;

/// <summary>What each kind of gear gives at one level, and the price of the next.</summary>
public sealed class EquipmentDataLevel(int iconId, float attack, float defend, float hp, float critical, int priceGold, int priceSoul)
{
    /// <summary>The look at this level.</summary>
    public int IconId => iconId;
    public float Hp => hp;
    public float Attack => attack;
    public float Defend => defend;
    /// <summary>A share: 0.05 is 5 %.</summary>
    public float Critical => critical;
    public int PriceGold => priceGold;
    public int PriceSoul => priceSoul;
}
