/*
 * Turns a resource type and id into a text key, a translated name, or an answer to whether it is
 * counted. Currencies go through CurrencyName, whose key GetNameLocalizeFromType hands to
 * Localize.Text; items take their translated name from their AccessoriesHelper row instead. A type
 * that a name switch doesn't list comes back as its type and id, so FragmentAccessory with id 3
 * gives FragmentAccessory3. Price builds on IsCounted and throws a FormatException for a cell that
 * isn't a counted currency, experience included.
 */
using static Game.TypeResources;

namespace Game;

public partial class ResourcesUtil
{
    /// <summary>The text key of a reward's name.</summary>
    public static string GetNameFromType(TypeResources type, int id) => type switch
    {
        Resources => CurrencyName((TypeResourcesValue)id),
        PowerUp => "pu",
        TypeResources.Skin => "skin",
        Level => "level",
        EventCoin => CurrencyName(TypeResourcesValue.EventCoin),
        Recipes => "recipe",
        PetSupport => "pet_support",
        TypeResources.Random => "box_random_rewards_title",
        Accessory or Materials or Cards or Crystals or KeyItem or FragmentRarityAccessory => "fragment",
        ChestItem => AccessoriesHelper.GetItemData(type, id)!.localizeName,
        _ => $"{type}{id}",
    };

    /// <summary>The same in the player's language. Items have names of their own.</summary>
    public static string GetNameLocalizeFromType(TypeResources type, int id) => type switch
    {
        Resources or PowerUp or TypeResources.Skin or Level or EventCoin or PetSupport => Localize.Text(GetNameFromType(type, id)),
        Accessory or Materials or Recipes or Cards or Crystals or KeyItem or FragmentRarityAccessory or ChestItem =>
            AccessoriesHelper.GetItemData(type, id)!.NameLocalize,
        _ => $"{type}{id}",
    };

    /// <summary>It has a name, and the ledger hears whenever some of it comes or goes. Fights bring experience on another way.</summary>
    public static bool IsCounted(TypeResources type, int id) => type == Resources
        ? (TypeResourcesValue)id != TypeResourcesValue.EXP && CurrencyName((TypeResourcesValue)id) != ""
        : type is Accessory or Materials or Recipes or Cards or Crystals or KeyItem or FragmentRarityAccessory or ChestItem
            && id >= 0 && AccessoriesHelper.IsKnown(type, id);

    /// <summary>A price in a table. The sign beside it can show nothing but a currency.</summary>
    public static Item Price(string cell) => new Item(cell) is { type: Resources } price && IsCounted(price.type, price.id)
        ? price : throw new FormatException("nobody can pay with that");

    /// <summary>
    /// The empty default is a signal as well as a missing name: IsCounted takes it to mean an
    /// unknown currency, and Price then refuses it. A new currency therefore needs a line here
    /// before it can be counted or used as a price. EXP has a key, yet IsCounted leaves it out by a
    /// test of its own.
    /// </summary>
    static string CurrencyName(TypeResourcesValue currency) => currency switch
    {
        TypeResourcesValue.Gold => "gold",
        TypeResourcesValue.Soul => "soul",
        TypeResourcesValue.Skip => "skip",
        TypeResourcesValue.Stamina => "stamina",
        TypeResourcesValue.LadderPoint => "ladder_point",
        TypeResourcesValue.CoinNormal => "lucky_coin",
        TypeResourcesValue.CoinVip => "fortune_coin",
        TypeResourcesValue.EventCoin => "event_coin",
        TypeResourcesValue.EXP => "exp",
        TypeResourcesValue.CoinRed => "amazing_event_coin",
        TypeResourcesValue.Lantern => "latern_name",
        TypeResourcesValue.Pumpkin => "pumpkin_name",
        TypeResourcesValue.HappyTree => "happytree_name",
        TypeResourcesValue.KelvoCoin => "kelvocoin_name",
        TypeResourcesValue.NewJourneyPoint => "a_new_journey_point_name",
        TypeResourcesValue.SeashellCoin => "seashell_coin_name",
        _ => "",
    };
}
