namespace Game;

/// <summary>The news of this version. The window opens by itself once.</summary>
public sealed class ControlUINewFeed : AnimatorPanel
{
    public Label labelVersion = null!;
    public SceneObject btnFanpage = null!;

    /// <summary>The pages, and their tabs, which are there while the makers have other games to show.</summary>
    public SceneObject newUpdate = null!, moreGame = null!, tabs = null!;
    public Toggle btnChangelog = null!, btnMoreGame = null!;

    static string Key => UtilityGame.NewVersion + UtilityGame.GetVersion();

    /// <summary>New players don't see them.</summary>
    public static bool IsDue => !Hub.isFirstGame && Preferences.Whole(Key) != UtilityGame.TRUE;

    public static void SetShowed() => Preferences.Set(Key, UtilityGame.TRUE);

    public void OpenFanpage() => FBManager.Instance.LikeFB();

    public void OnClickChangeLog() => Turn(toGames: false);
    public void OnClickMoreGame() => Turn(toGames: true);

    void Turn(bool toGames)
    {
        btnMoreGame.Value = moreGame.On = toGames;
        btnChangelog.Value = newUpdate.On = !toGames;
    }

    protected override void OnOpen()
    {
        SetShowed();
        tabs.On = FBManager.Instance.Games.Length > 0;
        OnClickChangeLog();
        btnFanpage.On = FBManager.Instance.Fanpage != "";
        labelVersion.Text = $"v{UtilityGame.GetVersion()}";
    }
}
