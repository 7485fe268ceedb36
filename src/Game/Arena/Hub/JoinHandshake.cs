using static Game.UtilityGame;

namespace Game;

/// <summary>What has to be right before a hero may meet others. Where something isn't, the player hears it or mends it.</summary>
public static class JoinHandshake
{
    static ServerManager Server => ServerManager.Instance;

    /// <param name="level">As players read it.</param>
    /// <param name="again">Leads back here when he has an account, and a name.</param>
    public static void Try(int level, Action again, Action enter)
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        if (!Hub.HeroLv.IsUnlockRequiredLevel(level - 1)) Tell(Format(TryPlayPVPMode, level));
        else if (!Hub.IsCorrectAccount()) AskForOwner(again);
        else if (Hub.NotLogged()) AskForProfile(again);
        else
        {
            var staysHere = Navigator.StaysHere();
            Server.StartWaiting();
            Server.CheckValidJoinPVP(hero.GetPVPId(), hero.namePVP, code =>
            {
                if (staysHere()) Answered(hero, (ErrorCode)code, again, enter);
                else Server.StopWaiting();
            });
        }
    }

    /// <summary>Goes on only when he it is who signs in.</summary>
    static void AskForOwner(Action then) => PopupManager.Instance.OpenNotification(
        Localize.Text("login_with_diffirent_account"),
        actionClose: () => SceneMainMenu.Instance.loginGameServices.Login(() =>
        {
            if (Hub.IsCorrectAccount()) then();
        }));

    public static void AskForProfile(Action then) => Menu.controlSocial?.Ask(LoginGoogle, then);

    /// <summary>His own name will do, if nobody else has it.</summary>
    static void AskForName(DataPlayer hero, Action again)
    {
        var staysHere = Navigator.StaysHere();
        if (hero.namePVP != "" || !ControlUINamePVP.MayBe(hero.Name)) Ask();
        else Server.CheckRequiredChangeName(hero.GetPVPId(), hero.Name, code =>
        {
            if (!staysHere()) Server.StopWaiting();
            else if (code != Answer.Good) Ask();
            else
            {
                ControlUINamePVP.Register(hero.Name);
                Server.StopWaiting(again);
            }
        });

        void Ask() => Server.StopWaiting(() => Menu.controlNamePVP?.Ask(again));
    }

    static void Answered(DataPlayer hero, ErrorCode code, Action again, Action enter)
    {
        switch (code)
        {
            case ErrorCode.Version_Old: Tell(UpdateVersion, FBManager.Instance.OpenMarket); break;
            case ErrorCode.Change_Name:
            case not ErrorCode.Maintain when hero.namePVP == "":
                AskForName(hero, again);
                break;
            case ErrorCode.Success:
                if (!hero.IsNamePVPEqualNamePlayer()) Hub.TakeName(hero.namePVP);
                enter();
                break;
            case ErrorCode.Login_Required: Server.StopWaiting(() => AskForProfile(again)); break;
            case ErrorCode.Maintain: Tell(ServerMaintain); break;
            default: Tell(DisconnectServer); break;
        }
    }

    static void Tell(string notice, Action? then = null) =>
        Server.StopWaiting(() => PopupManager.Instance.OpenNotification(notice, actionClose: then));
}
