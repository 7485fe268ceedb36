namespace LocalServer;

/// <summary>
/// Keeps copies as files: in the game's own folder, and in one of the player's choice that other computers may use, too.
/// The latter may be missing for a while, as when it lies on a stick.
/// </summary>
static class CopyFiles
{
    const int LongestId = 64;

    static string Home => Config.Instance?.HomeFolder ?? "";
    static string Away => Config.Instance?.CopyFolder ?? "";

    static List<Backup> Kept => Book<BackupBook>.Page.backups;

    /// <summary>The id becomes a part of the file's name.</summary>
    public static bool Takes(string id) => id.Length is > 0 and <= LongestId && id.All(static sign => char.IsAsciiLetterOrDigit(sign) || sign == '-');

    static string FileIn(string folder, string id) => Path.Combine(folder, $"duskroad-{id}.copy");

    /// <summary>A copy that another computer has put into the chosen folder comes first. A damaged one has no data.</summary>
    public static Backup? Find(string id)
    {
        var home = AtHome(id);
        if (Away == "" || Read(Away, id) is not { } away) return home;
        return home == null || away.data != "" && away.version != home.left ? away : home;
    }

    static Backup? AtHome(string id) => Home == "" ? Kept.Find(copy => copy.id == id) : Read(Home, id);

    static Backup? Read(string folder, string id)
    {
        var file = FileIn(folder, id);
        if (!Takes(id) || !File.Exists(file)) return null;
        return Records.TryRead<Backup>(File.ReadAllText(file), out var copy) && copy.id == id ? copy : new() { id = id };
    }

    /// <summary>Returns whether the copy was written into the chosen folder, too. Throws when it can't be written at all.</summary>
    public static bool Put(Backup copy, int known)
    {
        copy.left = copy.version;
        var isAway = Away == "" || TryWrite(copy);
        if (!isAway) copy.left = Read(Away, copy.id)?.version == known ? known : AtHome(copy.id)?.left ?? 0;
        if (Home != "")
        {
            Directory.CreateDirectory(Home);
            Write(Home, copy);
        }
        else
        {
            Kept.RemoveAll(old => old.id == copy.id);
            Kept.Add(copy);
        }
        return isAway;
    }

    /// <summary>Never creates the folder: without the stick it would be another one.</summary>
    static bool TryWrite(Backup copy)
    {
        try
        {
            Write(Away, copy);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"No copy gets into {Away}: {error.Message}");
            return false;
        }
    }

    static void Write(string folder, Backup copy) => WholeFile.Write(FileIn(folder, copy.id), Records.Write(copy));
}
