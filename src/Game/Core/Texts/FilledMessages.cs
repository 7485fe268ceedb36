/*
 * Builds messages for players by looking up a text by its key and filling its placeholders through
 * Format. A text whose placeholders don't fit the values therefore comes out as "Error Content!"
 * instead of throwing. The symbols are mostly looked-up texts themselves and go into the messages
 * as values, and each read of such a property looks its text up again.
 */
namespace Game;

/// <summary>Messages that carry amounts and names. Currencies stand in them as small pictures.</summary>
public static partial class UtilityGame
{
    public static string SoulSymbol => Text("soul_symbol");
    public static string GoldSymbol => Text("gold_symbol");
    public static string StaminaSymbol => Text("stamina_symbol");
    public static string SkipSymbol => Text("skip_symbol");
    public static string EventCoinSymbol => Text("pumpkin_symbol");
    public const string LadderPointSymbol = ":ladderpoint:";
    public const string EventVideoSymbol = ":postcard:";

    public static string NotificationNotEnoughGold => NotEnough(GoldSymbol);
    public static string NotificationNotEnoughSoul => NotEnough(SoulSymbol);
    public static string NotificationNotEnoughSkip => NotEnough(SkipSymbol);
    public static string NotificationNotEnoughStamina => NotEnough(StaminaSymbol);
    public static string NotificationBuyAllStamina => Format(Text("warning_buy_all_stamamina"), StaminaSymbol);

    static string NotEnough(string symbol) => Format(Text("warning_not_enough_resource"), symbol);

    /// <summary>
    /// ConvertKMT shortens the amount from 10,000 up and cuts it: 12399 goes in as 12.3K, 9999 as
    /// 9999.
    /// </summary>
    public static string SellForGold(string symbol, int amount) => Format(Text("sell_for"), symbol, ConvertKMT(amount));
    public static string SellItemAccessory(string name) => Format(Text("sell_accessories"), name);
    public static string SellItemAccessory(int count, string name) => Format(Text("sell_material"), count, name);

    public static string CraftFragmentAccessory(int count, string name) => Format(Text("craft_fragment_accessory"), count, name);
    public static string CraftFragmentAccessoryRandom(int count, string rarity) => Format(Text("craft_fragment_random"), count, rarity);

    public static string LevelRequired(int level) => Format(Text("need_level_to_equip"), level);
    /// <summary>
    /// AsWritten puts a zero-width space after each "[" and ":" of the hero's name, so that a name
    /// like :gold: isn't read as markup.
    /// </summary>
    public static string EquippedBuyName(string hero) => Format(Text("equipped_by"), Names.AsWritten(hero));
    /// <summary>
    /// No values are passed, so a placeholder such as {0} in this text would turn the whole message
    /// into "Error Content!".
    /// </summary>
    public static string EquippedAccessory => Format(Text("equip_same_accessory"));

    /// <summary>
    /// Unlike the messages above, this keeps its {0}: whoever shows it has to fill in the hero id.
    /// </summary>
    public const string GiftCodeNoHero = "We coundn't find hero Id: {0}. Contact PRODUCER to get more infomation. Thanks";
}
