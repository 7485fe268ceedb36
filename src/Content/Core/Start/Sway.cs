namespace Content;

/// <summary>Moves its object gently to and fro, and lets it grow and shrink.</summary>
public class Sway : Component
{
    public Vector2 Reach;
    public float Growth, Seconds = 4;

    /// <summary>The angle in degrees, and the point around which it swings: so far above its place, or below it with `Hook` under 0.</summary>
    public float Lean, Hook;

    /// <summary>Seconds that it has swung already, so that neighbours don't swing together.</summary>
    public float Ahead;

    Vector3 place, scale, turn;
    float time;

    protected override void OnStarted() => (place, scale, turn, time) = (Object.Place, Object.Scale, Object.Turn, Ahead);

    protected override void OnFrame(float dt)
    {
        time += dt;
        var swing = MathF.Sin(time * MathF.Tau / Seconds);
        var (sin, cos) = MathF.SinCos(Lean * swing * MathF.PI / 180);
        Object.Place = place + new Vector3(Reach * swing, 0) + new Vector3(Hook * sin, Hook * (1 - cos), 0);
        Object.Scale = scale * (1 + Growth * swing);
        Object.Turn = turn with { Z = turn.Z + Lean * swing };
    }
}
