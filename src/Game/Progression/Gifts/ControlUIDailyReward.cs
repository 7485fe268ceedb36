namespace Game;

/// <summary>What is always to be had: the daily gift, and later the other lasting offers.</summary>
public sealed class ControlUIDailyReward : AnimatorPanel
{
    /// <summary>Told the page that opens.</summary>
    public readonly Notice<string> currentTabSelect = new();

    public Label title = null!;

    /// <summary>A gift that waits comes first.</summary>
    protected override void OnOpen()
    {
        if (!GameManager.Instance.IsCollectedDailyReward()) Choose(EventTab.StarterGift);
    }

    /// <summary>Opens on this page.</summary>
    public static void OpenOn(EventTab page)
    {
        CheckToOpen();
        Navigator.GetPanelControl<ControlUIDailyReward>(TypeWindowInMainMenu.Event)?.Choose(page);
    }

    public void Choose(EventTab page) => currentTabSelect.Send($"{page}");

    /// <summary>Days are counted by the server.</summary>
    public static void CheckToOpen()
    {
        if (UtilityGame.haveTimeServer) Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Event);
        else PopupManager.Instance.OpenNotification(UtilityGame.NotificationDailyGiftRequireNetwork);
    }
}
