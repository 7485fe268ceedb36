namespace Game;

/// <summary>Links the save with the player's account at the games service when he comes to the main menu.</summary>
public sealed partial class LoginGameService : Component
{
    public const string KeyLoginFall = "KEY_LOGIN_FALL";

    /// <summary>Sent when the save has got an account, or another one.</summary>
    public readonly Notice loginSucceededEvent = new();

    static SocialManager Social => SocialManager.Instance;
    static DataCreatePlayer Device => Hub.dataCreatePlayer!;

    /// <summary>The last attempt has failed, so the next one waits until the player asks for it.</summary>
    static bool isLoginFall
    {
        get => Preferences.Whole(KeyLoginFall) == UtilityGame.TRUE;
        set => Preferences.Set(KeyLoginFall, value ? UtilityGame.TRUE : UtilityGame.FALSE);
    }

    protected override void OnStarted()
    {
        if (Hub.currentDataPlayer == null || Social.Service == null) return;
        this.When(EventID.UpdateAchievementProcess, AchievementServer.SyncAllAchievement);
        if (Social.IsLogin || !isLoginFall || !Hub.IsCorrectAccount()) Login(byHand: false, null);
    }

    /// <param name="then">Runs when the player is signed in, if the menu is still there.</param>
    public void Login(Action? then = null)
    {
        if (!Social.IsLogin) PopupManager.Instance.OpenWaiting(UtilityGame.Waiting);
        Login(byHand: true, then);
    }

    void Login(bool byHand, Action? then) => Social.Login(mayAsk: byHand, succeeded =>
    {
        isLoginFall = !succeeded;
        if (succeeded) SignIn();
        if (!byHand || !this.IsAlive()) return;
        PopupManager.Instance.CloseWaiting(succeeded ? then : Apologise);
    });

    static void Apologise() => PopupManager.Instance.OpenNotification(UtilityGame.LoginFall);

    /// <summary>Heroes without an owner belong to whoever signs in. Those of somebody else stay his.</summary>
    void SignIn()
    {
        Preferences.Set(UtilityGame.KeyIdUser, Social.Player!.Id);
        if (!Device.isLoggedGoogle || Device.GetIdAccount() == "")
        {
            Own();
            // The server may know others by the ids that his heroes have now.
            ServerManager.Instance.BringStandings();
        }
        ServerManager.Instance.ChangeEdition();
        if (!Hub.IsCorrectAccount()) return;
        Device.urlAvatar = Social.Player!.Picture;
        SaveCloudManager.Instance.Prepare();
        LeaderboardManager.Post();
        AchievementServer.SyncAllAchievement();
    }

    /// <summary>The heroes belong to the player who is signed in.</summary>
    void Own()
    {
        (Device.idGoogle, Device.nameGoogle, var secret) = Social.Player!;
        if (secret != "") CopySecret.Own = secret;
        Device.isLoggedGoogle = true;
        // The shop puts his name on what he has bought.
        IAPManager.Instance.Init();
        BaseTracking.Instance.firebase.UserLogin();
        loginSucceededEvent.Send();
    }
}
