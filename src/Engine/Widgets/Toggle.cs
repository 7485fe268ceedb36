namespace Engine;

/// A switch that a tap turns over.
public class Toggle() : Valued<bool>(false)
{
    /// What is shown while it is on, and while it is off.
    public SceneObject? OnLook, OffLook;

    protected internal override void OnCreated()
    {
        base.OnCreated();
        Get<TapArea>()?.Tapped.Add(this, Flip);
    }

    public void Flip()
    {
        if (On) Value = !Value;
    }

    protected override void Refresh()
    {
        if (OnLook != null) OnLook.On = Value;
        if (OffLook != null) OffLook.On = !Value;
    }
}
