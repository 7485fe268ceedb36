/*
 * Shows one thing and switches on the actions that suit it. Both Open overloads call Show, which
 * stores kind and id, fills the texts and turns the action buttons off; then they turn on what
 * applies. A thing the player has sets item and may be sold, worn, crafted or opened; one he only
 * asks about leaves item null. The click handlers work on item, typeResource, idItem and val,
 * which stay as the last Open and the slider left them.
 */
using static Game.TypeResources;

namespace Game;

/// <summary>All about one thing, and what can be done with it.</summary>
public sealed partial class PopupInventoryController : AnimatorPanel
{
    const int IconSize = 104;

    /// <summary>What a finger may miss on the slider.</summary>
    const float Slack = 0.001f;

    public Picture icon = null!, iconFragment = null!, frame = null!;
    public Label txtName = null!, txtRarity = null!, txtTier = null!, txtDescript = null!, txtStat = null!;
    public Label txtSell = null!, txtSlider = null!;

    /// <summary>Why the hero can't wear it.</summary>
    public Label txtNotiCanNotEquip = null!;
    public Button btnEquip = null!, btnUnEquip = null!, btnSell = null!, btnOptain = null!, btnCraftRecipe = null!;

    /// <summary>For testers.</summary>
    public Button btnLevel = null!;

    /// <summary>How many of a stack are meant.</summary>
    public Slider slider = null!;
    public SceneObject sliderGroup = null!;

    /// <summary>Says that the slider is only for selling, as fragments are put together in a number of their own. Chest items are opened by it, too.</summary>
    public SceneObject sells = null!;

    public SceneObject[] stars = [];

    /// <summary>Nothing when the player only asks about it.</summary>
    public ItemAccessories? item { get; private set; }
    public TypeResources typeResource { get; private set; }
    public int idItem { get; private set; }

    /// <summary>How many of the stack the slider has chosen.</summary>
    public int val => item == null ? 1 : (int)(slider.Value * (item.count - 1) + Slack) + 1;

    /// <summary>Something that the player has.</summary>
    public void Open(ItemAccessories item)
    {
        Navigator.OpenPopupAndKeepParent(windowType);
        this.item = item;
        // Must come before the lines below, as it turns off the buttons and the slider that they
        // turn on.
        Show(item.type, item.idItem, item.level);
        var known = AccessoriesHelper.IsKnown(item.type, item.idItem);
        // A negative wearer means that no hero wears it; worn things can't be sold.
        btnSell.Object.On = known && WornJewels.WearerOf(item) < 0;
        btnOptain.Object.On = known && item.type is Accessory or Materials;
        btnCraftRecipe.Object.On = known && item.type == Recipes && Menu.controlAccessory?.tabCraft != null;
        ShowOpening(known);
        if (item.type == Accessory) ShowWearing(known);
        else if (item.type == Recipes && known)
            txtNotiCanNotEquip.Text = WornJewels.ObstacleOfHero(AccessoriesHelper.GetAccessoryData(AccessoriesHelper.GetRecipesData(idItem).idAccessory));
        sliderGroup.On = known && item.IsCanStack && item.count > 1;
        sells.On = item.type != ChestItem;
        // One key press moves by one piece: a stack of 5 gives a step of 0.25, and at 0.25 val is
        // (int)(0.25 * 4 + 0.001) + 1 = 2. Slack keeps a product like 1.9999 from being cut down
        // to 1. Max avoids a division by zero for a single piece.
        slider.KeyStep = 1f / Math.Max(item.count - 1, 1);
        slider.Value = 0;
        // Called outright, so the labels fit the new item even if the slider stood at 0 already.
        // It reads btnSell, which therefore has to be set before.
        OnChangeValueSlider();
    }

    /// <summary>Something that he asks about.</summary>
    public void Open(TypeResources type, int id, bool activeOptain)
    {
        Navigator.OpenPopupAndKeepParent(windowType);
        item = null;
        Show(type, id, 0);
        btnOptain.Object.On = activeOptain;
        if (type == Accessory) TellWhoWears(AccessoriesHelper.GetAccessoryData(id));
        // With item null this clears the count and the price that an earlier thing may have left.
        OnChangeValueSlider();
    }

    /// <summary>In red only where the hero can't.</summary>
    void TellWhoWears(AccessoryData row)
    {
        // A required hero goes before a required level, and only the first hero in the list is
        // named.
        txtNotiCanNotEquip.Text = row.isRequiredHero
            ? Localize.Text("only_for_character", ObjectDataManager.Instance.GetHero(row.heroIDRequired[0]).Name)
            : UtilityGame.LevelRequired(row.levelRequired);
        // Show has already set the colour for what is lacking, so only the good case needs a
        // change.
        if (WornJewels.ObstacleOfHero(row) == "") txtNotiCanNotEquip.Colour = Colour.White;
    }

