namespace Game;

/// <summary>When the heroes of this save were last played. It travels with copies, and so tells which of two saves is newer.</summary>
public sealed class LastPlayed
{
    /// <summary>Seconds. Who only looks in doesn't play.</summary>
    const double Settling = 60;

    /// <summary>In UTC. Saves from before have none.</summary>
    [Ticks] public long ticks;

    [NonSerialized] double begun = -1;

    public DateTime Time => new(ticks);

    /// <summary>The game runs with these heroes.</summary>
    public void GoOn()
    {
        if (begun < 0) begun = Clock.Real;
        if (ticks == 0 && Hub.dataCreatePlayer!.lastTimeLogin is { IsNever: false } login) ticks = login.DateTime.Ticks;
        if (ticks == 0 || Clock.Real >= begun + Settling) ticks = Clock.Utc.Ticks;
    }
}
