namespace Game;

/// <summary>The player's profile, or the way to make one.</summary>
public sealed class ControlSocial : AnimatorPanel
{
    public Label lbName = null!, versionName = null!;

    /// <summary>What an account is good for.</summary>
    public Label says = null!;

    /// <summary>The two numbers that open his heroes on another computer.</summary>
    public Label lbIdentification = null!, lbSecret = null!;

    /// <summary>What else it takes there.</summary>
    public Label needed = null!;
    public Picture avatar = null!;

    /// <summary>Shown without a profile, and with one.</summary>
    public SceneObject objLogin = null!, objUserInfo = null!;

    /// <summary>Asks for the profile's name. Only shown where somebody keeps profiles.</summary>
    public TextBox name = null!;
    public SceneObject asks = null!;

    /// <summary>What the games service says about itself.</summary>
    public Label note = null!;

    /// <summary>Shows the folder of the copies, where they are files.</summary>
    public SceneObject places = null!;
    public Label place = null!;

    /// <summary>Runs when the player has a profile: what he wanted to do needs one.</summary>
    Action? waiting;

    static LoginGameService Service => SceneMainMenu.Instance.loginGameServices;

    /// <summary>Makes a copy of the save, and fetches the last one.</summary>
    public Button btnBackUp = null!, btnRestore = null!;

    /// <summary>Shown while heroes had to make room for others.</summary>
    public Button btnBefore = null!;

    protected override void OnStarted()
    {
        Service.loginSucceededEvent.Add(this, UpdateLocalInfo);
        Service.copied.Add(this, UpdateLocalInfo);
    }

    /// <summary>Opens the profile, as something needs one. `then` runs when the player has it.</summary>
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
    /// <summary>After the choice a copy is made at once, unless the folder has one of another computer.</summary>
    public void ChooseFolder() => TravelFolder.Choose(() =>
    {
        UpdateLocalInfo();
        SaveCloudManager.Instance.AutoBackupData(UpdateLocalInfo, () =>
        {
            UpdateLocalInfo();
            if (SaveCloudManager.Instance.OtherCopy != 0) SceneMainMenu.Instance.NoticeRestore();
        });
    });

    public void OpenHeroesBefore() => PopupManager.Instance.GetPoup<HeroesBeforeCard>(PopupType.HeroesBefore)!.Open();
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
        btnBefore.Object.On = HeroesBefore.Any;
        lbName.Text = player.nameGoogle ?? "";
        lbIdentification.Text = player.GetSocialId();
        lbSecret.Text = !player.isLoggedGoogle ? "" : Hub.IsCorrectAccount() ? CopySecret.Shown : "–";
        places.On = TravelFolder.Now != "";
        place.Text = TravelFolder.Shown;
        needed.Text = Localize.Text(places.On ? "profile_numbers_and_copy" : "profile_numbers_say");
        avatar.Sprite = UtilityGame.GetSpriteHeroName(Hub.selectedHeroId);
        avatar.Get<FetchedPicture>()!.Show(player.urlAvatar ?? "");
        note.Text = player.isLoggedGoogle && SaveCloudManager.WhyApart is { } why ? Localize.Text(why)
            : social.Service?.Note ?? Localize.Text("profile_no_service");
        versionName.Text = $"v{UtilityGame.GetVersion()}{(Hub.isBuyVersion ? "p" : "f")}";
    }
}
