/*
 * Shows one costume and offers what the page of its shelf allows: buying in the store, putting on
 * or taking off in the wardrobe. CostumeShelf makes the card, sets its shelf, then calls SetValue,
 * which reads the page from it. The clicks act on the costume shown last.
 */
namespace Game;

/// <summary>A costume on its hero, and what can be done with it.</summary>
public sealed class CostumeCard : Component
{
    public SkinPlayer hero = null!;
    public Label txtName = null!;
    public PriceTag price = null!;
    public Button equipButton = null!, unEquipButton = null!;

    /// <summary>In the shop it stands where the price was.</summary>
    public SceneObject? toWardrobe;

    /// <summary>Marks a costume that the player has.</summary>
    public SceneObject tick = null!;

    public CostumeShelf shelf { get; set; } = null!;
    public SkinData skinData { get; private set; } = null!;

    public void SetValue(SkinData skin)
    {
        skinData = skin;
        hero.Show(skin);
        txtName.Text = skin.SkinName;
        var own = skin.playerId == Hub.selectedHeroId;
        // Compares the id alone, without the hero, so it only counts together with the test for
        // the selected hero in inWardrobe.
        var worn = Hub.currentDataPlayer?.activeSkinId == skin.id;
        var inWardrobe = shelf.page == CostumePage.Wardrobe && own;
        price.Object.On = shelf.page == CostumePage.Store && skin.IsForSale;
        equipButton.Object.On = inWardrobe && !worn;
        unEquipButton.Object.On = inWardrobe && worn;
        toWardrobe?.On = shelf.page == CostumePage.Store && skin.IsOwned;
        tick.On = shelf.page != CostumePage.Wardrobe && skin.IsOwned;
        price.Show(skin.Product, (int)skin.soul);
    }

    /// <summary>
    /// Hands over the shelf's whole list with this card's place in it, so that the window can step
    /// on to the neighbours in the same order.
    /// </summary>
    public void Select() =>
        Menu.controlUIEquip?.Show(shelf.skins, shelf.skins.IndexOf(skinData), isPurchase: shelf.page == CostumePage.Store);

    public void BuyIap() => skinData.Product?.Buy();
    public void BuyGem() => ControlCostume.BuyGem(skinData);
    public void Equip() => Menu.controlUICostum?.Equip(skinData);
    public void UnEquip() => Menu.controlUICostum?.UnEquip();
    public void GoToWardrobe() =>
        Menu.controlUICostum?.OpenInstead(static window => window.currentTabSelect.Send(ControlCostume.Wardrobe));
}
