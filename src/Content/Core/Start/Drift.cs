namespace Content;

/// <summary>Moves a backdrop all the time.</summary>
public class Drift : Component
{
    /// <summary>Widths of the picture in a second.</summary>
    public float Pace;

    protected override void OnFrame(float dt) => Get<Backdrop>()!.Offset.X += Pace * dt;
}
