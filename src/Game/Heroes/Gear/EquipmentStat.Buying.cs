using static Game.UtilityGame;

namespace Game;

/// <summary>Gear is bought a level at a time, or several at once. No piece outgrows its hero.</summary>
public abstract partial class EquipmentStat
{
    /// <summary>How many levels the hero's own allows now.</summary>
    public int LevelsAllowed => Math.Max(Math.Min(Hub.HeroLv.Lv, MAX_EQUIPMENT_LEVEL) - LevelEquip.Lv, 0);

    public bool IsAllowed => LevelsAllowed > 0;

    /// <summary>How many of them are sold at once. High levels cost more together than a price can be.</summary>
    public int LevelsAtOnce
    {
        get
        {
            var (levels, gold) = (0, 0L);
            while (levels < LevelsAllowed && (gold += Table.GetDataLevel(LevelEquip.Lv + levels).PriceGold) <= int.MaxValue) levels++;
            return levels;
        }
    }

    /// <summary>How many of them the player can pay now, if he buys nothing else.</summary>
    public int LevelsPayable
    {
        get
        {
            var levels = 0;
            while (CanGrow(levels + 1)) levels++;
            return levels;
        }
    }

    public int LevelAfter(int levels) => Math.Min(LevelEquip.Lv + levels, MAX_EQUIPMENT_LEVEL);

    /// <summary>What all levels up to this one cost together, by currency. Gems count only where no gold buys a level: elsewhere they are another way to it.</summary>
    public List<Item> PriceTo(int level)
    {
        var (soul, gold) = (0L, 0L);
        for (var bought = LevelEquip.Lv; bought < level; bought++)
        {
            var row = Table.GetDataLevel(bought);
            gold += row.PriceGold;
            if (row.PriceGold == 0) soul += row.PriceSoul;
        }
        return [.. Part(Soul, soul), .. Part(Gold, gold)];

        static IEnumerable<Item> Part(int currency, long amount) =>
            amount > 0 ? [new(TypeResources.Resources, currency, (int)Math.Min(amount, int.MaxValue))] : [];
    }

    public bool CanGrow(int levels) => levels > 0 && levels <= LevelsAtOnce && PriceTo(LevelAfter(levels)).TrueForAll(Ledger.CheckResource);

    /// <summary>False when it isn't allowed, or the player lacks something; then he is offered it.</summary>
    public bool Grow(int levels = 1) => Grow(levels, PriceTo(LevelAfter(levels)));

    /// <summary>One level, for gems instead of gold.</summary>
    public bool GrowForGems() => Grow(1, [new(TypeResources.Resources, Soul, Resources.GetResource(Soul))]);

    bool Grow(int levels, List<Item> price)
    {
        if (levels < 1 || levels > LevelsAtOnce) return false;
        var (from, to) = (LevelEquip.Lv, LevelAfter(levels));
        return Purchase.TryAll([.. price], ItemSources.EquipmenUpgrade, $"{from + 1}to{to + 1}", () =>
        {
            GameCounter.Instance.AddUpgradeItemTime(Kind, to - from);
            LevelEquip.IncreaseCurrentLevel(to - from);
        });
    }
}
