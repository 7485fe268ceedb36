namespace Game;

/// <summary>An on-screen stick. It comes to where the finger goes down, and leans as far as the finger is led.</summary>
public class ControlStick : Component
{
    /// <summary>Nearer to the middle it does nothing, as a share.</summary>
    const float Rest = 0.25f;

    public string control = InputHandler.Horizontal;
    /// <summary>The ring, and what moves in it.</summary>
    public SceneObject ring = null!, knob = null!;
    /// <summary>How far the knob goes from the middle, in units of the interface.</summary>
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

    /// <summary>While hidden it doesn't hear the finger go up.</summary>
    protected override void OnHidden() => Release();

    void Release()
    {
        ring.Place = home;
        Lean(default);
    }
}
