namespace Game;

/// <summary>Where the server that came with the game puts copies, so that another computer can have them.</summary>
public static class TravelFolder
{
    public const string Key = "CopyFolder";
    const int LongestShown = 44;

    /// <summary>"" while he leaves it to the game.</summary>
    public static string Chosen
    {
        get => Preferences.Text(Key);
        private set
        {
            Preferences.Set(Key, value);
            Config.Instance?.CopyFolder = value;
        }
    }

    /// <summary>"" where a server keeps copies that others reach, too.</summary>
    public static string Now => Config.Instance is not { } config ? "" : config.CopyFolder != "" ? config.CopyFolder : config.HomeFolder;

    /// <summary>A stick that isn't in the machine.</summary>
    public static bool IsGone => Config.Instance is { CopyFolder: not "" and var folder } && !Directory.Exists(folder);

    /// <summary>With its end, where it is long.</summary>
    public static string Shown => Now.Length > LongestShown ? "…" + Now[^LongestShown..] : Now;

    /// <summary>The player picks one, or types its name where his machine can't ask.</summary>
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
