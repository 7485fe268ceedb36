namespace Game;

/// <summary>Sends one thing across its place again and again, while a hero who fights is near.</summary>
public class Recurring : Component
{
    const float OutOfView = 0.7f;

    public SceneObject what = null!;
    public float every, near;

    /// <summary>How far from its place it begins, in turn. What comes from the right looks to the left.</summary>
    public List<float> from = [];

    int turn;

    protected override void OnStarted() => Every(every, every, Send);

    void Send()
    {
        var place = Object.ScenePlace;
        if (ManagerModeBase.Instance.mController is not { isControl: true, isDead: false } hero || MathF.Abs(hero.positionX - place.X) > near) return;
        var side = from[turn++ % from.Count];
        var view = ManagerStateCamera.Instance;
        // Who stands at a gate would have it at his feet at once.
        place.X = side > 0 ? Math.Max(place.X + side, view.RightOfView + OutOfView) : Math.Min(place.X + side, view.LeftOfView - OutOfView);
        SmartPool.Spawn(what, place, new(0, side > 0 ? 180 : 0, 0));
    }
}
