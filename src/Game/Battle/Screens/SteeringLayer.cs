namespace Game;

/// <summary>While it is off, no key, stick or finger reaches the hero.</summary>
public class SteeringLayer : Component
{
    /// <summary>Whoever has held a way since the fight was loading, or through a pause, goes there.</summary>
    protected override void OnShown()
    {
        Controls.Locked = false;
        Controls.GoOn(InputHandler.Horizontal);
    }

    protected override void OnHidden() => Controls.Locked = true;
    protected override void OnDestroyed() => Controls.Locked = false;
}
