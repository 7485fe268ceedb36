namespace Game;

/// <summary>When the heroes of this save were last played. It travels with copies, and so tells which of two saves is newer.</summary>
public sealed class LastPlayed
{
    /// <summary>Seconds. Who only looks in doesn't play, nor does who has gone away.</summary>
    const double Settling = 60, Absent = 300;

    /// <summary>In UTC. Saves from before have none.</summary>
    [Ticks] public long ticks;

    /// <summary>When the last copy was made, in UTC. He may have taken gifts since he played.</summary>
    [Ticks] public long copied;

    [NonSerialized] double begun = -1;
    [NonSerialized] bool hasPaid;

    public DateTime Time => new(ticks);
    public DateTime Saved => new(Math.Max(ticks, copied));

    /// <summary>Somebody sits there.</summary>
    public bool IsAttended => Clock.Real < Math.Max(begun, Application.Current.Input.LastUse) + Absent;

    /// <summary>He plays. In the first minute only if he has paid for something.</summary>
    public bool IsPlaying => IsAttended && (hasPaid || Clock.Real >= begun + Settling);

    /// <summary>The game runs with these heroes.</summary>
    public void GoOn()
    {
        if (begun < 0) begun = Clock.Real;
        if (ticks == 0 && Hub.dataCreatePlayer!.lastTimeLogin is { IsNever: false } login) ticks = login.DateTime.Ticks;
        if (ticks == 0 || IsPlaying) ticks = Clock.Utc.Ticks;
    }

    public void Pay() => hasPaid = true;
}
