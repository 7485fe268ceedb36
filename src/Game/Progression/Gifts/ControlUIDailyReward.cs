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

    /// <summary>Opens on the daily gift while that waits. After the last gift its page is hidden until the gifts begin anew.</summary>
    protected override void OnOpen()
    {
        var isOver = Hub.dataCreatePlayer!.dayCollectR >= ObjectDataManager.Instance.listItemDaily.Count;
        buttonStarterGift.Object.On = !isOver;
        gridLeft.LayOut();
        if (isOver && buttonStarterGift.isSelect) Choose(EventTab.AccumulateSpend);
        else if (!Hub.IsCollectedDailyReward()) Choose(EventTab.StarterGift);
    }

    /// <summary>Opens on this page. Whoever comes to type something can begin at once; who only turns the pages goes on with the keys.</summary>
    public static void OpenOn(EventTab page)
    {
        CheckToOpen();
        Menu.dailyReward?.Choose(page);
        Menu.dailyReward?.Object.Below<TextBox>()?.Suggest();
    }

    public void Choose(EventTab page) => currentTabSelect.Send($"{page}");

    /// <summary>Needs the server's time, as it counts the days.</summary>
    public static void CheckToOpen()
    {
        if (UtilityGame.haveTimeServer) Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Event);
        else PopupManager.Instance.OpenNotification(UtilityGame.NotificationDailyGiftRequireNetwork);
    }
}
