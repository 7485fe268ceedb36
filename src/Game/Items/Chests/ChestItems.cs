using static Game.TypeResources;

namespace Game;

/// <summary>Things from the bag that hold something.</summary>
public static class ChestItems
{
    static List<ChestItemRate> Chests => ObjectDataManager.Instance.accessoriesData.ChestItemRateData;

    static List<ItemRangeAndRate> Drops(int id) => Chests.Find(chest => chest.id == id)?.itemAndRate ?? [];

    public static bool HoldsNothing(int id) => Drops(id).Count == 0;

    /// <summary>There must be some for all that any of them may hold. Money needs none.</summary>
    public static IEnumerable<TypeResources> NeedRoom(int id) =>
        Drops(id).Exists(static drop => UtilityGame.IsItemInventory(drop.itemRange.type))
            ? Chests.SelectMany(static chest => chest.itemAndRate).Select(static drop => drop.itemRange.type).Distinct()
            : [];

    /// <summary>Drawn, paid with the chests and given in one step. Nothing without room, or without so many chests.</summary>
    public static ItemGroup? Open(int id, int count)
    {
        var (drops, found) = (Drops(id), new ItemGroup());
        for (var chest = 0; chest < count; chest++)
        {
            var roll = RandNumber.Random01();
            var drop = drops.Find(drop => drop.rate >= roll) ?? drops[^1];
            found.allItem.Add(drop.itemRange.GetValueGrowUp(Hub.dataCreatePlayer!.bonusLevelUp));
        }
        if (!Ledger.CanAddResource(found.allItem)) return null;
        if (!Purchase.Try(new(ChestItem, id, count), found, ItemSources.OpenItemChest, $"{id}")) return null;
        SaveCloudManager.Instance.AutoBackupData();
        return found;
    }
}
