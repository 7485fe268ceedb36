namespace Game;

/// An on-screen stick. It comes to where the finger goes down, and leans as far as the finger is led.
public class ControlStick : Component
{
    /// Nearer to the middle it does nothing, as a share.
    const float Rest = 0.25f;

    public string control = InputHandler.Horizontal;
    /// The ring, and what moves in it.
    public SceneObject ring = null!, knob = null!;
    /// How far the knob goes from the middle, in units of the interface.
    public float reach = 60;

    Vector3 home;

    protected override void OnCreated()
    {
        home = ring.Place;
        if (Get<TapArea>() is not { } area) return;
        area.Pressed.Add(this, () => ring.Place = new(area.TouchPlace, home.Z));
        area.Dragged.Add(this, _ => Lean(area.TouchPlace - new Vector2(ring.Place.X, ring.Place.Y)));
        area.Released.Add(this, Release);
    }

    void Lean(Vector2 way)
    {
        if (way.Length() > reach) way *= reach / way.Length();
        knob.Place = new(way, knob.Place.Z);
        var share = way.X / reach;
        Controls.SetAxis(control, Math.Abs(share) < Rest ? 0 : share);
    }

    /// A finger that is still down then can't tell any more.
    protected override void OnHidden() => Release();

    void Release()
    {
        ring.Place = home;
        Lean(default);
    }
}
