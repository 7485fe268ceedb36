namespace Game;

/// <summary>At a mark of a clip, an object is brought to where a bone has come. Nothing uses it yet.</summary>
public class SavePosSkeleton : Component
{
    public Figure? skeletonAnimation;
    /// <summary>What moves, and what follows the bone.</summary>
    public SceneObject _transform = null!, bone = null!;
    public string e_SavePos = "";
    public readonly Notice finisSetPos = new();

    Subscription? listening;
    Vector3 savePos;
    bool isSavePos;

    protected override void OnShown() => listening = skeletonAnimation?.Marked.Add(HandleEvent);
    protected override void OnHidden() => listening?.Dispose();

    void HandleEvent(TrackEntry entry, string mark)
    {
        if (mark != e_SavePos) return;
        savePos = bone.ScenePlace;
        isSavePos = true;
        Run(Place());
    }

    /// <summary>Once more, if the next clip has thrown it back.</summary>
    public void OnSetAnim()
    {
        if (!isSavePos) return;
        isSavePos = false;
        Run(Place());
    }

    IEnumerator<Wait> Place()
    {
        yield return Wait.FrameEnd;
        _transform.ScenePlace = savePos;
        finisSetPos.Send();
    }
}
