/*
 * Serves a `DataShop` whose gem packs are fixed here, while skips and stamina are taken over from
 * the real table.
 */
using System.Globalization;

/// <summary>The shop's gems at prices that stay, for who counts money: those of the table may change.</summary>
sealed class KnownPrices : IAssetSource
{
    const string Path = "Data/ShopData";

    static readonly (float Price, int Gems)[] Packs =
        [(0.99f, 100), (4.99f, 550), (9.99f, 1200), (19.99f, 2600), (49.99f, 7000), (99.99f, 15_000), (24.99f, 7000), (49.99f, 15_000)];

    readonly DataShop shop = new();

    public KnownPrices() : this(Packs[0].Price, Packs[0].Gems) { }

    /// <summary>With another smallest pack.</summary>
    public KnownPrices(float price, int gems)
    {
        var real = (DataShop)GameContent.Tables.Load(Path, typeof(DataShop))!;
        (shop.listItemShopTabSkip, shop.listItemShopTabStamina) = (real.listItemShopTabSkip, real.listItemShopTabStamina);
        // Only the first pack can be exchanged. Rows count from 0, so the pack at 4.99 always
        // becomes "gems_1".
        shop.listItemShopTabSoul = [.. Packs.Skip(1).Prepend((price, gems)).Select(Row)];
    }

    /// <summary>
    /// Written with the invariant culture, so that 4.99 keeps its point on every machine.
    /// </summary>
    static ShopItemValue Row((float Price, int Gems) pack, int id) => new(new("ShopData", id + 1)
    {
        ["id"] = $"{id}", ["reward"] = $"Resources:Soul:{pack.Gems}", ["bonusValue"] = "0",
        ["price"] = pack.Price.ToString(CultureInfo.InvariantCulture), ["androidIdStore"] = $"gems_{id}",
    });

    public IEnumerable<string> Paths => [Path];
    /// <summary>
    /// Each load gets the same shop object; another type gets null.
    /// </summary>
    public object? Load(string path, Type type) => type == typeof(DataShop) ? shop : null;
}
