/*
 * Finds the name under which a reward is told to the player. The version for an Item answers
 * heroes, costumes and companions from their own data and leaves the rest to the version for a
 * type and an id.
 */
using static Game.TypeResources;

namespace Game;

public static partial class UtilityGame
{
    /// <summary>The name of a reward in the current language.</summary>
    public static string GetLocalizeFromType(TypeResources type, int id)
    {
        if (type is Resources or PowerUp or TypeResources.Level or TypeResources.EventCoin) return Text(ResourcesUtil.GetNameFromType(type, id));
        if (IsItemInventory(type) && type != ChestItem) return AccessoriesHelper.GetItemData(type, id)!.NameLocalize;
        // Types that neither branch takes are logged and get an empty name.
        Log.Error($"Null resource {type}");
        return "";
    }

    /// <summary>With its amount, where there are several.</summary>
    public static string GetLocalizeFromType(Item item)
    {
        var data = ObjectDataManager.Instance;
        // For a costume, value goes into the lookup and isn't told as an amount. Elsewhere 3 gives
        // "3 name", and 1 the name alone.
        return item.type switch
        {
            TypeResources.Hero => data.GetHero(item.id).Name,
            TypeResources.Skin => data.GetSkinData(Hub.HeroOfSkin(item.id), item.value)?.SkinName ?? "",
            PetSupport => data.GetPetSuportData(item.id)?.NameLocalize ?? "",
            _ => item.value > 1 ? $"{item.value} {GetLocalizeFromType(item.type, item.id)}" : GetLocalizeFromType(item.type, item.id),
        };
    }

    public static ResourceData GetResourceData(int id) => new(id);
}
