namespace Game;

public sealed class BackupResult : Answer
{
    /// <summary>The number of the copy that the server has now.</summary>
    public int vd;

    /// <summary>The time and device of another copy, which this one would replace. The time is UTC, as 14 digits.</summary>
    public string ti = "", dv = "";

    /// <summary>The copy was kept, but couldn't be written into the folder that the player has chosen.</summary>
    public bool nf;
}

/// <summary>A copy as the server keeps it, packed.</summary>
public sealed class BackupData : Answer
{
    public int vd;
    public string dt = "";
}
