using static Game.TypeResources;

namespace Game;

public sealed partial class CraftAccessoriesController
{
    public void OnClickCraftBuyGold() => Ask(TypeResourcesValue.Gold, recipeData.craftPriceGold);
    public void OnClickCraftBuyGem() => Ask(TypeResourcesValue.Soul, recipeData.craftPriceSoul);

    void Ask(TypeResourcesValue currency, int amount)
    {
        if (currentItem is not { } recipe) return;
        if (!canCraft) Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupEnoughMaterial);
        else if (Ledger.Inventory.IsFullSlot(Accessory)) this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, Accessory));
        else
        {
            var price = new Item(Resources, (int)currency, amount);
            Purchase.Ask(Localize.Text("craft_ask", recipeData.NameLocalize), price, () =>
            {
                if (IsStillThere(recipe)) Purchase.Try(price, ItemSources.Craft, "", () => Craft(recipe));
            });
        }
    }

    /// <summary>The recipe and all that it needs.</summary>
    bool IsStillThere(ItemAccessories recipe)
    {
        ShowMaterials();
        return recipe == currentItem && Owned().Contains(recipe) && canCraft;
    }

    void Craft(ItemAccessories recipe)
    {
        var made = Made;
        Ledger.SubResource(Recipes, recipe.idOnInventory, 1, ItemSources.Craft, "", save: false);
        foreach (var material in recipeData.materialsRequired)
            Ledger.SubResource(new(Materials, material.idMat, material.count), ItemSources.Craft, "", save: false);
        Ledger.AddResource(Accessory, made.id, 1, ItemSources.Craft, "", isSave: true, isBuy: false);
        QuestManager.AddValueToQuest(QuestType.Craft, 1, 0, (int)made.rarity);

        popupClaim.Init(made, Ledger.GetItems(Accessory).Last(item => item.idItem == made.id));
        glow.Colour = UtilityGame.GetColorRarity(made.rarity);
        currentItem = null;
        ShowOwned();
        btnGold.Object.On = btnGem.Object.On = txtName.Object.On = txtDescription.Object.On = false;
        anim.PlayUntilFree(Works, () => popupClaim.btnClaim.Object.On || !popupClaim.block.On, popupClaim.ShowCliam);
    }
}
