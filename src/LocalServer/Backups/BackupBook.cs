namespace LocalServer;

/// <summary>Copies of saves, on machines without a folder for them.</summary>
sealed class BackupBook
{
    public List<Backup> backups = [];
}

/// <summary>The save of one account, as its device has packed it.</summary>
sealed class Backup
{
    public string id = "", device = "", time = "", data = "";

    /// <summary>Drawn at random for each copy, so that two computers never have different copies with the same number.</summary>
    public int version;

    /// <summary>The number of the copy that this computer has written into the chosen folder. A copy with another one comes from elsewhere.</summary>
    public int left;
}
