namespace LocalServer;

/// <summary>Where copies have no folder.</summary>
sealed class BackupBook
{
    public List<Backup> backups = [];
}

/// <summary>The save of one account, as its device has packed it.</summary>
sealed class Backup
{
    public string id = "", device = "", time = "", data = "";

    /// <summary>Drawn anew for each: two computers never have different copies under one number.</summary>
    public int version;

    /// <summary>The version that this computer has left in the folder of the player's choice. Any other there comes from elsewhere.</summary>
    public int left;
}
