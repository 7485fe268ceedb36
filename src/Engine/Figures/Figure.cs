namespace Engine;

/// <summary>
/// A drawing that is moved by bones and clips. Its clips are clocks of the game: attacks, shots and deaths wait
/// for what they tell, drawn or not.
/// </summary>
public sealed partial class Figure : Drawable
{
    [Stored] string art = "", clips = "";
    Rig? rig;
    ClipSet? clipSet;

    /// <summary>The drawing, such as "Figures/hero0".</summary>
    public string Art
    {
        get => art;
        set
        {
            art = value;
            rig = null;
            clipSet = null;
            Refit();
        }
    }

    /// <summary>The clip set; unless named, the one that is called like the drawing, or else that of its body kind.</summary>
    public string Clips
    {
        get => clips;
        set => (clips, clipSet, loose) = (value, null, null);
    }

    /// <summary>Its own clip, which runs on track 0 from creation on.</summary>
    public string Clip = "";
    public bool Loop;

    /// <summary>Own speed; 2 plays twice as fast.</summary>
    public float Speed = 1;

    /// <summary>Unless said, it moves in real time in the interface and in game time in the world.</summary>
    public bool? RealTime;

    public Rig? Rig => rig ??= art == "" ? null : Assets.Get<Rig>(art);

    /// <summary>All that it can play.</summary>
    public ClipSet? ClipSet =>
        clipSet ??= clips != "" ? SetOf(clips)
        : Rig is { } rig ? SetOf(rig.Name[(rig.Name.LastIndexOf('/') + 1)..]) ?? SetOf(rig.Body) : null;

    static ClipSet? SetOf(string name) => Assets.Get<ClipSet>("Clips/" + name);

    protected internal override void OnCreated() => PlayOwnClip();

    // Pinned objects follow whatever has moved the figure itself.
    [Order(1)]
    protected internal override void OnMove()
    {
        var time = Pace.Step(Object, RealTime);
        MoveBy(time * Speed);
        MoveHold(time);
        MoveSlide(time);
        Pose();
        if (time > 0) SwingLoose(time);
    }

    protected internal override void OnMoved() => TellTracks();

    protected internal override void OnHidden()
    {
        ForgetShown();
        Ghost.Clear();
    }

    /// <summary>A step by hand, with all that it brings.</summary>
    public void Advance(float dt)
    {
        MoveBy(dt * Speed);
        Pose();
        TellTracks();
    }

    /// <summary>All anew: drawn pose, empty tracks, its own clip. Listeners stay.</summary>
    public void Restart()
    {
        ClearAll();
        ToSetup();
        PlayOwnClip();
    }

    void PlayOwnClip()
    {
        if (Clip != "") Play(0, Clip, Loop);
    }

    void MoveBy(float time)
    {
        if (time <= 0) return;
        MoveTracks(time);
        MoveBlend(time);
        Ghost.Move(time, Object, bones);
    }
}
