namespace Game;

public partial class ServerManager
{
    /// <summary>Seconds after which the player is asked to wait.</summary>
    const float Patience = 0.3f;

    int requests;
    bool asksToWait;

    /// <summary>In UTC, as 14 digits; "" when there is no answer. The test mode has the device's own time, at once.</summary>
    public void GetTime(Action<string> onGetTimeComplete)
    {
        if (Hub.isTest)
        {
            SetConfigAds(100, 100);
            onGetTimeComplete(UtilityGame.ConvertTimeToString(Clock.Local));
            return;
        }
        Ask(Routes.Time, (code, answer) =>
        {
            if (code == Answer.Good) SetConfigAds(answer!.iad, answer.rad);
            onGetTimeComplete(code == Answer.Good ? answer!.ti : "");
        });
    }

    /// <summary>Above 0: there are advertisements between fights, and videos that pay.</summary>
    public static void SetConfigAds(int cfgInterstitial, int cfgReward)
    {
        UtilityGame.enableInterstitialAds = cfgInterstitial > 0;
        UtilityGame.enableRewardAds = cfgReward > 0;
    }

    /// <summary>
    /// Goes on when the server has answered; else the player is told that it doesn't.
    /// A late answer does nothing once who asked has left the screen, and of several requests only the last one counts.
    /// </summary>
    public void CheckServer(Component asker, Action action)
    {
        var request = ++requests;
        StartWaiting();
        GetTime(time =>
        {
            if (request != requests) return;
            StopWaiting();
            if (!asker.Shown) return;
            if (time == "") PopupManager.Instance.OpenNotification(Localize.Text("internet_required"));
            else action();
        });
    }

    /// <summary>The player is asked to wait when an answer takes longer than a moment.</summary>
    public void StartWaiting()
    {
        Cancel(AskToWait);
        After(Patience, AskToWait, real: true);
    }

    void AskToWait()
    {
        asksToWait = true;
        PopupManager.Instance.OpenWaiting(UtilityGame.Waiting);
    }

    /// <param name="then">Runs when nothing asks to wait any more.</param>
    public void StopWaiting(Action? then = null)
    {
        Cancel(AskToWait);
        if (asksToWait) PopupManager.Instance.CloseWaiting(then);
        else then?.Invoke();
        asksToWait = false;
    }
}
