using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Prices and gifts, as they stand on buttons: the picture of a currency, then how much of it.</summary>
public static class Currencies
{
    public static string Amount(int currency, long value) => $"{Picture(currency)}\u00a0{UtilityGame.ConvertKMT(value)}";
    public static string Amount(TypeResourcesValue currency, long value) => Amount((int)currency, value);

    /// <summary>The coins of wheels and events have no symbol of their own.</summary>
    static string Picture(int currency) => (TypeResourcesValue)currency is CoinNormal or CoinVip or >= EXP and <= SeashellCoin
        ? $":{UtilityGame.GetSpriteNameResources(currency, 1)}:" : UtilityGame.GetSymbolItem(currency);

    /// <summary>The same picture where it stands alone.</summary>
    public static string Sprite(int currency) => Picture(currency).Trim(':');

    /// <summary>Several in a line.</summary>
    public static string Amounts(params IEnumerable<Item> items) =>
        string.Join(", ", items.Select(static item => Amount(item.id, item.value)));
}
