namespace Engine;

/// <summary>Tracks: what plays, and what is told of it.</summary>
public sealed partial class Figure
{
    /// <summary>In rising order of their numbers: later ones lie over earlier ones.</summary>
    readonly List<Track> tracks = [];
    List<Playing>? spare;

    /// <summary>An entry starts, inside that call.</summary>
    public readonly Notice<TrackEntry> Began = new();
    /// <summary>A named mark is passed: the entry and the mark's name.</summary>
    public readonly Notice<TrackEntry, string> Marked = new();
    /// <summary>A clip reaches its end, in every pass of a loop.</summary>
    public readonly Notice<TrackEntry> Completed = new();
    /// <summary>An entry is cleared or replaced, inside that call; the track already holds its new state.</summary>
    public readonly Notice<TrackEntry> Ended = new();

    /// <summary>Replaces what runs on the track.</summary>
    public TrackEntry Play(int track, string clip, bool loop = false)
    {
        var on = TrackOf(track);
        on.Queue.Clear();
        return Start(on, Next(on, clip, loop));
    }

    /// <summary>Plays it `delay` seconds after all that the track plays or has queued; at once when that is over.</summary>
    public TrackEntry Queue(int track, string clip, bool loop = false, float delay = 0)
    {
        var on = TrackOf(track);
        var next = Next(on, clip, loop, delay);
        if (!on.Plays || on.Now.Finished && on.Queue.Count == 0) return Start(on, next);
        on.Queue.Add(next);
        return next.Entry;
    }

    /// <summary>Empties the track; lower ones show again.</summary>
    public void Clear(int track) => Empty(TrackOf(track));

    /// <summary>The same, but only while the track still holds this entry: one whose follower is due has given way.</summary>
    public void Clear(TrackEntry entry)
    {
        var on = TrackOf(entry.Track);
        var givesWay = on.Now.Finished && on.Now.Due <= on.Now.Time + Clock.Slack;
        if (on.Now.Entry == entry && !givesWay) Empty(on);
    }

    public void ClearAll()
    {
        // A listener may clear all again, so the list serves one call at a time.
        var ended = spare ?? [];
        spare = null;
        foreach (var on in tracks)
        {
            ended.Add(on.Now);
            on.Empty();
        }
        BeginBlend();
        foreach (var one in ended) End(one);
        ended.Clear();
        spare = ended;
    }

    /// <summary>What the track plays; an entry with an empty name when it is clear.</summary>
    public TrackEntry Current(int track) => TrackOf(track).Now.Entry;

    /// <summary>0 when there is no such clip.</summary>
    public float Length(string clip) => ClipSet?.Find(clip)?.Length ?? 0;

    public bool Has(string clip) => ClipSet?.Find(clip) != null;

    /// <summary>Whether the clip passes such a mark; without one, whether any clip does.</summary>
    public bool HasMark(string mark, string clip = "") =>
        ClipSet?.Clips.Any(known => (clip == "" || known.Name == clip) && known.Marks.Any(one => one.Name == mark)) ?? false;

    Playing Next(Track on, string name, bool loop, float delay = 0)
    {
        var clip = ClipSet?.Find(name);
        if (clip == null) Log.Warning($"{Object} has no clip \"{name}\".");
        return on.Next(name, clip, loop, delay);
    }

    /// <summary>Something plays over the lowest track.</summary>
    bool Acts
    {
        get
        {
            foreach (var on in tracks)
                if (on is { Number: > 0, Plays: true }) return true;
            return false;
        }
    }

    Track TrackOf(int number)
    {
        var at = 0;
        for (; at < tracks.Count && tracks[at].Number <= number; at++)
            if (tracks[at].Number == number) return tracks[at];
        var made = new Track(number);
        tracks.Insert(at, made);
        return made;
    }

    void Empty(Track on)
    {
        if (!on.Plays) return;
        var old = on.Now;
        on.Empty();
        BeginBlend();
        End(old);
    }

    TrackEntry Start(Track on, in Playing next)
    {
        var old = on.Now;
        on.Now = next;
        // A figure that appears in the middle of a frame is drawn before its first move.
        if (moment.Count == 0) Pose();
        BeginBlend();
        End(old);
        // A listener may have replaced the new entry already.
        if (on.Now.Entry == next.Entry) Begin(ref on.Now);
        return next.Entry;
    }

    void Begin(ref Playing now)
    {
        if (now.HasBegun) return;
        now.HasBegun = true;
        Began.Send(now.Entry);
    }

    /// <summary>It is off its track by now.</summary>
    void End(Playing old)
    {
        if (!old.Entry.Plays) return;
        Begin(ref old);
        Ended.Send(old.Entry);
    }

    void MoveTracks(double time)
    {
        foreach (var on in tracks)
        {
            if (!on.Plays) continue;
            ref var now = ref on.Now;
            now.Time += time * Math.Abs(now.Pace);
            // An entry without a clip ends a frame after its start, when its listeners are ready.
            now.Moved |= now.Source != null || now.Born < Clock.Frame;
        }
    }

    /// <summary>Tells what was passed since the last time. Handlers may change any track meanwhile.</summary>
    void TellTracks()
    {
        for (var i = 0; i < tracks.Count; i++)
        {
            var on = tracks[i];
            while (on.Now.Moved && TellNext(on)) ;
        }
    }

    /// <summary>Tells the next thing that happened on the track; false when it is still to come.</summary>
    bool TellNext(Track on)
    {
        ref var now = ref on.Now;
        var time = now.Time + Clock.Slack;
        var passed = (double)now.Passes * now.Length;
        var end = now.Finished ? double.PositiveInfinity : passed + now.Length;
        var marks = now.Finished ? null : now.Source?.Marks;
        var mark = marks != null && now.Marks < marks.Count ? passed + marks[now.Marks].Time : double.PositiveInfinity;

        if (now.Due <= time && now.Due <= mark && now.Due <= end) Change(on, now.Time - now.Due);
        else if (mark <= time) Marked.Send(now.Entry, marks![now.Marks++].Name);
        else if (end <= time) Complete(on, end);
        else return false;
        return true;
    }

    void Complete(Track on, double end)
    {
        ref var now = ref on.Now;
        now.Passes++;
        now.Marks = 0;
        now.Finished = !now.Entry.Loop || now.Length <= 0;
        if (on.Queue.Count > 0 && double.IsInfinity(now.Due)) now.Due = end + on.Queue[0].Delay;
        Completed.Send(now.Entry);
    }

    /// <summary>The next clip begins where it was due, so that chains keep their time.</summary>
    void Change(Track on, double late)
    {
        var next = on.Queue[0];
        on.Queue.RemoveAt(0);
        next.Time = late;
        next.Moved = true;
        Start(on, next);
    }
}
