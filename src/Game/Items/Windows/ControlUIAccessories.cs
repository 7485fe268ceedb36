namespace Game;

public enum AccessoriesTab { None, Craft, Inventory, Combine, Cheat, Chest }

/// <summary>All about jewels, a page for each thing to do with them.</summary>
public sealed partial class ControlUIAccessories : AnimatorPanel
{
    /// <summary>A page that the game doesn't have yet has no tab.</summary>
    public TabUiAccessories? tabCraft, tabInventory, tabCombine, tabChest;

    /// <summary>For testers.</summary>
    public TabUiAccessories? tabCheat;

    /// <summary>The window can't be closed while a new piece is shown, or while two become one.</summary>
    public bool isCrafting, isComining;

    /// <summary>Told the page that opens.</summary>
    public readonly Notice<string> currentTabSelect = new();

    /// <summary>So many recipes could be made when the player last came, and so many jewels put on.</summary>
    (int Make, int Wear) seen;

    public override bool CanClose => !isCrafting && !isComining;

    /// <summary>Begins where there is more to do than the last time; else on the page that the player has left.</summary>
    protected override void OnOpen()
    {
        isCrafting = isComining = false;
        tabCheat?.Object.On = Hub.isTest;
        var jewels = Ledger.GetItems(TypeResources.Accessory);
        var now = (Make: CraftNotice.Waiting, Wear: jewels.Count(item => WornJewels.ObstacleToWear(item) == ""));
        if (now.Make > seen.Make) OnClickTabCraft();
        else if (now.Wear > seen.Wear) OnClickTabInventory();
        seen = now;
    }

    public void OnClickTabCraft() => tabCraft?.OnSelectTab();
    public void OnClickTabInventory() => tabInventory?.OnSelectTab();
    public void OnClickTabCombine() => tabCombine?.OnSelectTab();
    public void OnClickTabChest() => tabChest?.OnSelectTab();

    /// <summary>To the tab of the open page: once something is paid, Enter shall not go on and pay again.</summary>
    public void RestKeys()
    {
        var tabs = new[] { tabCraft, tabInventory, tabCombine, tabChest };
        if (Array.Find(tabs, tab => tab is { isSelect: true })?.Get<Button>() is { } open) Focus.GoTo(open);
    }

    /// <summary>Lays a recipe on the smith's table.</summary>
    public void OnClickCraftRepice(ItemAccessories recipe)
    {
        OnClickTabCraft();
        if (tabCraft?.content?.Get<CraftAccessoriesController>() is not { } smith) return;
        smith.OnSelectRecipeCraft(recipe);
        smith.recipes.GoTo(item => item == recipe);
    }

    public void OpenGui() => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.GuiAccessory);
}
