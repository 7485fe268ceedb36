using static Game.Steps;
using static Game.UtilityGame;

namespace Game;

/// <summary>At each visit the server is asked for its time, and the day begins with the answer.</summary>
public sealed partial class SceneMainMenu
{
    /// <summary>What waits for the server's answer.</summary>
    readonly List<Action> whenKnown = [];
    bool asksServer;

    void AskForTime()
    {
        haveTimeServer = false;
        GetTimeFromServer(OnTimeKnown);
    }

    /// <summary>
    /// On another day the menu is loaded anew in the first quiet second: its windows show the day on which they were opened.
    /// </summary>
    void EnterNewDay()
    {
        if (IsDayOver && controlsUI.IsQuiet) Leave(NameScene.mainMenu);
    }

    static bool IsDayOver => haveTimeServer && Today.Now.Date != Today.OfServer;

    /// <summary>
    /// What is sold by the day isn't sold any more once that is over: it would go with the old day, and the new one has some for nothing.
    /// Then the menu is loaded anew, and leads back to `window`.
    /// </summary>
    public bool BeginsDay(TypeEventScene window)
    {
        if (!IsDayOver) return false;
        Hub.managerFeatureMain.EnterDay();
        SceneController.Instance.eventChangeScene = window;
        Leave(NameScene.mainMenu);
        return true;
    }

    public void GetTimeFromServer(Action? getTimeSuccess)
    {
        if (haveTimeServer)
        {
            getTimeSuccess?.Invoke();
            return;
        }
        if (getTimeSuccess != null) whenKnown.Add(getTimeSuccess);
        if (asksServer) return;
        asksServer = true;
        ServerManager.Instance.GetTime(time =>
        {
            if (this.IsAlive()) SetTime(time);
        });
    }

    void SetTime(string time)
    {
        Action[] waiting = [.. whenKnown];
        whenKnown.Clear();
        asksServer = false;
        if (!TimeText.TryRead(time, out var now))
        {
            Run(SetNistTime());
            return;
        }
        BeginDay(now);
        haveTimeServer = true;
        InOrder(waiting);
        if (!Hub.isTest) Run(AutoBackup());
    }

    static void BeginDay(DateTime now)
    {
        Today.Set(now);
        Today.Begin();
    }

    /// <summary>Asks public pages for the date when the game's server can't tell it. If they can't either, the machine's clock counts.</summary>
    IEnumerator<Wait> SetNistTime()
    {
        if (haveTimeServer) yield break;
        foreach (var page in ServerManager.Instance.ClockPages)
        {
            var request = Web.Get(page);
            yield return Wait.For(request);
            if (request.Reply.Error != "") continue;
            BeginDay(GetTimeFromString(request.Reply.Headers.GetValueOrDefault("date", "")));
            haveTimeServer = true;
            break;
        }
        if (!haveTimeServer)
        {
            BeginDay(Clock.Utc);
            haveTimeServer = Hub.isTest;
        }
        Hub.managerFeatureMain.CheckNewDay();
    }
}
