namespace LocalServer;

sealed class BackupBook
{
    public List<Backup> backups = [];
}

/// <summary>The save of one account, as its device has packed it.</summary>
sealed class Backup
{
    public string id = "", device = "", time = "", data = "";
    public int version;
}
