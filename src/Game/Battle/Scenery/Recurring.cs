namespace Game;

/// <summary>Sends one thing across its place again and again, while a hero who fights is near.</summary>
public class Recurring : Component
{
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
        SmartPool.Spawn(what, place with { X = place.X + side }, new(0, side > 0 ? 180 : 0, 0));
    }
}
