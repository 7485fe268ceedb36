namespace Game;

/// <summary>The player's account: the way to one, or who he is.</summary>
public sealed class ControlSocial : AnimatorPanel
{
    public Label lbName = null!, versionName = null!;

    /// <summary>What an account is good for.</summary>
    public Label says = null!;

    /// <summary>The two numbers that bring his heroes to another computer.</summary>
    public Label lbIdentification = null!, lbSecret = null!;
    public Picture avatar = null!;

    /// <summary>The one while he has no account, the other when he has.</summary>
    public SceneObject objLogin = null!, objUserInfo = null!;

    /// <summary>What his profile shall be called, and the question for it. Only where somebody keeps profiles.</summary>
    public TextBox name = null!;
    public SceneObject asks = null!;

    /// <summary>What the service says about itself.</summary>
    public Label note = null!;

    /// <summary>Where copies lie, if they are files.</summary>
    public SceneObject places = null!;
    public Label place = null!;

    /// <summary>What sent him here because it needs an account.</summary>
    Action? waiting;

    static LoginGameService Service => SceneMainMenu.Instance.loginGameServices;

    /// <summary>Keeps a copy of the save; fetches the one that is kept.</summary>
    public Button btnBackUp = null!, btnRestore = null!;

    protected override void OnStarted()
    {
        Service.loginSucceededEvent.Add(this, UpdateLocalInfo);
        Service.copied.Add(this, UpdateLocalInfo);
    }

    /// <summary>For what needs an account. Once he has one it goes on there.</summary>
    public void Ask(string why, Action then)
    {
        Navigator.OpenPopupAndKeepParent(windowType);
        says.Text = why;
        waiting = then;
    }

    protected override void OnOpen()
    {
        waiting = null;
        says.Text = Localize.Text("profile_says");
        name.Value = ProfileNameCard.HeroName;
        UpdateLocalInfo();
    }

    public void LoginGame() => Service.Login(LoggedAndTryOpenPvP);
    public void Backup() => Service.BackUp();
    public void Restore() => Service.Restore();
    /// <summary>A copy goes there at once, unless somebody else's lies there.</summary>
    public void ChooseFolder() => TravelFolder.Choose(() =>
    {
        UpdateLocalInfo();
        SaveCloudManager.Instance.AutoBackupData(UpdateLocalInfo, () =>
        {
            UpdateLocalInfo();
            if (SaveCloudManager.Instance.OtherCopy != 0) SceneMainMenu.Instance.NoticeRestore();
        });
    });

    public void OpenLeaderboard() => SceneMainMenu.Instance.TryOpenLeaderboardUi();

    void LoggedAndTryOpenPvP()
    {
        UpdateLocalInfo();
        if (!IsOpened || waiting is not { } then) return;
        Close();
        then();
    }

    void UpdateLocalInfo()
    {
        var (player, social) = (Hub.dataCreatePlayer!, SocialManager.Instance);
        objLogin.On = !player.isLoggedGoogle;
        objUserInfo.On = player.isLoggedGoogle;
        asks.On = social.Service != null;
        btnRestore.Object.On = Hub.isTest || SaveCloudManager.MayFetch;
        lbName.Text = player.nameGoogle ?? "";
        lbIdentification.Text = player.GetSocialId();
        lbSecret.Text = player.isLoggedGoogle ? CopySecret.Shown : "";
        places.On = TravelFolder.Now != "";
        place.Text = TravelFolder.Shown;
        avatar.Sprite = UtilityGame.GetSpriteHeroName(Hub.selectedHeroId);
        note.Text = social.Service?.Note ?? Localize.Text("profile_no_service");
        versionName.Text = $"v{UtilityGame.GetVersion()}{(Hub.isBuyVersion ? "p" : "f")}";
    }
}
