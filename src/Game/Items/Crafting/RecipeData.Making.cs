namespace Game;

public partial class RecipeData
{
    /// <summary>The player has all that the recipe in his bag needs, and the gold.</summary>
    public static bool CanMake(ItemAccessories recipe)
    {
        if (!AccessoriesHelper.IsKnown(TypeResources.Recipes, recipe.idItem)) return false;
        var row = AccessoriesHelper.GetRecipesData(recipe.idItem);
        return Ledger.Has(TypeResourcesValue.Gold, row.craftPriceGold) && !row.Lacking.Any();
    }

    /// <summary>Marks call for it: it can be made, and no such jewel lies ready in the bag.</summary>
    public static bool IsWanted(ItemAccessories recipe)
    {
        if (!CanMake(recipe)) return false;
        var made = AccessoriesHelper.GetRecipesData(recipe.idItem).idAccessory;
        return !Ledger.GetItems(TypeResources.Accessory).Exists(jewel => jewel.idItem == made && WornJewels.WearerOf(jewel) < 0);
    }

    /// <summary>The materials of which the player hasn't enough.</summary>
    public IEnumerable<int> Lacking =>
        from needed in materialsRequired
        group needed.count by needed.idMat into material
        where !Ledger.CheckResource(TypeResources.Materials, material.Key, material.Sum())
        select material.Key;
}
