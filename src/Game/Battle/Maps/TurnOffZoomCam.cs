namespace Game;

/// <summary>Takes what a view was enlarged with away, some time after the fight has begun.</summary>
public sealed class TurnOffZoomCam : Component
{
    public float time = 1;

    protected override void OnStarted() => After(time, () => Object.On = false);
}
