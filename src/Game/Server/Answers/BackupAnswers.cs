namespace Game;

public sealed class BackupResult : Answer
{
    /// <summary>The number of the copy that the server has now.</summary>
    public int vd;

    /// <summary>When and on which device another copy was made, which this one would replace. The time is UTC, as 14 digits.</summary>
    public string ti = "", dv = "";

    /// <summary>It is kept, but not in the folder that the player has chosen: that can't be written now.</summary>
    public bool nf;
}

/// <summary>A copy as the server keeps it, packed.</summary>
public sealed class BackupData : Answer
{
    public int vd;
    public string dt = "";
}
