namespace Game;

/// <summary>
/// A flash, smoke or fire that a shooting hero leaves in the world: one figure with a clip for each purpose.
/// The track of a clip decides what becomes of the object when the clip is over.
/// </summary>
public abstract class WeaponEffectController : Component
{
    protected const int Lasting = 0, Pooled = 1, Special = 2, Attached = 3;

    public SoundController? controlSound;
    public Figure skeletonAnimation = null!;

    /// <summary>Its damage boxes. The shooter switches on those that shall hurt.</summary>
    protected abstract DamageControllerBase?[] Boxes { get; }

    /// <summary>Someone was hit, or the ground.</summary>
    public abstract void PlayExplodeBullet();
    public abstract void PlayExplodeBulletLanding();

    protected override void OnStarted()
    {
        skeletonAnimation.Completed.Add(this, EndAnimation);
        skeletonAnimation.Marked.Add(this, HandleEvent);
    }

    protected override void OnShown() => DisableBoxes();

    /// <summary>All hits of the effect are the fighter's.</summary>
    public void SetController(BaseCharacterController controller)
    {
        foreach (var box in Boxes)
            if (box != null) box.characterController = controller;
    }

    protected void DisableBoxes()
    {
        foreach (var box in Boxes) Enable(box, false);
    }

    protected static void Enable(DamageControllerBase? box, bool on = true)
    {
        if (box != null) box.Object.On = on;
    }

    protected void Play(int track, string clip, bool loop = false)
    {
        skeletonAnimation.ClearAll();
        skeletonAnimation.Play(track, clip, loop);
    }

    protected virtual void EndAnimation(TrackEntry entry)
    {
        if (entry.Track == Pooled)
        {
            if (!entry.Loop) FinishedMove();
        }
        else if (entry.Track != Lasting) Log.Error("TrackEntry is not found");
    }

    protected virtual void HandleEvent(TrackEntry entry, string mark) { }

    public void PlayAudioFile(Sound? clip, bool loop)
    {
        if (loop) controlSound?.PlayAudioFile(clip, true);
        else controlSound?.PlayAudioOneShotFile(clip);
    }

    public void FinishAllSound() => controlSound?.FinishAllSound();

    public void FinishedMove() => SmartPool.Despawn(Object);
}
