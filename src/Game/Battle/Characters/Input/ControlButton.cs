namespace Game;

/// <summary>An on-screen button that works a control as a key does.</summary>
public class ControlButton : Component
{
    public string control = "";

    protected override void OnCreated()
    {
        if (Get<TapArea>() is not { } area) return;
        area.Pressed.Add(this, () => Controls.Press(control));
        area.Released.Add(this, Release);
    }

    /// <summary>While hidden it doesn't hear the finger go up.</summary>
    protected override void OnHidden() => Release();

    void Release() => Controls.Release(control);
}
