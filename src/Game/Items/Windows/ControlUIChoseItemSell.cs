/*
 * Turns ticked kinds and rarities into a choice of things, which InventoryUIController adds to its
 * running sale. Nothing is sold here.
 */
namespace Game;

/// <summary>Chooses many things for sale at once, by what they are and how rare.</summary>
public sealed class ControlUIChoseItemSell : AnimatorPanel
{
    public Toggle accessory = null!, recipe = null!, material = null!;

    /// <summary>By rarity.</summary>
    public Toggle[] rarities = [];

    protected override void OnOpen()
    {
        foreach (var toggle in (Toggle[])[accessory, recipe, material, .. rarities]) toggle.Value = false;
    }

    /// <summary>
    /// With no kind ticked nothing is added. The window closes even when no inventory page is
    /// found.
    /// </summary>
    public void OnClickConfirm()
    {
        List<TypeResources> kinds = [];
        if (accessory.Value) kinds.Add(TypeResources.Accessory);
        if (recipe.Value) kinds.Add(TypeResources.Recipes);
        if (material.Value) kinds.Add(TypeResources.Materials);
        var inventory = Menu.controlAccessory?.tabInventory?.content?.Get<InventoryUIController>();
        if (inventory == null) Log.Error("There are no bags to choose from.");
        // Each RarityType value is an index into rarities, so the array needs a toggle for each
        // value, in that order.
        inventory?.OnClickConfirminPopup(kinds, [.. Enum.GetValues<RarityType>().Where(rarity => rarities[(int)rarity].Value)]);
        Close();
    }
}
