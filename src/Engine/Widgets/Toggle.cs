namespace Engine;

/// <summary>A switch that a tap turns over.</summary>
public class Toggle() : Valued<bool>(false)
{
    /// <summary>What is shown while it is on, and while it is off.</summary>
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
