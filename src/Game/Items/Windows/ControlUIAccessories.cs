namespace Game;

public enum AccessoriesTab { None, Craft, Inventory, Combine, Cheat, Chest }

/// <summary>All about jewels, a page for each thing to do with them.</summary>
public sealed partial class ControlUIAccessories : AnimatorPanel
{
    /// <summary>A page that the game doesn't have yet has no tab.</summary>
    public TabUiAccessories? tabCraft, tabInventory, tabCombine, tabChest;

    /// <summary>Until a new piece was seen, or two have become one, the window stays.</summary>
    public bool isCrafting, isComining;

    /// <summary>Told the page that opens.</summary>
    public readonly Notice<string> currentTabSelect = new();

    public override bool CanClose => !isCrafting && !isComining;

    /// <summary>The player was here, and went on to where his things lead: he comes back to the same page.</summary>
    bool comesBack;

    public override void Open()
    {
        // Before its pages read the bags.
        if (!IsOpened) GameManager.Instance.dataCreatePlayer!.Inventory.SortAll();
        base.Open();
    }

    /// <summary>Where something can be made, that page comes first.</summary>
    protected override void OnOpen()
    {
        isCrafting = isComining = false;
        if (!comesBack && CraftNotice.IsDue) OnClickTabCraft();
        comesBack = true;
    }

    protected override void OnClose()
    {
        comesBack = false;
        base.OnClose();
    }

    public void OnClickTabCraft() => tabCraft?.OnSelectTab();
    public void OnClickTabInventory() => tabInventory?.OnSelectTab();
    public void OnClickTabCombine() => tabCombine?.OnSelectTab();
    public void OnClickTabChest() => tabChest?.OnSelectTab();

    /// <summary>Lays a recipe on the smith's table.</summary>
    public void OnClickCraftRepice(ItemAccessories recipe)
    {
        OnClickTabCraft();
        tabCraft?.content?.Get<CraftAccessoriesController>()?.OnSelectRecipeCraft(recipe);
    }

    public void OpenGui() => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.GuiAccessory);
}
