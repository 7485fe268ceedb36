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

    /// <summary>The player only follows a way that leads on from here: he finds the same page again.</summary>
    bool comesBack;

    public override bool CanClose => !isCrafting && !isComining;

    public override void Open()
    {
        // Before its pages read the bags.
        if (!IsOpened) GameManager.Instance.dataCreatePlayer!.Inventory.SortAll();
        base.Open();
    }

    /// <summary>Begins where something can be done.</summary>
    protected override void OnOpen()
    {
        isCrafting = isComining = false;
        if (comesBack) return;
        comesBack = true;
        if (CraftNotice.IsDue) OnClickTabCraft();
        else if (CanWearMore) OnClickTabInventory();
    }

    static bool CanWearMore =>
        ResourcesUtil.Instance.GetItems(TypeResources.Accessory).Exists(item => GameManager.Instance.ObstacleToWear(item) == "");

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
