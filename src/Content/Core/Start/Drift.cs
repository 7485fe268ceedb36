namespace Content;

/// Lets a backdrop pass by itself.
public class Drift : Component
{
    /// In widths of the picture a second.
    public float Pace;

    protected override void OnFrame(float dt) => Get<Backdrop>()!.Offset.X += Pace * dt;
}
