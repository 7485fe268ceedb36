namespace Game;

/// <summary>The daily gift, the presents for money spent, hero packages and gift codes, a page for each.</summary>
public sealed class ControlUIDailyReward : AnimatorPanel
{
    /// <summary>Sent with the name of the page that opens.</summary>
    public readonly Notice<string> currentTabSelect = new();

    public Label title = null!;

    /// <summary>The tabs, of which that of the daily gift may be hidden.</summary>
    public Grid gridLeft = null!;
    public TabUiEvent buttonStarterGift = null!;

    /// <summary>
    /// Opens where something can be taken, first on the daily gift. After the last of those its page is hidden until they begin anew.
    /// What only members and buyers have a use for comes with the members' sign.
    /// </summary>
    protected override void OnOpen()
    {
        var isOver = Hub.dataCreatePlayer!.dayCollectR >= ObjectDataManager.Instance.listItemDaily.Count;
        foreach (var tab in gridLeft.Object.AllBelow<TabUiEvent>(hidden: true))
            tab.Object.On = tab.typeTab == EventTab.GiftCode ? !UtilityGame.IsLocked
                : !tab.IsForBuyers || isOver || FirstUse.KnowsMembers || tab.hasGift();
        buttonStarterGift.Object.On = !isOver;
        gridLeft.LayOut();
        if (gridLeft.Object.AllBelow<TabUiEvent>().Find(static tab => tab.hasGift()) is { } waiting) Choose(waiting.typeTab);
        else if (isOver && buttonStarterGift.isSelect) Choose(EventTab.AccumulateSpend);
    }

    /// <summary>Opens on this page. Whoever comes to type something can begin at once; who only turns the pages goes on with the keys.</summary>
    public static void OpenOn(EventTab page)
    {
        CheckToOpen();
        Menu.controlDailyReward?.Choose(page);
        Menu.controlDailyReward?.Object.Below<TextBox>()?.Suggest();
    }

    public void Choose(EventTab page) => currentTabSelect.Send($"{page}");

    /// <summary>Needs the server's time, as it counts the days.</summary>
    public static void CheckToOpen()
    {
        if (UtilityGame.haveTimeServer) Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Event);
        else PopupManager.Instance.OpenNotification(UtilityGame.NotificationDailyGiftRequireNetwork);
    }
}
