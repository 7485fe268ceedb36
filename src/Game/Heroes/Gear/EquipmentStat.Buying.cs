using static Game.UtilityGame;

namespace Game;

/// <summary>Levels for gold and soul. Test, payment and level are one step: a killed game has all of it or nothing.</summary>
public abstract partial class EquipmentStat
{
    static ResourcesUtil Ledger => ResourcesUtil.Instance;

    /// <summary>Gear never passes its hero.</summary>
    public bool IsAllowed => LevelEquip.Lv < Highest;

    /// <summary>How far it may grow now.</summary>
    public int Highest => Math.Min(GameManager.Instance.HeroLv.Lv, MAX_EQUIPMENT_LEVEL);

    static bool Has(int currency, long price) => Ledger.CheckResource(TypeResources.Resources, currency, price);

    /// <summary>What all steps up to a level cost together.</summary>
    public (long Soul, long Gold) PriceTo(int level)
    {
        var (soul, gold) = (0L, 0L);
        for (var step = LevelEquip.Lv; step < level; step++)
        {
            var row = Table.GetDataLevel(step);
            soul = soul + row.PriceSoul;
            gold = gold + row.PriceGold;
        }
        return (soul, gold);
    }

    public bool CanGrowTo(int level) => level <= Highest && PriceTo(level) is var (soul, gold) && soul + gold > 0 && Has(Soul, soul) && Has(Gold, gold);

    /// <summary>One level for one of its two prices. False when the player lacks it.</summary>
    public bool Grow(TypeResourcesValue currency)
    {
        var price = Resources.GetResource(TypeResources.Resources, (int)currency);
        if (!IsAllowed || price <= 0 || !Has((int)currency, price)) return false;
        Grow(1, $"{LevelEquip.UILevel + 1}", currency == TypeResourcesValue.Soul ? (price, 0) : (0, price));
        return true;
    }

    /// <summary>Many levels at once. False when the player lacks something.</summary>
    public bool GrowTo(int level)
    {
        if (!CanGrowTo(level)) return false;
        Grow(level - LevelEquip.Lv, $"{LevelEquip.UILevel}to{level + 1}", PriceTo(level));
        return true;
    }

    void Grow(int levels, string sourceId, (long Soul, long Gold) price)
    {
        using var hold = SaveGuard.Hold();
        GameCounter.Instance.AddUpgradeItemTime(Kind, levels);
        LevelEquip.IncreaseCurrentLevel(levels);
        Pay(Soul, price.Soul);
        Pay(Gold, price.Gold);

        void Pay(int currency, long amount)
        {
            if (amount > 0) Ledger.SubResource(TypeResources.Resources, currency, amount, ItemSources.EquipmenUpgrade, sourceId, save: true);
        }
    }
}
