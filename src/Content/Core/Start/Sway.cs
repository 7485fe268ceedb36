namespace Content;

/// <summary>Moves its object gently to and fro, and lets it grow and shrink.</summary>
public class Sway : Component
{
    public Vector2 Reach;
    public float Growth, Seconds = 4;

    Vector3 place, scale;
    float time;

    protected override void OnStarted() => (place, scale) = (Object.Place, Object.Scale);

    protected override void OnFrame(float dt)
    {
        time += dt;
        var swing = MathF.Sin(time * MathF.Tau / Seconds);
        Object.Place = place + new Vector3(Reach * swing, 0);
        Object.Scale = scale * (1 + Growth * swing);
    }
}
