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

    public bool IsAllPopupClose => controllerPanel.currentWindow == TypeWindowInMainMenu.None;

    protected override void OnCreated()
    {
        this.RegisterListener(EventID.ShowInfoItem, (_, item) => popupInfoItem?.ShowInfoItem((AccessoryDataItem)item!));
        this.RegisterListener(EventID.ShowInfoItemCoin, (_, item) => popupInfoItem?.ShowInfoItemCoin((Item)item!));
        this.RegisterListener(EventID.ShowFullSlotPopup, (_, full) => controlUiFullSlot?.OpenPopup((FullSlotOutbound)full!));
        this.RegisterListener(EventID.ReceiveItemData, (_, rewards) => rewardItems?.Open((ItemDataPost)rewards!, null, null, false));
        this.RegisterListener(EventID.ShowFightData, (_, fighter) => fightDataView?.Show((ViewFightData)fighter!));
        this.RegisterListener(EventID.ShowInfoRandomBox, (_, box) => showItemRandomBox?.Open((ItemRandomBoxDataPost)box!));
        this.RegisterListener(EventID.ChooseItem, (_, request) => controlUIChooseItem?.Open((DataChooseItem)request!));
        this.RegisterListener(EventID.OpenChest, (_, box) => controlUIOpenChest?.OpenChest((OpenBoxData)box!));
        this.RegisterListener(EventID.BuyInvesmentSuccess, (_, _) => ShowBoughtSavings());
        this.RegisterListener(EventID.SuggestBuyGold, (_, callback) => OpenPopupNotiNotEnoughGold(callback as Action));
    }

    public void TurnOnLoading() => controlUILoading.TurnOnLoading();
    public void TurnOffLoading() => controlUILoading.TurnOffLoading();

    /// <summary>The present window makes room for the text, and comes back after it.</summary>
    public void OpenInfoPopup(string label, string des, int spacY)
    {
        controllerPanel.HideCurrentPanel();
        PopupManager.Instance.UpdateInfo(label, des, spacY);
        PopupManager.Instance.OpenInfo(controllerPanel.ShowCurrentPanel);
    }
}
