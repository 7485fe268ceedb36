namespace Game;

/// <summary>Rolls the way it looks.</summary>
public class Rolling : Component
{
    public float speed;

    protected override void OnShown() => Get<Body>()!.Velocity = new(Object.Mirrored ? -speed : speed, 0);
}
