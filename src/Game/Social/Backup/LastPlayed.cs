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

    [NonSerialized] double begun = -1, lastDeed = double.NegativeInfinity;

    public DateTime Time => new(ticks);
    public DateTime Saved => new(Math.Max(ticks, copied));

    /// <summary>Somebody sits there, or a hero fights by himself.</summary>
    public bool IsAttended => Clock.Real < Math.Max(lastDeed, Math.Max(begun, Application.Current.Input.LastUse)) + Absent;

    /// <summary>In the first minute only who has paid or fought.</summary>
    public bool IsPlaying => IsAttended && (lastDeed >= begun || Clock.Real >= begun + Settling);

    /// <summary>The game runs with these heroes.</summary>
    public void GoOn()
    {
        if (begun < 0) begun = Clock.Real;
        if (ticks == 0 && Hub.dataCreatePlayer!.lastTimeLogin is { IsNever: false } login) ticks = login.DateTime.Ticks;
        if (ticks == 0 || IsPlaying) ticks = Clock.Utc.Ticks;
    }

    /// <summary>Something was paid for, or a fight goes on.</summary>
    public void Act() => lastDeed = Clock.Real;
}
