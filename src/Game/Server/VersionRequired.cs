namespace Game;

/// <summary>Tells the player at the start that a newer game is out. A version that is too old can't go on.</summary>
public sealed class VersionRequired : Component
{
    const string ForcedVersion = "Key_Force_Update_Ver", SuggestedVersion = "Key_Should_Update_Ver";

    public UIAniamtionOnOff panel = new();
    public Label txtDes = null!;
    public SceneObject btnCancel = null!, btnQuit = null!, btnMarket = null!, btnFanpage = null!;

    /// <summary>Whether there are such pages to lead to.</summary>
    public Func<bool> hasMarket = static () => false, hasFanpage = static () => false;

    public bool isForceUpdate = true;

    /// <summary>For the next start. False for what is no version.</summary>
    public static bool Remember(VersionRequiredData version)
    {
        const int highest = 9_999_999;
        if (version is not { fv: >= 0 and <= highest, cv: >= 0 and <= highest }) return false;
        Preferences.Set(ForcedVersion, version.fv);
        Preferences.Set(SuggestedVersion, version.cv);
        return true;
    }

    public void SetLocal(int currentVersion)
    {
        isForceUpdate = currentVersion < Preferences.Whole(ForcedVersion);
        if (!isForceUpdate && currentVersion >= Preferences.Whole(SuggestedVersion)) return;
        Show();
        panel.Open(null);
        if (isForceUpdate) ServerManager.Instance.SendGetVersion(version => CheckAgain(currentVersion, version));
    }

    void Show()
    {
        txtDes.Text = Localize.Text(isForceUpdate ? "noti_force_update" : "noti_should_update");
        btnCancel.On = !isForceUpdate;
        btnFanpage.On = hasFanpage();
        btnMarket.On = hasMarket();
        btnQuit.On = isForceUpdate || !btnMarket.On;
    }

    /// <summary>Whoever wanted a newer one may be away, or no longer the player's server: that keeps nobody from playing.</summary>
    void CheckAgain(int currentVersion, VersionRequiredData? version)
    {
        var isTold = version != null && Remember(version);
        if (isTold && currentVersion < version!.fv) return;
        isForceUpdate = false;
        if (isTold && currentVersion >= version!.cv) panel.Close();
        else Show();
    }

    public void Close()
    {
        if (!isForceUpdate) panel.Close();
    }
}

/// <summary>The oldest version that the server still takes, and the newest.</summary>
public sealed class VersionRequiredData : Answer
{
    public int fv, cv;
}
