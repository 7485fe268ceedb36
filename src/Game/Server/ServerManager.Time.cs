namespace Game;

public partial class ServerManager
{
    /// <summary>Seconds after which the player is asked to wait.</summary>
    const float Patience = 0.3f;

    int requests;
    bool asksToWait;

    /// <summary>Answers with the time in UTC, as 14 digits; "" without an answer. In test mode that is the machine's own time.</summary>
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

    /// <summary>Above 0 there are videos between fights, and videos with a reward.</summary>
    public static void SetConfigAds(int cfgInterstitial, int cfgReward)
    {
        UtilityGame.enableInterstitialAds = cfgInterstitial > 0;
        UtilityGame.enableRewardAds = cfgReward > 0;
    }

    /// <summary>
    /// Runs `action` when the server has answered. Without an answer the player is told so.
    /// Nothing happens when `asker` is gone by then, or on its way out, or something else was asked later.
    /// </summary>
    public void CheckServer(Component asker, Action action)
    {
        var request = ++requests;
        StartWaiting();
        GetTime(time =>
        {
            if (request != requests) return;
            StopWaiting();
            if (!asker.Shown || asker.Object.Above<MainMenuBasePanel>() is { IsOpened: false }) return;
            if (time == "") PopupManager.Instance.OpenNotification(Localize.Text("internet_required"));
            else action();
        });
    }

    /// <summary>Shows the waiting sign when the answer takes longer than a moment.</summary>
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

    /// <param name="then">Runs when the waiting sign is gone.</param>
    public void StopWaiting(Action? then = null)
    {
        Cancel(AskToWait);
        if (asksToWait) PopupManager.Instance.CloseWaiting(then);
        else then?.Invoke();
        asksToWait = false;
    }
}
