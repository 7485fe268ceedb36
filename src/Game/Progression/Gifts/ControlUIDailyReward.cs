namespace Game;

/// <summary>What is always to be had: the daily gift, and later the other lasting offers.</summary>
public sealed class ControlUIDailyReward : AnimatorPanel
{
    /// <summary>Told the page that opens.</summary>
    public readonly Notice<string> currentTabSelect = new();

    /// <summary>Days are counted by the server.</summary>
    public static void CheckToOpen()
    {
        if (UtilityGame.haveTimeServer) Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Event);
        else PopupManager.Instance.OpenNotification(UtilityGame.NotificationDailyGiftRequireNetwork);
    }
}
