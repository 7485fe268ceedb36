namespace Game;

/// The effects of one clip.
public sealed class EffectData
{
    public string animName = "";
    public List<FrameData> frames = [];
}

/// One effect of a clip.
public sealed class FrameData
{
    /// Frames after the entry before it, 30 a second.
    public int frame;
    public SceneObject? vfx;
    /// Where it appears, and what it then hangs on.
    public SceneObject parent = null!;
    /// Ends by itself, and isn't taken away with its clip.
    public bool isAuto;
    /// One is made ahead.
    public bool isPreloader;
    /// Stays where it appeared.
    public bool isNoFollow;
}

/// Shows effects along with a fighter's clips.
public class PlayEffectByFrame : Component
{
    const float FramesASecond = 30;

    /// The pace of its clips counts.
    public BaseCharacterController? playerController;
    public List<EffectData> effects = [];

    /// The clip whose effects run.
    public string previewAnimation { get; private set; } = "";

    readonly List<SceneObject> playingEffects = [];
    Routine? playing;

    protected override void OnStarted()
    {
        foreach (var clip in effects)
            foreach (var entry in clip.frames)
                if (entry is { isPreloader: true, vfx: { } vfx }) SmartPool.Preload(vfx, 1);
    }

    public void PlayAnimationEffectByName(string animName)
    {
        if (GoesOn(previewAnimation, animName)) return;
        playing?.Stop();
        Stop();
        previewAnimation = animName;
        playing = Run(Play(animName));
    }

    /// Rolls and whirls leave their effects to the clip that ends them.
    static bool GoesOn(string before, string next) => (before, next) is
        ("jump_middle_roll", "run") or ("skill_rolling_middle", "jump_to_landing" or "jump_land") or ("skill_tornado", "jump_landing" or "jump_land" or "idle");

    IEnumerator<Wait> Play(string animName)
    {
        foreach (var clip in effects)
            foreach (var entry in clip.frames)
            {
                if (clip.animName != animName || entry.vfx == null) continue;
                if (entry.frame > 0) yield return Wait.Seconds(entry.frame / FramesASecond / Pace);
                Show(entry);
            }
    }

    float Pace => playerController?.SpeedAnim.GetSpeed() is > 0 and var speed ? speed : 1;

    void Show(FrameData entry)
    {
        var effect = SmartPool.Spawn(entry.vfx!, entry.parent.ScenePlace, entry.parent.SceneTurn);
        if (!entry.isNoFollow) effect.MoveTo(entry.parent);
        effect.Scale = entry.parent.Scale;
        if (!entry.isAuto) playingEffects.Add(effect);
    }

    /// Takes back what would not end by itself.
    public void Stop()
    {
        foreach (var effect in playingEffects)
            if (effect.IsAlive()) SmartPool.Despawn(effect);
        playingEffects.Clear();
    }
}
