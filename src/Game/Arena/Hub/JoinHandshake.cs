using static Game.UtilityGame;

namespace Game;

/// <summary>Checks what a hero needs before he can meet others: his level, an account and a name. What is missing is asked for.</summary>
public static class JoinHandshake
{
    /// <summary>The hero's id follows. There while he was last told that he is banned.</summary>
    const string KeyBanned = "BannedHero";

    static ServerManager Server => ServerManager.Instance;

    /// <param name="level">The level that is needed, from 1.</param>
    /// <param name="again">Runs when the missing account or name is there: it leads here again.</param>
    /// <param name="isForAll">Also for heroes of another player than the one who is signed in.</param>
    public static void Try(int level, Action again, Action enter, bool isForAll = false) => Dare(() => Check(level, again, enter, isForAll));

    /// <summary>An error on the way to a fight stops nobody: he reads of it, and can try again.</summary>
    public static void Dare(Action step)
    {
        try { step(); }
        catch (Exception error)
        {
            Log.Exception(error);
            Tell(Localize.Text("error_anything"));
        }
    }

    static void Check(int level, Action again, Action enter, bool isForAll)
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        if (!Hub.HeroLv.IsUnlockRequiredLevel(level - 1)) Tell(Format(TryPlayPVPMode, level));
        else if (Hub.NotLogged()) AskForProfile(again);
        else if (!isForAll && !Hub.IsCorrectAccount())
            SceneMainMenu.Instance.loginGameServices.AskForOwner(Localize.Text("login_with_diffirent_account"), again);
        else
        {
            var staysHere = Navigator.StaysHere();
            Server.StartWaiting();
            Server.CheckValidJoinPVP(hero.GetPVPId(), hero.namePVP, code =>
            {
                if (staysHere()) Dare(() => Answered(hero, (ErrorCode)code, again, enter));
                else Server.StopWaiting();
            });
        }
    }

    public static void AskForProfile(Action then) => Menu.controlUILogin?.Ask(LoginGoogle, then);

    /// <summary>Takes the hero's own name if it is free, else asks for one. Whoever has given up the name that others know is asked, too.</summary>
    static void AskForName(DataPlayer hero, Action again)
    {
        var staysHere = Navigator.StaysHere();
        if (hero.namePVP != "" || !ControlUINamePVP.MayBe(hero.Name) || ControlUpdatePlayerData.IsKnownAs(hero.Name)) Ask();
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

        void Ask() => Server.StopWaiting(() => Menu.controlUiNamePVP?.Ask(again));
    }

    static void Answered(DataPlayer hero, ErrorCode code, Action again, Action enter)
    {
        switch (code)
        {
            case ErrorCode.Normal_Error when Server.isBanned:
                Preferences.Set(KeyBanned + hero.GetPVPId(), TRUE);
                Tell(BannedUser);
                break;
            case ErrorCode.Version_Old: Tell(UpdateVersion, FBManager.Instance.OpenMarket); break;
            case ErrorCode.Change_Name:
            case not ErrorCode.Maintain when hero.namePVP == "":
                AskForName(hero, again);
                break;
            case ErrorCode.Success:
                if (!hero.IsNamePVPEqualNamePlayer()) Hub.TakeName(hero.namePVP);
                if (!Preferences.Has(KeyBanned + hero.GetPVPId())) enter();
                else
                {
                    Preferences.Delete(KeyBanned + hero.GetPVPId());
                    Tell(Unban, enter);
                }
                break;
            case ErrorCode.Login_Required: Server.StopWaiting(() => AskForProfile(again)); break;
            case ErrorCode.Maintain: Tell(ServerMaintain); break;
            default: Tell(DisconnectServer); break;
        }
    }

    static void Tell(string notice, Action? then = null) =>
        Server.StopWaiting(() => PopupManager.Instance.OpenNotification(notice, actionClose: then));
}
