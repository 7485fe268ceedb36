namespace Game;

public partial class ServerManager
{
    /// <summary>In UTC, as 14 digits; "" when there is no answer. Without a server the machine's clock answers.</summary>
    public void GetTime(Action<string> onGetTimeComplete) => onGetTimeComplete(UtilityGame.ConvertTimeToString(Clock.Utc));

    int requests;

    /// <summary>For who asks in a window: a late answer does nothing once it is left, and of several requests only the last one counts.</summary>
    public void CheckServer(Component asker, Action action)
    {
        var request = ++requests;
        CheckServer(() =>
        {
            if (request == requests && asker.Shown) action();
        });
    }

    /// <summary>Goes on when the server has answered; else the player is told that it doesn't. He is asked to wait only while it thinks.</summary>
    public void CheckServer(Action action)
    {
        var answered = false;
        GetTime(time =>
        {
            answered = true;
            PopupManager.Instance.CloseWaiting();
            if (time == "") PopupManager.Instance.OpenNotification(UtilityGame.InternetRequired);
            else action();
        });
        if (!answered) PopupManager.Instance.OpenWaiting(UtilityGame.Waiting);
    }
}
