namespace Game;

/// <summary>Tells the player at the start that there is a newer version. With one that is too old he can't play on.</summary>
public sealed class VersionRequired : Component
{
    public const string keyVersionForceUpdateData = "Key_Force_Update_Ver", keyVersionShouldUpdateData = "Key_Should_Update_Ver";

    public UIAniamtionOnOff panel = new();
    public Label txtDes = null!;
    public SceneObject btnCancel = null!, btnQuit = null!, btnMarket = null!, btnFanpage = null!;

    /// <summary>There are pages where the new version can be found.</summary>
    public Func<bool> hasMarket = static () => false, hasFanpage = static () => false;

    public bool isForceUpdate = true;

    /// <summary>Keeps the answer for the next start. False when it names no valid version.</summary>
    public static bool Remember(VersionRequiredData version)
    {
        const int highest = 9_999_999;
        if (version is not { fv: >= 0 and <= highest, cv: >= 0 and <= highest }) return false;
        Preferences.Set(keyVersionForceUpdateData, version.fv);
        Preferences.Set(keyVersionShouldUpdateData, version.cv);
        return true;
    }

    public void SetLocal(int currentVersion)
    {
        isForceUpdate = currentVersion < Preferences.Whole(keyVersionForceUpdateData);
        if (!isForceUpdate && currentVersion >= Preferences.Whole(keyVersionShouldUpdateData)) return;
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

    /// <summary>The server may have changed its mind, or be another one by now. Without an answer the player can go on.</summary>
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

/// <summary>The oldest version that the server accepts, and the newest one.</summary>
public sealed class VersionRequiredData : Answer
{
    public int fv, cv;
}
