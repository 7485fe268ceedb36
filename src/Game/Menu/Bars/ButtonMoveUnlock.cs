namespace Game;

/// <summary>Flies to where something new stands, and fades on the way.</summary>
public sealed class ButtonMoveUnlock : Component
{
    const float Least = 0.3f, Gone = 0.02f;

    public SceneObject target = null!;
    public Picture sprite = null!;
    public float speed = 60;

    float distanceSqr;

    protected override void OnStarted() => distanceSqr = Vector3.DistanceSquared(Object.ScenePlace, target.ScenePlace);

    protected override void OnFrame(float dt)
    {
        var rest = 5 * Vector3.DistanceSquared(Object.ScenePlace, target.ScenePlace) / distanceSqr;
        Object.ScenePlace = Vector3.Lerp(Object.ScenePlace, target.ScenePlace, Share(speed * 0.05f * dt));
        Object.Scale = Vector3.Lerp(Object.Scale, new(Least), Share(speed * 0.01f * dt / rest));
        sprite.Colour = sprite.Colour.Fade(1 - Share(speed * 0.01f * dt / (rest + 0.1f)));
        if (sprite.Colour.A < Gone) Object.Destroy();
    }

    /// <summary>At most 1. At the end of the way the part is infinite or no number at all.</summary>
    static float Share(float part) => part < 1 ? part : 1;
}
