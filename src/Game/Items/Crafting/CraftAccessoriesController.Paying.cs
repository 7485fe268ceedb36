using static Game.TypeResources;

namespace Game;

public sealed partial class CraftAccessoriesController
{
    public void OnClickCraftBuyGold() => Ask(TypeResourcesValue.Gold);
    public void OnClickCraftBuyGem() => Ask(TypeResourcesValue.Soul);

    Item Price(TypeResourcesValue currency) => new(Resources, (int)currency, currency == TypeResourcesValue.Gold ? recipeData.craftPriceGold : recipeData.craftPriceSoul);

    void Ask(TypeResourcesValue currency)
    {
        var (recipe, price) = (currentItem, Price(currency));
        if (recipe == null) return;
        if (!canCraft) SceneMainMenu.Instance.controlsUI.controllerPanel.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupEnoughMaterial);
        else if (Ledger.Inventory.IsFullSlot(Accessory)) this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, Accessory));
        else if (!Ledger.CheckResource(price)) PopupManager.Instance.OpenBuyItems(price.type, price.id, price.value);
        else PopupManager.Instance.OpenNotification(UtilityGame.CraftAsk(recipeData.NameLocalize), () => Craft(recipe, price));
    }

    /// <summary>Nothing is taken if anything is gone since the question.</summary>
    void Craft(ItemAccessories recipe, Item price)
    {
        ShowMaterials();
        if (recipe != currentItem || !Owned().Contains(recipe) || !canCraft || !Ledger.CheckResource(price)) return;
        var made = Made;
        using (SaveGuard.Hold())
        {
            Ledger.SubResource(price, ItemSources.Craft, "", save: false);
            Ledger.SubResource(Recipes, recipe.idOnInventory, 1, ItemSources.Craft, "", save: false);
            foreach (var material in recipeData.materialsRequired) Ledger.SubResource(new(Materials, material.idMat, material.count), ItemSources.Craft, "", save: false);
            Ledger.AddResource(Accessory, made.id, 1, ItemSources.Craft, "", isSave: true, isBuy: false);
            QuestManager.AddValueToQuest(QuestType.Craft, 1, 0);
        }
        popupClaim.Init(made);
        glow.Colour = UtilityGame.GetColorRarity(made.rarity);
        currentItem = null;
        recipes.Show(Owned());
        btnGold.Object.On = btnGem.Object.On = txtName.Object.On = txtDescription.Object.On = false;
        anim.PlayUntilFree(Works, () => popupClaim.btnClaim.Object.On || !popupClaim.block.On, popupClaim.ShowCliam);
    }
}
