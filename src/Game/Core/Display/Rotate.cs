namespace Game;

/// <summary>Spins its object about the vertical axis. Nothing uses it yet.</summary>
public sealed class Rotate : Component
{
    const float DegreesPerSecond = 100;

    Vector3 angle;

    protected override void OnStarted() => angle = Object.Turn;

    protected override void OnFrame(float dt)
    {
        angle.Y += DegreesPerSecond * dt;
        Object.Turn = angle;
    }
}
