namespace LocalServer;

/// <summary>Keeps copies: each in a file of its own, which may travel to another computer.</summary>
static class Shelf
{
    const int LongestId = 64;

    static string Folder => Config.Instance?.CopyFolder ?? "";

    static List<Backup> Kept => Book<BackupBook>.Page.backups;

    /// <summary>It becomes a part of a file's name.</summary>
    public static bool Takes(string id) => id.Length is > 0 and <= LongestId && id.All(static sign => char.IsAsciiLetterOrDigit(sign) || sign == '-');

    static string FileOf(string id) => Path.Combine(Folder, $"duskroad-{id}.copy");

    /// <summary>A damaged one has no data.</summary>
    public static Backup? Find(string id)
    {
        if (Folder == "") return Kept.Find(copy => copy.id == id);
        if (!Takes(id) || !File.Exists(FileOf(id))) return null;
        return Records.TryRead<Backup>(File.ReadAllText(FileOf(id)), out var copy) && copy.id == id ? copy : new() { id = id };
    }

    /// <summary>What can't be written isn't kept: then it throws.</summary>
    public static void Put(Backup copy)
    {
        if (Folder == "")
        {
            Kept.RemoveAll(old => old.id == copy.id);
            Kept.Add(copy);
            Book<BackupBook>.Save();
            return;
        }
        Directory.CreateDirectory(Folder);
        WholeFile.Write(FileOf(copy.id), Records.Write(copy));
    }
}
