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

    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;

    public void OpenPopup(FullSlotOutbound outbound)
    {
        this.outbound = outbound;
        var goesOn = outbound.callBackPlay != null;
        (btnPlay.Object.On, btnCancel.Object.On, btnExpand.Object.On) = (goesOn, !goesOn, Bag.Of(outbound.typeSlot) != null);
        description.Text = Localize.GetLocalizedString(goesOn ? "full_inventory_pve" : "full_inventory");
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
        Navigator.OpenPopupAndCloseAllParentBefore(TypeWindowInMainMenu.Accessories);
        Menu.controlAccessory?.OnClickTabInventory();
        Menu.controlAccessory?.tabInventory?.content?.Get<InventoryUIController>()?.TurnTo(outbound!.typeSlot);
    }

    /// <summary>A bag that can't grow leaves the question open.</summary>
    public void GoToExpand()
    {
        if (Bag.Of(outbound!.typeSlot) is not { } bag) return;
        if (bag.CanGrow) Close();
        Menu.popupBuySlotInventory?.Open(bag);
    }
}
