namespace Game;

/// <summary>The effects of one clip.</summary>
public sealed class EffectData
{
    public string animName = "";
    public List<FrameData> frames = [];
}

/// <summary>One effect of a clip.</summary>
public sealed class FrameData
{
    /// <summary>The mark of the clip at which it appears.</summary>
    public string mark = "";
    /// <summary>Without a mark: frames after the entry before it, 30 a second.</summary>
    public int frame;
    public SceneObject? vfx;
    /// <summary>Where it appears, and what it then hangs on.</summary>
    public SceneObject parent = null!;
    /// <summary>Ends by itself. Others last as long as their clip plays.</summary>
    public bool isAuto;
    /// <summary>A mark at which what lasts ends before its clip.</summary>
    public string until = "";
    /// <summary>One copy is made in advance.</summary>
    public bool isPreloader;
    /// <summary>Stays where it appeared.</summary>
    public bool isNoFollow;
}

/// <summary>Shows effects along with the clips of a figure, on its own object or below.</summary>
public class PlayEffectByFrame : Component
{
    const float FramesASecond = 30;

    /// <summary>The pace of its clips counts.</summary>
    public BaseCharacterController? playerController;
    public List<EffectData> effects = [];

    /// <summary>What lasts, and the clip that it belongs to.</summary>
    readonly List<(TrackEntry Clip, FrameData Entry, SceneObject Effect)> playingEffects = [];
    Figure? figure;

    protected override void OnCreated()
    {
        figure = Object.Below<Figure>(hidden: true);
        figure?.Began.Add(this, Begin);
        figure?.Marked.Add(this, ShowAtMark);
        figure?.Ended.Add(this, TakeBack);
    }

    protected override void OnStarted()
    {
        foreach (var clip in effects)
            foreach (var entry in clip.frames)
                if (entry is { isPreloader: true, vfx: { } vfx }) SmartPool.Preload(vfx, 1);
    }

    protected override void OnHidden() => Stop();

    /// <summary>Walking and standing monsters, whose clips loop, show no effects.</summary>
    void Begin(TrackEntry playing)
    {
        if (playing.Loop && playerController is { typePlayer: TypeCharacter.Enemy }) return;
        foreach (var clip in effects)
            if (clip.animName != playing.Clip) continue;
            else if (clip.frames.Exists(static entry => entry.frame > 0)) Run(Play(playing, clip));
            else
                foreach (var entry in clip.frames)
                    if (entry.mark == "") Show(entry, playing);
    }

    IEnumerator<Wait> Play(TrackEntry playing, EffectData clip)
    {
        foreach (var entry in clip.frames)
        {
            if (entry.mark != "") continue;
            if (entry.frame > 0) yield return Wait.Seconds(entry.frame / FramesASecond / Pace);
            if (figure!.Current(playing.Track) != playing) yield break;
            Show(entry, playing);
        }
    }

    float Pace => playerController?.SpeedAnim.GetSpeed() is > 0 and var speed ? speed : 1;

    void ShowAtMark(TrackEntry playing, string mark)
    {
        for (var i = playingEffects.Count - 1; i >= 0; i--)
            if (playingEffects[i].Clip == playing && playingEffects[i].Entry.until == mark) TakeBack(i);
        foreach (var clip in effects)
            if (clip.animName == playing.Clip)
                foreach (var entry in clip.frames)
                    if (entry.mark == mark) Show(entry, playing);
    }

    void Show(FrameData entry, TrackEntry playing)
    {
        if (entry.vfx is not { } template) return;
        // A loop passes its marks again and again.
        if (!entry.isAuto && Lasts(playing, template)) return;
        var effect = SmartPool.Spawn(template, entry.parent.ScenePlace, entry.parent.SceneTurn);
        if (!entry.isNoFollow) effect.MoveTo(entry.parent);
        effect.Scale = entry.parent.Scale;
        if (!entry.isAuto) playingEffects.Add((playing, entry, effect));
    }

    bool Lasts(TrackEntry playing, SceneObject template)
    {
        foreach (var on in playingEffects)
            if (on.Clip == playing && on.Entry.vfx == template) return true;
        return false;
    }

    void TakeBack(TrackEntry ended)
    {
        for (var i = playingEffects.Count - 1; i >= 0; i--)
            if (playingEffects[i].Clip == ended) TakeBack(i);
    }

    /// <summary>Plays a clip once, over whatever he does. False if he has none of that name.</summary>
    public bool PreviewAnimation(string clip)
    {
        if (figure is not { } body || !body.Has(clip)) return false;
        body.Play(Tracks.Pain, clip, loop: false);
        return true;
    }

    /// <summary>Takes back what would not end by itself.</summary>
    public void Stop()
    {
        for (var i = playingEffects.Count - 1; i >= 0; i--) TakeBack(i);
    }

    void TakeBack(int index)
    {
        var effect = playingEffects[index].Effect;
        playingEffects.RemoveAt(index);
        if (effect.IsAlive()) SmartPool.Despawn(effect);
    }
}