    void Show(TypeResources type, int id, int level)
    {
        typeResource = type;
        idItem = id;
        var row = AccessoriesHelper.GetItemData(type, id)!;
        var (rarity, known) = (AccessoriesHelper.GetRarity(type, id), AccessoriesHelper.IsKnown(type, id));
        ItemInventoryUI.Picture(type, id, icon, iconFragment);
        icon.SetNativeSizeSprite(IconSize, IconSize, fill: true);
        // The pattern's "or" binds tighter than "&&": known is required for all four kinds. Other
        // kinds, such as Materials, get no stars and no rarity text.
        var hasRarity = known && type is Accessory or Recipes or FragmentAccessory or FragmentRarityAccessory;
        frame.ShowRarity(rarity, hasStars: hasRarity);
        txtName.Colour = txtRarity.Colour = Tints.OfName(rarity);
        txtName.Text = known ? row.NameLocalize : Localize.Text("unknown_item");
        txtDescript.Text = known ? row.GetDescription() : Localize.Text("unknown_item_says");
        ShowLevel(level);
        txtRarity.Text = hasRarity ? UtilityGame.GetLocalizeRarity(rarity) : "";
        // Rarities count from 0, so a rarity of 2 lights stars 0, 1 and 2, three in all.
        for (var i = 0; i < stars.Length; i++) stars[i].On = hasRarity && i <= (int)rarity;
        (txtNotiCanNotEquip.Text, txtNotiCanNotEquip.Colour) = ("", Tints.Lacking);
        // A new action button belongs in this list, or it would stay on from the thing shown
        // before.
        Button[] buttons = [btnEquip, btnUnEquip, btnSell, btnOptain, btnCraftRecipe, btnCraft, btnOpenCheat, btnLevel];
        foreach (var button in buttons) button.Object.On = false;
        sliderGroup.On = false;
    }

    void ShowLevel(int level)
    {
        txtTier.Text = level > 0 ? $"+{level}" : "";
        txtStat.Text = AccessoriesHelper.GetItemData(typeResource, idItem)!.GetStat(level);
    }

    void ShowWearing(bool known)
    {
        // Only the selected hero counts: if hero 1 wears it while hero 0 is selected, the window
        // offers to equip it, not to take it off.
        var worn = WornJewels.WearerOf(item!) == Hub.selectedSlotIndex;
        btnUnEquip.Object.On = worn;
        btnEquip.Object.On = known && !worn;
        btnLevel.Object.On = known && Hub.isTest;
        if (!btnEquip.Object.On) return;
        txtNotiCanNotEquip.Text = WornJewels.ObstacleToWear(item!);
        // The button stays in view but can't be pressed while there is an obstacle, and the text
        // beside it says which.
        btnEquip.On = txtNotiCanNotEquip.Text == "";
    }

    public void OnChangeValueSlider()
    {
        txtSlider.Text = item == null ? "" : $"{val}/{item.count}";
        txtSell.Text = "";
        // Things without a sell button, such as worn ones, show no price.
        if (item == null || !btnSell.Object.On) return;
        var sale = new Sale(item, val);
        txtSell.Text = UtilityGame.SellForGold(sale.Symbol, sale.Sum);
    }

    public void OnClickEquip()
    {
        WornJewels.EquipItem(item!);
        Close();
    }

    public void OnClickUnEquip()
    {
        WornJewels.UnEquipItem(item!);
        Close();
    }

    public void OnClickSell()
    {
        // The question names a number only where the slider let the player choose one.
        var question = sliderGroup.On ? UtilityGame.SellItemAccessory(val, txtName.Text) : UtilityGame.SellItemAccessory(txtName.Text);
        new Sale(item!, val).Ask(question, () =>
        {
            this.PostEvent(EventID.BuySlotInventorySuccess);
            Close();
        });
    }

    /// <summary>For testers.</summary>
    public void OnClickChestLevelAccessory()
    {
        if (!Hub.isTest || item is not { type: Accessory } || !AccessoriesHelper.GetAccessoryData(idItem).CanGrow(item.level)) return;
        // Raises the level of the player's own item, not of a copy; only the tier and the stats
        // are written anew.
        ShowLevel(++item.level);
    }

    public void OnClickOptain() => Menu.controlUIOptain?.Open(typeResource, idItem);

    [Command("tells where the thing in its window comes from; that window doesn't come back")]
    public void OnClickOptainClose()
    {
        // A command can come while the window is closed, when kind and id are only those of the
        // last thing shown.
        if (!IsOpened) return;
        Close();
        Menu.controlUIOptain?.Open(typeResource, idItem, keepsParent: false);
    }

    public void OnClickCraftRecipe()
    {
        Close();
        // Still set after Close, since only Open changes item.
        Menu.controlAccessory?.OnClickCraftRepice(item!);
    }
}
