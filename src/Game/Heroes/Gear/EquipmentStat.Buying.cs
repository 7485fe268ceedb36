using static Game.UtilityGame;

namespace Game;

/// <summary>
/// Gear is bought in steps that a player feels: a few levels together, up to the next full five.
/// Each level keeps its price and its worth, so gear from the time of single levels loses nothing.
/// </summary>
public abstract partial class EquipmentStat
{
    /// <summary>A step ends at each multiple. The table gives all levels of a step one currency.</summary>
    public const int LevelsEachStep = 5;

    static ResourcesUtil Ledger => ResourcesUtil.Instance;

    /// <summary>The next step waits until the hero has outgrown the last one.</summary>
    public bool IsAllowed => LevelEquip.Lv < Math.Min(GameManager.Instance.HeroLv.Lv, MAX_EQUIPMENT_LEVEL);

    /// <summary>The level that so many steps lead to; none leads nowhere.</summary>
    public int LevelAfter(int steps) =>
        steps == 0 ? LevelEquip.Lv : Math.Min((LevelEquip.Lv / LevelsEachStep + steps) * LevelsEachStep, MAX_EQUIPMENT_LEVEL);

    /// <summary>How many steps the hero's level allows now.</summary>
    public int StepsAllowed =>
        IsAllowed ? (GameManager.Instance.HeroLv.Lv + LevelsEachStep - 1) / LevelsEachStep - LevelEquip.Lv / LevelsEachStep : 0;

    /// <summary>What all levels up to this one cost together, by currency.</summary>
    public List<Item> PriceTo(int level)
    {
        var (soul, gold) = (0L, 0L);
        for (var step = LevelEquip.Lv; step < level; step++)
        {
            var row = Table.GetDataLevel(step);
            soul += row.PriceSoul;
            gold += row.PriceGold;
        }
        return [.. Part(Soul, soul), .. Part(Gold, gold)];

        static IEnumerable<Item> Part(int currency, long amount) =>
            amount > 0 ? [new(TypeResources.Resources, currency, (int)Math.Min(amount, int.MaxValue))] : [];
    }

    public bool CanGrow(int steps) => steps > 0 && steps <= StepsAllowed && PriceTo(LevelAfter(steps)).TrueForAll(Ledger.CheckResource);

    /// <summary>False when it isn't allowed, or the player lacks something; then he is offered it.</summary>
    public bool Grow(int steps = 1)
    {
        if (steps < 1 || steps > StepsAllowed) return false;
        var (from, to) = (LevelEquip.Lv, LevelAfter(steps));
        return Purchase.TryAll([.. PriceTo(to)], ItemSources.EquipmenUpgrade, $"{from + 1}to{to + 1}", () =>
        {
            GameCounter.Instance.AddUpgradeItemTime(Kind, to - from);
            LevelEquip.IncreaseCurrentLevel(to - from);
        });
    }
}
