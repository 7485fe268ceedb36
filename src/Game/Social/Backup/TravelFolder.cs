namespace Game;

/// <summary>The folder where the built-in server puts copies, so that another computer can read them.</summary>
public static class TravelFolder
{
    public const string Key = "CopyFolder";
    const int LongestShown = 44;

    /// <summary>The folder that the player has chosen; "" for that of the game.</summary>
    public static string Chosen
    {
        get => Preferences.Text(Key);
        private set
        {
            Preferences.Set(Key, value);
            Config.Instance?.CopyFolder = value;
        }
    }

    /// <summary>The folder in use; "" when the copies lie on a real server.</summary>
    public static string Now => Config.Instance is not { } config ? "" : config.CopyFolder != "" ? config.CopyFolder : config.HomeFolder;

    /// <summary>The folder can't be found, as when a stick was taken out.</summary>
    public static bool IsGone => Config.Instance is { CopyFolder: not "" and var folder } && !Directory.Exists(folder);

    /// <summary>The end of the folder's name, where it is long.</summary>
    public static string Shown => Now.Length > LongestShown ? "…" + Now[^LongestShown..] : Now;

    /// <summary>Lets the player choose a folder, or type its name on machines without such a window.</summary>
    public static void Choose(Action then) => Application.Current.Host.ChooseFolder(Now, folder =>
    {
        if (folder == null) PopupManager.Instance.GetPoup<TravelFolderCard>(PopupType.CopyFolder)!.Ask(typed => Take(typed, then));
        else if (folder != "") Take(folder, then);
    });

    static void Take(string folder, Action then)
    {
        if (Directory.Exists(folder))
        {
            Chosen = folder == Config.Instance?.HomeFolder ? "" : folder;
            then();
        }
        else PopupManager.Instance.OpenNotification(Localize.Text("copy_folder_none", Names.AsWritten(folder)), isYesNo: false);
    }
}
