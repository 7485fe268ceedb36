/*
 * Stores a device's packed save through CopyFiles under a fresh random version, which the next
 * backup must name as vd to replace that copy, and hands both out on restore.
 */
using System.Security.Cryptography;

namespace LocalServer;

/// <summary>Keeps one copy for each account. A device can replace another device's copy only when it knows of that.</summary>
sealed class BackupService : Service
{
    const int Longest = 4 * 1024 * 1024;

    public override void Open(Server server)
    {
        server.On(Routes.Backup, Keep);
        server.On(Routes.Restore, static form => CopyFiles.Find(form["id"]) is { } copy
            ? new() { vd = copy.version, dt = copy.data }
            : new() { er = (int)ErrorCode.Normal_Error });
    }

    static BackupResult Keep(Form form)
    {
        var (id, data) = (form["id"], form["dt"]);
        if (!CopyFiles.Takes(id) || data.Length is 0 or > Longest) return new() { er = (int)ErrorCode.Normal_Error };
        var known = form.Number("vd");
        // With version 7 stored, only vd 7 or a negative vd, which skips this check, gets past. A
        // damaged copy has empty data, so it never blocks a new one.
        if (CopyFiles.Find(id) is { data: not "" } old && known >= 0 && known != old.version)
            return new() { er = (int)ErrorCode.Normal_Error, vd = old.version, ti = old.time, dv = old.device };
        var copy = new Backup
        {
            id = id, data = data, device = form["dv"],
            version = RandomNumberGenerator.GetInt32(1, int.MaxValue), time = UtilityGame.ConvertTimeToString(Clock.Utc),
        };
        // nf is true when only the chosen folder couldn't be written.
        return new() { nf = !CopyFiles.Put(copy, known), vd = copy.version };
    }
}
