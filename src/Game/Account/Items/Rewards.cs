using static Game.TypeResources;

namespace Game;

public static partial class UtilityGame
{
    /// <summary>Lies in one of the bags.</summary>
    public static bool IsItemInventory(TypeResources type) =>
        type is Accessory or Materials or Recipes or Cards or Crystals or KeyItem
            or FragmentAccessory or FragmentRarityAccessory or ChestItem;

    /// <summary>Two with the same id are still two separate pieces.</summary>
    public static bool IsUnixWithSameId(TypeResources type) => type is Accessory or Recipes or RarityItem;

    public static TypeResources GetTypeResource(string name) => XMathf.ParseEnum<TypeResources>(name);
}
