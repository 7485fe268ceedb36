/*
 * Maps a currency to a sprite name or to the symbol that stands inside a text. Currencies.Picture
 * uses both: coins without a symbol get their sprite name, asked for with amount 1 and set between
 * colons, and the others go through GetSymbolItem. Heap limits belong to the smaller heap, so
 * 10,000 gold is small_gold and 10,001 is huge_gold. An id without a case gives an empty sprite
 * name, but a logged warning and the Soul symbol as its symbol.
 */
using static Game.TypeResourcesValue;

namespace Game;

public static partial class UtilityGame
{
    /// <summary>Gold and gems show a larger heap for a larger amount.</summary>
    public static string GetSpriteNameResources(int id, int amount) => (TypeResourcesValue)id switch
    {
        TypeResourcesValue.Gold => amount switch
        {
            <= 10_000 => "small_gold",
            <= 100_000 => "huge_gold",
            <= 1_000_000 => "nightmare_gold",
            _ => "bigchest_gold",
        },
        TypeResourcesValue.Soul => amount switch
        {
            <= 100 => "gem_1",
            <= 1_000 => "gem_2",
            <= 5_000 => "gem_3",
            <= 10_000 => "gem_4",
            _ => "gem_5",
        },
        TypeResourcesValue.Skip => "normal_skip",
        TypeResourcesValue.Stamina => "nomal_stamina",
        LadderPoint => "ladder_point",
        CoinNormal => "coin_normal",
        CoinVip => "coin_vip",
        TypeResourcesValue.EventCoin => "icon_socks",
        EXP => "bonusexp",
        CoinRed => "coin_gray_gacha",
        Lantern => "lantern",
        Pumpkin => "pumpkin",
        HappyTree => "happy_tree",
        KelvoCoin => "kelvo_coin",
        NewJourneyPoint => "new_journey_point",
        SeashellCoin => "seashell_coin",
        _ => "",
    };

    /// <summary>The picture of a currency inside a text.</summary>
    public static string GetSymbolItem(int id) => (TypeResourcesValue)id switch
    {
        TypeResourcesValue.Gold => GoldSymbol,
        TypeResourcesValue.Soul => SoulSymbol,
        TypeResourcesValue.Skip => SkipSymbol,
        TypeResourcesValue.Stamina => StaminaSymbol,
        LadderPoint => LadderPointSymbol,
        TypeResourcesValue.EventCoin => EventCoinSymbol,
        _ => UnknownSymbol(id),
    };

    /// <summary>
    /// Matches names, not ids: Gold and the others are string constants of UtilityGame here. They
    /// hide the enum members of the same name, so the switches over ids must write
    /// TypeResourcesValue in full.
    /// </summary>
    public static string GetSymbolItem(string name) => name switch
    {
        Gold => GoldSymbol,
        Soul => SoulSymbol,
        Skip => SkipSymbol,
        Stamina => StaminaSymbol,
        EventCoin => EventCoinSymbol,
        _ => UnknownSymbol(name),
    };

    /// <summary>
    /// Takes an object so that ids and names can share it.
    /// </summary>
    static string UnknownSymbol(object currency)
    {
        Log.Warning($"Symbol is not exist: {currency}");
        return SoulSymbol;
    }
}
