namespace Game;

/// <summary>Lies on the ground below whoever casts it, and shrinks as that one rises.</summary>
public class GroundShadow : Component
{
    const float Faintest = 0.4f, Highest = 3;

    public SceneObject caster = null!;

    float ground;

    protected override void OnStarted() => ground = ManagerMapBase.IsNull ? Object.ScenePlace.Y : ManagerMapBase.Instance.groundY;

    protected override void OnFrameLate(float dt)
    {
        var above = caster.ScenePlace;
        Object.ScenePlace = above with { Y = ground };
        Object.Scale = new(1 - (1 - Faintest) * Math.Clamp((above.Y - ground) / Highest, 0, 1));
    }
}
