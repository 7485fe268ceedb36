namespace Game;

/// <summary>What is always to be had: the daily gift, and later the other lasting offers.</summary>
public sealed class ControlUIDailyReward : AnimatorPanel
{
    /// <summary>Told the page that opens.</summary>
    public readonly Notice<string> currentTabSelect = new();

    public Label title = null!;

    /// <summary>The tabs, and among them that of the daily gift.</summary>
    public Grid gridLeft = null!;
    public TabUiEvent buttonStarterGift = null!;

    /// <summary>A gift that waits comes first. After the last one there is no such page until they begin anew.</summary>
    protected override void OnOpen()
    {
        var isOver = GameManager.Instance.dataCreatePlayer!.dayCollectR >= ObjectDataManager.Instance.listItemDaily.Count;
        buttonStarterGift.Object.On = !isOver;
        gridLeft.LayOut();
        if (isOver && buttonStarterGift.isSelect) Choose(EventTab.AccumulateSpend);
        else if (!GameManager.Instance.IsCollectedDailyReward()) Choose(EventTab.StarterGift);
    }

    /// <summary>Opens on this page.</summary>
    public static void OpenOn(EventTab page)
    {
        CheckToOpen();
        Menu.dailyReward?.Choose(page);
    }

    public void Choose(EventTab page) => currentTabSelect.Send($"{page}");

    /// <summary>Days are counted by the server.</summary>
    public static void CheckToOpen()
    {
        if (UtilityGame.haveTimeServer) Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Event);
        else PopupManager.Instance.OpenNotification(UtilityGame.NotificationDailyGiftRequireNetwork);
    }
}
