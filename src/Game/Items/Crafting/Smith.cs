using static Game.TypeResources;

namespace Game;

/// <summary>Makes jewels, of a recipe and its materials or of fragments. What he takes and what he makes is one step.</summary>
public static class Smith
{
    /// <summary>The new piece; nothing when the player can't pay.</summary>
    public static ItemAccessories? Make(ItemAccessories recipe, Item price)
    {
        var row = AccessoriesHelper.GetRecipesData(recipe.idItem);
        var isMade = Purchase.Try(price, ItemSources.Craft, "", () =>
        {
            if (!Ledger.AddResource(Accessory, row.idAccessory, 1, ItemSources.Craft, "", isBuy: false)) return false;
            Ledger.SubResource(Recipes, recipe.idOnInventory, 1, ItemSources.Craft, "");
            foreach (var material in row.materialsRequired)
                Ledger.SubResource(new(Materials, material.idMat, material.count), ItemSources.Craft, "");
            Deeds.Tell(QuestType.Craft, 1, (int)AccessoriesHelper.GetAccessoryData(row.idAccessory).rarity);
            return true;
        });
        return isMade ? Newest(row.idAccessory) : null;
    }

    /// <summary>The recipe is all that it takes.</summary>
    public static ItemAccessories? ConsumeRecipe(ItemAccessories recipe)
    {
        var made = AccessoriesHelper.GetRecipesData(recipe.idItem).idAccessory;
        if (!Ledger.AddResource(Accessory, made, 1, ItemSources.Combine, "", isBuy: false)) return null;
        Ledger.SubResource(Recipes, recipe.idOnInventory, 1, ItemSources.Combine, "");
        return Newest(made);
    }

    static ItemAccessories Newest(int jewel) => Ledger.GetItems(Accessory).Last(item => item.idItem == jewel);

    /// <summary>False when the player lacks some of them.</summary>
    public static bool MakeOfFragments(Item fragments, int jewel) => Purchase.Try(fragments, ItemSources.Craft, "",
        () => Ledger.AddResource(Accessory, jewel, 1, ItemSources.Craft, "", isBuy: false));
}
