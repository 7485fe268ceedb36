using static Game.TypeResources;

namespace Game;

/// <summary>A recipe, its materials and a price become a jewel.</summary>
public sealed partial class CraftAccessoriesController : Component
{
    const string Waits = "idle_without_recipes", Ready = "idle_before_craft", Works = "craft", Claimed = "claim";

    public const string Known = "recipes", Stock = "material";

    public TabGroup tabs = null!;

    /// <summary>A press on a material tells where there is more of it.</summary>
    public ThingList recipes = null!, materials = null!;

    /// <summary>What the chosen recipe needs.</summary>
    public ItemFeatherUI[] itemFeatherUI = [];
    public Picture jewel = null!, glow = null!;
    public Label txtName = null!, txtDescription = null!, txtGold = null!, txtGem = null!;
    public Button btnGold = null!, btnGem = null!;

    /// <summary>Asks for a recipe while none is chosen.</summary>
    public SceneObject hint = null!;

    /// <summary>The table, in the states that the names above tell.</summary>
    public Motion anim = null!;
    public PopupClaimAccessoryController popupClaim = null!;

    /// <summary>The hammer, the embers while a recipe waits, and the new piece in the player's hand.</summary>
    public Sound audioCraft = null!, audioCraftIdle = null!, audioClaim = null!;

    public ItemAccessories? currentItem { get; private set; }
    RecipeData recipeData = new();

    /// <summary>What the player has laid on the table himself.</summary>
    ItemAccessories? chosen;
    long pressed;

    AccessoryData Made => AccessoriesHelper.GetAccessoryData(recipeData.idAccessory);

    protected override void OnCreated()
    {
        recipes.onSelect = OnClickRecipe;
        recipes.isChosen = item => item == currentItem;
        recipes.isReady = RecipeData.IsWanted;
        materials.onSelect = static item => Menu.controlUIOptain?.Open(Materials, item.idItem);
    }

    /// <summary>Unless the player has chosen a recipe, the first that can be made lies on the table, best one of which nothing is for another hero.</summary>
    protected override void OnShown()
    {
        Ledger.Inventory.SortAll();
        if (popupClaim.block.On) popupClaim.HidePopup();
        tabs.currentTabSelect.Send(Known);
        var owned = Owned();
        var ready = owned.FindAll(RecipeData.CanMake);
        Lay(owned.Find(item => item == currentItem) ?? ready.Find(IsForHero) ?? ready.FirstOrDefault() ?? owned.FirstOrDefault());
        recipes.GoTo(item => item == currentItem);
        if (currentItem == null || !canCraft) recipes.LeadKeys();
    }

    static bool IsForHero(ItemAccessories recipe)
    {
        var made = AccessoriesHelper.GetAccessoryData(AccessoriesHelper.GetRecipesData(recipe.idItem).idAccessory);
        return WornJewels.ObstacleOfHero(made) == ""
            && made.listIdsPropertype.TrueForAll(static id => AccessoriesHelper.GetPropertyData(id).IsApplyToHero(Hub.selectedHeroId));
    }

    static List<ItemAccessories> Owned() => Ledger.GetItems(Recipes).FindAll(item => AccessoriesHelper.IsKnown(Recipes, item.idItem));

    /// <summary>A second press takes it off the table.</summary>
    void OnClickRecipe(ItemAccessories recipe)
    {
        var isSecondHalf = Clock.Frame - pressed <= TapArea.Twice;
        pressed = Clock.Frame;
        if (recipe != currentItem || recipe != chosen) OnSelectRecipeCraft(recipe);
        else if (!isSecondHalf) OnSelectRecipeCraft(null);
    }

    public void OnSelectRecipeCraft(ItemAccessories? item)
    {
        chosen = item;
        Lay(item);
    }

    void Lay(ItemAccessories? item)
    {
        currentItem = item;
        recipeData = item == null ? new() : AccessoriesHelper.GetRecipesData(item.idItem);
        ShowOwned();
        ShowRecipe();
        anim.Play(item == null ? Waits : Ready);
        if (item != null && canCraft) Focus.GoTo(btnGold);
    }

    void ShowOwned()
    {
        recipes.Show(Owned());
        materials.Show(Ledger.GetItems(Materials).FindAll(item => AccessoriesHelper.IsKnown(Materials, item.idItem)));
    }

    void ShowRecipe()
    {
        var chosen = currentItem != null;
        ShowMaterials();
        hint.On = !chosen && Owned().Count > 0;
        jewel.Object.On = glow.Object.On = txtName.Object.On = txtDescription.Object.On = chosen;
        btnGold.Object.On = chosen && recipeData.craftPriceGold > 0;
        btnGem.Object.On = chosen && recipeData.craftPriceSoul > 0;
        // Without its materials a press still tells what is missing.
        btnGold.Picture!.Colour = btnGem.Picture!.Colour = canCraft ? Colour.White : Tints.NotReached;
        if (!chosen) return;
        jewel.Sprite = Made.spriteName;
        glow.Colour = UtilityGame.GetColorRarity(Made.rarity);
        txtName.Colour = Tints.OfName(Made.rarity);
        txtName.Text = Made.NameLocalize;
        txtDescription.Text = Made.GetStat(0);
        txtGold.Get<Price>()!.Show(TypeResourcesValue.Gold, recipeData.craftPriceGold);
        txtGem.Get<Price>()!.Show(TypeResourcesValue.Soul, recipeData.craftPriceSoul);
    }

    /// <summary>Where two places need the same material, no piece counts for both.</summary>
    void ShowMaterials()
    {
        var shown = new Dictionary<int, int>();
        for (var i = 0; i < itemFeatherUI.Length; i++)
        {
            var needed = recipeData.materialsRequired.ElementAtOrDefault(i);
            var taken = needed == null ? 0 : shown.GetValueOrDefault(needed.idMat);
            itemFeatherUI[i].Init(needed, needed == null ? 0 : Ledger.GetCountItemByIdItem(Materials, needed.idMat) - taken);
            if (needed != null) shown[needed.idMat] = taken + itemFeatherUI[i].count;
        }
    }

    public void Blow() => SoundManager.Instance.PlayAudioFile(audioCraft);
    public void Glow() => SoundManager.Instance.PlayAudioFile(audioCraftIdle);

    public bool canCraft => Array.TrueForAll(itemFeatherUI, material => material.canCraft);

    /// <summary>Straight onto the hero.</summary>
    public void OnClickWear()
    {
        popupClaim.Wear();
        OnClickClaim();
    }

    public void OnClickClaim()
    {
        SoundManager.Instance.PlayAudioFile(audioClaim);
        popupClaim.HidePopup();
        OnSelectRecipeCraft(null);
        anim.Play(Claimed);
        recipes.GoTo(RecipeData.CanMake);
        Menu.controlAccessory?.RestKeys();
    }
}
