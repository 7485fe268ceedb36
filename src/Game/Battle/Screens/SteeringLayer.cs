namespace Game;

/// <summary>While it is off, no key, stick or finger reaches the hero.</summary>
public class SteeringLayer : Component
{
    protected override void OnShown() => Controls.Locked = false;
    protected override void OnHidden() => Controls.Locked = true;
    protected override void OnDestroyed() => Controls.Locked = false;
}
