namespace LocalServer;

/// <summary>
/// Keeps copies as files: at home, and in a folder of the player's choice where others may put theirs.
/// That one may be gone for a while, like a stick.
/// </summary>
static class Shelf
{
    const int LongestId = 64;

    static string Home => Config.Instance?.HomeFolder ?? "";
    static string Away => Config.Instance?.CopyFolder ?? "";

    static List<Backup> Kept => Book<BackupBook>.Page.backups;

    /// <summary>It becomes a part of a file's name.</summary>
    public static bool Takes(string id) => id.Length is > 0 and <= LongestId && id.All(static sign => char.IsAsciiLetterOrDigit(sign) || sign == '-');

    static string FileIn(string folder, string id) => Path.Combine(folder, $"duskroad-{id}.copy");

    /// <summary>What another computer has put into the folder comes first. A damaged copy has no data.</summary>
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

    /// <summary>Says whether it lies in the folder, too. What can't even be written at home isn't kept: then it throws.</summary>
    public static bool Put(Backup copy)
    {
        copy.left = copy.version;
        var isAway = Away == "" || TryWrite(copy);
        if (!isAway) copy.left = AtHome(copy.id)?.left ?? 0;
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

    /// <summary>The folder isn't made anew: where a stick was, nothing would be found.</summary>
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
