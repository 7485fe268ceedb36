namespace LocalServer;

/// <summary>One copy for each account. A newer one from another device isn't replaced by who doesn't know it.</summary>
sealed class BackupService : Service
{
    const int Longest = 4 * 1024 * 1024;

    static List<Backup> Kept => Book<BackupBook>.Page.backups;

    public override void Open(Server server)
    {
        server.On(Routes.Backup, Keep);
        server.On(Routes.Restore, form => Find(form["id"]) is { } copy
            ? new() { vd = copy.version, dt = copy.data }
            : new() { er = (int)ErrorCode.Normal_Error });
    }

    static Backup? Find(string id) => Kept.Find(copy => copy.id == id);

    static BackupResult Keep(Form form)
    {
        if (form["id"] == "" || form["dt"].Length is 0 or > Longest) return new() { er = (int)ErrorCode.Normal_Error };
        var known = form.Number("vd");
        if (Find(form["id"]) is not { } copy) Kept.Add(copy = new() { id = form["id"] });
        else if (known >= 0 && known != copy.version)
            return new() { er = (int)ErrorCode.Normal_Error, vd = copy.version, ti = copy.time, dv = copy.device };
        (copy.version, copy.data, copy.device) = (copy.version + 1, form["dt"], form["dv"]);
        copy.time = UtilityGame.ConvertTimeToString(Clock.Utc);
        Book<BackupBook>.Save();
        return new() { vd = copy.version };
    }
}
