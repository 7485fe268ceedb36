/*
 * Takes the laid recipe from the press on a price to the finished jewel. Ask turns away missing
 * materials first, then a full bag, and only then asks for the price. On yes, IsStillThere checks
 * again before Smith.Make books it all, and Show plays the making.
 */
using static Game.TypeResources;

namespace Game;

public sealed partial class CraftAccessoriesController
{
    public void OnClickCraftBuyGold() => Ask(TypeResourcesValue.Gold, recipeData.craftPriceGold);
    public void OnClickCraftBuyGem() => Ask(TypeResourcesValue.Soul, recipeData.craftPriceSoul);

    void Ask(TypeResourcesValue currency, int amount)
    {
        if (currentItem is not { } recipe) return;
        if (!canCraft) Menu.popupEnoughMaterial?.OpenOver(window => window.Show(recipeData));
        else if (Ledger.Inventory.IsFullSlot(Accessory)) this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, Accessory));
        else
        {
            var price = new Item(Resources, (int)currency, amount);
            Purchase.Ask(Localize.Text("craft_ask", recipeData.NameLocalize), price, () =>
            {
                if (IsStillThere(recipe) && Smith.Make(recipe, price) is { } jewel) Show(jewel);
            });
        }
    }

    /// <summary>The recipe and all that it needs.</summary>
    bool IsStillThere(ItemAccessories recipe)
    {
        // canCraft reads the cells, so they are counted afresh. With 4 in the bag and cells
        // needing 3 and 2 of one material, the second gets 1 and canCraft is false.
        ShowMaterials();
        return recipe == currentItem && Owned().Contains(recipe) && canCraft;
    }

    void Show(ItemAccessories jewel)
    {
        popupClaim.Init(Made, jewel);
        glow.Colour = UtilityGame.GetColorRarity(Made.rarity);
        // Bars Ask until a recipe is laid again; recipeData stays, as Made reads it.
        currentItem = null;
        ShowOwned();
        btnGold.Object.On = btnGem.Object.On = txtName.Object.On = txtDescription.Object.On = false;
        anim.PlayUntilFree(Works, () => popupClaim.btnClaim.Object.On || !popupClaim.block.On, popupClaim.ShowCliam);
    }
}
