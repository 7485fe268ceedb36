namespace Game;

/// <summary>Something has no room in its bag.</summary>
/// <param name="callBackPlay">Goes on all the same.</param>
/// <param name="typeSlot">The kind that has none.</param>
public sealed record FullSlotOutbound(Action? callBackPlay, TypeResources typeSlot);

/// <summary>Says that a bag is full, and what can be done about it.</summary>
public sealed class PopupFullSlot : AnimatorPanel
{
    public Label description = null!;
    public Button btnExpand = null!, btnCancel = null!, btnPlay = null!;

    public FullSlotOutbound? outbound { get; private set; }

    public void OpenPopup(FullSlotOutbound outbound)
    {
        this.outbound = outbound;
        var goesOn = outbound.callBackPlay != null;
        var bag = Bag.Of(outbound.typeSlot);
        btnPlay.Object.On = goesOn;
        btnCancel.Object.On = !goesOn;
        btnExpand.Object.On = bag != null;
        description.Text = goesOn ? Localize.Text("full_inventory_pve") : Localize.Text("full_inventory", bag?.Name ?? "");
        Navigator.OpenPopupAndKeepParent(windowType);
    }

    public void Play()
    {
        Close();
        outbound?.callBackPlay?.Invoke();
    }

    public void GoToInventory()
    {
        Close();
        OpenBag(outbound!.typeSlot);
    }

    public static void OpenBag(TypeResources kind)
    {
        Navigator.OpenPopupAndCloseAllParentBefore(TypeWindowInMainMenu.Accessories);
        Menu.controlAccessory?.OnClickTabInventory();
        Menu.controlAccessory?.tabInventory?.content?.Get<InventoryUIController>()?.TurnTo(kind);
    }

    /// <summary>A bag that can't grow leaves the question open.</summary>
    public void GoToExpand()
    {
        if (Bag.Of(outbound!.typeSlot) is not { } bag) return;
        if (bag.CanGrow) Close();
        Menu.popupBuySlotInventoryController?.Open(bag);
    }
}
