namespace Game;

/// <summary>The news of this version. The window opens by itself once.</summary>
public sealed class ControlUINewFeed : AnimatorPanel
{
    public Label labelVersion = null!;
    public SceneObject btnFanpage = null!;

    static string Key => UtilityGame.NewVersion + UtilityGame.GetVersion();

    /// <summary>New players don't see them.</summary>
    public static bool IsDue => !Hub.isFirstGame && Preferences.Whole(Key) != UtilityGame.TRUE;

    public static void SetShowed() => Preferences.Set(Key, UtilityGame.TRUE);

    public void OpenFanpage() => FBManager.Instance.LikeFB();

    protected override void OnOpen()
    {
        SetShowed();
        btnFanpage.On = FBManager.Instance.Fanpage != "";
        labelVersion.Text = $"v{UtilityGame.GetVersion()}";
    }
}
