/*
 * Carries six lists of entries, from which ItemStack and ItemDistinc copy number, item, count and
 * level.
 */
namespace Game;

/// <summary>The inventory of earlier saves.</summary>
public sealed class InventoryOld
{
    public List<ItemAccessoriesOld> materials = [], recipes = [], accessories = [], cards = [], crystals = [], keyItem = [];
}

public sealed class ItemAccessoriesOld
{
    public int idOnInventory, idItem;
    public int count = 1;
    public int level;
}
