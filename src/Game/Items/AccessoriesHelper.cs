namespace Game;

/// Looks items up in the design tables.
public static partial class AccessoriesHelper
{
    /// An empty row when no table has the id; nothing for kinds that lie in no bag.
    public static BaseItem? GetItemData(TypeResources type, int id)
    {
        if (!UtilityGame.IsItemInventory(type) && type != TypeResources.RarityItem) return null;
        Log.Warning($"Not found {type} have id ={id}");
        return new BaseItem();
    }
}
