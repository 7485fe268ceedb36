namespace Game;

/// <summary>A small companion. It floats after its owner, and in battles it fetches what falls.</summary>
public sealed partial class PetSupportController : Component
{
    /// <summary>The share of its way that it makes in a frame, and how near it is when it stops flying.</summary>
    const float Pace = 0.02f, Near = 2;
    const float FramesASecond = 60;

    public int id;
    public SceneObject? owner;
    /// <summary>Its place, seen from the owner.</summary>
    public Vector3 offSet;

    /// <summary>Its clips. One with a clip for flying to the left never turns around.</summary>
    public string idleAnimName = "idle", flyAnimName = "fly", fly2AnimName = "", claimAnimName = "claim";
    public Figure skeletonAnimation = null!;

    /// <summary>It goes on while it swallows.</summary>
    public bool moveWhenClaim = true;

    public void SetOwner(SceneObject heroObj) => owner = heroObj;
    public void SetOffset(float x, float y, float z) => offSet = new(x, y, z);

    protected override void OnShown()
    {
        Run(ClaimItems());
        Play(idleAnimName);
    }

    protected override void OnFrame(float dt)
    {
        if (dt > 0) FollowOwner(dt);
    }

    void FollowOwner(float dt)
    {
        if (owner == null) return;
        if (!owner.IsAlive())
        {
            SmartPool.Despawn(Object);
            return;
        }
        if (isClaiming && !moveWhenClaim) return;
        var way = owner.ScenePlace + offSet - Object.ScenePlace;
        if (!isClaiming) Face(way);
        Object.ScenePlace += way * (1 - MathF.Pow(1 - Pace, dt * FramesASecond));
    }

    void Face(Vector3 way)
    {
        var (left, flies2) = (way.X < 0, skeletonAnimation.Has(fly2AnimName));
        Object.Turn = left && !flies2 ? UtilityGame.flipCharacter : default;
        if (way.Length() < Near && skeletonAnimation.Has(idleAnimName)) Play(idleAnimName);
        else Play(left && flies2 ? fly2AnimName : flyAnimName);
    }

    void Play(string clip)
    {
        if (skeletonAnimation.Current(0).Clip != clip) skeletonAnimation.Play(0, clip, loop: true);
    }
}
