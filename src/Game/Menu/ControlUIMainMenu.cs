/*
 * Holds the parts of the menu's interface and turns messages of the game into windows. OnCreated
 * ties each message to the window or notice that answers it. The other parts of this class share
 * the fields here: gifts and countdowns write to controlPanelRight, windows come from Navigator,
 * and notices go through PopupManager.
 */
namespace Game;

/// <summary>The root of the menu's interface.</summary>
public sealed partial class ControlUIMainMenu : Component
{
    /// <summary>The hero's feet are a little below the place that the interface keeps for him.</summary>
    const float Feet = 0.25f;

    public PanelController controllerPanel = null!;
    public ControlUILoading controlUILoading = null!;
    public ControlUIBg controlUIBg = null!;

    public ControlUIPanelTop controlUITop = null!;
    public ControlUIPanelBottom controlUIBottom = null!;
    public ControlUIPanelRight controlPanelRight = null!;
    public ControlUIPanelLeft controlPanelLeft = null!;
    public ControlUIPlayer controlUIPlayer = null!;

    /// <summary>
    /// Speaks only of the menu's own windows; IsQuiet asks PopupManager separately about its
    /// popups.
    /// </summary>
    public bool IsAllPopupClose => Navigator.currentWindow == TypeWindowInMainMenu.None;

    protected override void OnCreated()
    {
        // The property is read inside the handler, so the window is asked for when a message comes
        // and not when the menu is created. If there is none, the message has no effect.
        this.When<AccessoryDataItem>(EventID.ShowInfoItem, item => popupInfoItem?.ShowInfoItem(item));
        this.When<Item>(EventID.ShowInfoItemCoin, item => popupInfoItem?.ShowInfoItemCoin(item));
        this.When<FullSlotOutbound>(EventID.ShowFullSlotPopup, full => controlUiFullSlot?.OpenPopup(full));
        this.When<ItemDataPost>(EventID.ReceiveItemData, rewards => rewardItems?.Open(rewards, null, null, false));
        this.When<ViewFightData>(EventID.ShowFightData, fighter => fightDataView?.Show(fighter));
        this.When<ItemRandomBoxDataPost>(EventID.ShowInfoRandomBox, box => randomBoxItems?.Open(box));
        this.When<DataChooseItem>(EventID.ChooseItem, request => chooseItems?.Open(request));
        this.When<OpenBoxData>(EventID.OpenChest, box => openChestOpenUI?.OpenChest(box));
        this.When(EventID.BuyInvesmentSuccess, BuyCompleteInvestment);
        // The message carries what to run for a player who stays, or null.
        this.When<Action?>(EventID.SuggestBuyGold, OpenPopupNotiNotEnoughGold);
    }

    public void TurnOnLoading() => controlUILoading.TurnOnLoading();
    public void TurnOffLoading() => controlUILoading.TurnOffLoading();

    /// <summary>The present window makes room for the text, and comes back after it.</summary>
    public void OpenInfoPopup(string label, string des, int spacY)
    {
        Navigator.HideCurrentPanel();
        PopupManager.Instance.UpdateInfo(label, des, spacY);
        PopupManager.Instance.OpenInfo(Navigator.ShowCurrentPanel);
    }
}
