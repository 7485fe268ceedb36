/*
 * Turns the finds and gold of a player into gear and jewels, all through the one Ledger. Find puts
 * a stage's drops into the bags, and Work spends what lies there. Its order matters: chests are
 * opened before the recipes are listed, and jewels are made before Join looks for twins and Wear
 * picks the best. Make and Join pay through Pay, which takes the whole price or nothing.
 */
using static Game.TypeResources;

/// <summary>What a player makes of his gold and of what monsters leave: better gear, every jewel that he can, one of two that are alike.</summary>
static class Workbench
{
    const int Tries = 20;

    static Inventory Bags => Ledger.Inventory;

    public static string Places => $"{Bags.PlacesOfMaterials}/{Hub.dataCreatePlayer!.totalSlotMaterialUnlock}";

    /// <summary>The best that he has made so far.</summary>
    public static string Best => Ledger.GetItems(Accessory).MaxBy(jewel => (Row(jewel).rarity, jewel.level)) is { } best
        ? $"{Row(best).rarity} +{best.level}" : "-";

    static AccessoryData Row(ItemAccessories jewel) => AccessoriesHelper.GetAccessoryData(jewel.idItem);

    /// <summary>Nothing falls into a full bag.</summary>
    public static void Find(TypeLevelMap difficulty, int map, int stage)
    {
        var given = DropGroups.Given(map, stage);
        // The open groups are settled before the loop adds to given.
        foreach (var group in DropGroups.Open(difficulty, map, stage).ToList())
        {
            // Asked before each group, as the last find may have filled the bag. Sure groups not
            // reached aren't marked as given.
            if (Bags.isFullMaterial) return;
            if (group.GetItemRandom() is { } found) Ledger.AddResource(found, ItemSources.EndPVE, "", isBuy: false);
            if (group.IsSure) given.Add(group.group);
        }
    }

    /// <summary>Gear first: what lags behind most of all that he can pay.</summary>
    public static void Work()
    {
        var gear = MainMenuController.Instance.EquipmentStatDict.Values;
        // The lowest level grows first, chosen anew each time. With nothing left to grow the
        // result is null, which ends the loop just as a refusal does.
        while (gear.Where(static item => item.CanGrow(1)).MinBy(static item => item.LevelEquip.Lv)?.Grow() == true) { }
        OpenChests();
        // Listed beforehand, because Make takes recipes out of the inventory.
        foreach (var recipe in Ledger.GetItems(Recipes).ToList()) Make(recipe);
        // A failed roll uses up a try as well, since Join returns false only without a pair or
        // without the gold.
        for (var time = 0; time < Tries && Join(); time++) { }
        Wear();
        if (Hub.dataCreatePlayer!.ownedPetSupport is [.., var friend]) Hub.SetEquipPetSupport(friend);
    }

    /// <summary>With the keys that he has.</summary>
    static void OpenChests()
    {
        foreach (var chest in ObjectDataManager.Instance.accessoriesData.listCratesData.Where(static chest => chest.id != CrateData.Christmas))
            while (Ledger.CheckResource(new(KeyItem, chest.id, 1)) && !Bags.IsFullSlot(Recipes) && ChestDraws.Buy(new() { dataChest = chest }, new(KeyItem, chest.id, 1))) { }
    }

    /// <summary>The best that he may wear.</summary>
    static void Wear()
    {
        var jewels = Ledger.GetItems(Accessory).OrderByDescending(jewel => (Row(jewel).rarity, jewel.level)).ToList();
        // All come off first, so that no weaker jewel holds a place when the best are put on.
        // Rarity goes before level.
        foreach (var jewel in jewels) WornJewels.UnEquipItem(jewel);
        foreach (var jewel in jewels) WornJewels.EquipItem(jewel);
    }

    static void Make(ItemAccessories recipe)
    {
        var needs = AccessoriesHelper.GetRecipesData(recipe.idItem);
        if (needs.materialsRequired.Exists(material => !Ledger.CheckResource(new(Materials, material.idMat, material.count)))) return;
        // Pay stands last because it takes the gold at once; after it nothing may stop the making.
        if (Bags.isFullAccessories || !Pay(needs.craftPriceGold, ItemSources.Craft)) return;
        Ledger.SubResource(Recipes, recipe.idOnInventory, 1, ItemSources.Craft, "");
        foreach (var material in needs.materialsRequired)
            Ledger.SubResource(new(Materials, material.idMat, material.count), ItemSources.Craft, "");
        Ledger.AddResource(Accessory, needs.idAccessory, 1, ItemSources.Craft, "", isBuy: false);
    }

    /// <summary>The best that has a twin grows; a failure costs it a level.</summary>
    static bool Join()
    {
        // Of three alike at +4, +2 and +0, the +4 grows and the +0 is lost. A kind whose best
        // can't grow is passed over, and the rarest of the others is taken.
        var pair = Ledger.GetItems(Accessory).GroupBy(jewel => jewel.idItem)
            .Where(same => same.Count() > 1).Select(same => same.OrderByDescending(jewel => jewel.level).ToList())
            .Where(same => Row(same[0]).CanGrow(same[0].level)).OrderByDescending(same => Row(same[0]).rarity).FirstOrDefault();
        if (pair == null) return false;
        var (grows, lost) = (pair[0], pair[^1]);
        var steps = AccessoriesHelper.GetUpgradeAccessoryData(Row(grows).rarity);
        if (!Pay(steps.goldPrices[grows.level].value, ItemSources.Combine)) return false;
        // From +4 it goes to +5 or +3; at +0 a failure leaves it there. Price and chance are both
        // those of the level before the roll, and the twin is lost either way.
        grows.level = Math.Max(0, grows.level + (RandNumber.Random01() <= steps.combineRate[grows.level].rate ? 1 : -1));
        Ledger.SubResource(Accessory, lost.idOnInventory, 1, ItemSources.Combine, "");
        return true;
    }

    static bool Pay(int gold, string what)
    {
        var price = new Item(TypeResourcesValue.Gold, gold);
        if (!Ledger.CheckResource(price)) return false;
        Ledger.SubResource(price, what, "");
        return true;
    }
}
