namespace Game;

public enum EquipmentType { None, Weapon, Armor, Ring, Amulet }

/// What each kind of gear gives at one level, and the price of the next.
public sealed class EquipmentDataLevel(int iconId, float attack, float defend, float hp, float critical, int priceGold, int priceSoul)
{
    /// The look at this level.
    public int IconId => iconId;
    public float Hp => hp;
    public float Attack => attack;
    public float Defend => defend;
    public float Speed => 0;
    public float AttackSpeed => 0;
    /// A share: 0.05 is 5 %.
    public float Critical => critical;
    public float CriticalRate => 0;
    public int PriceGold => priceGold;
    public int PriceSoul => priceSoul;
}
