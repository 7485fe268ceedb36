namespace Game;

/// <summary>Plays a fighter's clips, and turns what they tell into what happens in the battle.</summary>
public abstract class SkeletonController
{
    protected readonly BaseCharacterController control;
    protected readonly Figure skeletonAnimation;

    protected SkeletonController(BaseCharacterController fighter, Figure figure)
    {
        control = fighter;
        skeletonAnimation = figure;
        figure.Completed.Add(fighter, CompleteAnimation);
        figure.Ended.Add(fighter, EndAnimation);
        figure.Marked.Add(fighter, HandleEvent);
    }

    /// <summary>Nothing for a fighter without a figure.</summary>
    public static SkeletonController? GetInstance(BaseCharacterController fighter) => fighter switch
    {
        PlayerController hero => PlayerSkeletonController.GetPlayer(hero),
        EnemyController monster => EnemySkeletonController.GetEnemy(monster),
        PetController pet => PetSkeletonController.GetPet(pet),
        _ => null,
    };

    protected abstract void CompleteAnimation(TrackEntry entry);
    protected virtual void EndAnimation(TrackEntry entry) { }
    protected abstract void HandleEvent(TrackEntry entry, string mark);

    /// <summary>The name of what plays on the lowest track.</summary>
    public string GetCurrentAnimation() => skeletonAnimation.Current(Tracks.Ground).Clip;
    public bool CheckAnimation(string name) => GetCurrentAnimation() == name;

    public void ClearTrack(int track) => skeletonAnimation.Clear(track);
    public void ClearTracks() => skeletonAnimation.ClearAll();
    public void ClearAnimSkill() => ClearTrack(Tracks.Acts);

    /// <summary>Replaces what plays on the track. Sounds, blows and effects follow from the clip.</summary>
    public void SetAnimation(int track, string name, bool loop) => skeletonAnimation.Play(track, name, loop);

    public void AddAnimation(int track, string name, bool loop, float delay = 0) => skeletonAnimation.Queue(track, name, loop, delay);

    /// <summary>Neither standing nor running ever starts anew by itself.</summary>
    public virtual void Idle()
    {
        if (!IsAnimIdle()) SetAnimIdle();
    }

    public virtual void Run()
    {
        if (!IsAnimRun()) SetAnimRun();
    }

    /// <summary>How it stands and runs now.</summary>
    protected virtual string IdleClip => control.a_idle;
    protected virtual string RunClip => control.a_run;

    public void SetAnimIdle() => Go(TypeMove.Idle, IdleClip);
    public void SetAnimRun() => Go(TypeMove.Run, RunClip);
    public bool IsAnimIdle() => CheckAnimation(IdleClip);
    public bool IsAnimRun() => CheckAnimation(RunClip);

    void Go(TypeMove way, string clip)
    {
        control.typeMoveChar = way;
        SetAnimation(Tracks.Ground, clip, true);
    }
}
