namespace Content;

/// <summary>Lets a backdrop pass by itself.</summary>
public class Drift : Component
{
    /// <summary>In widths of the picture a second.</summary>
    public float Pace;

    protected override void OnFrame(float dt) => Get<Backdrop>()!.Offset.X += Pace * dt;
}
