using System.Numerics;

namespace Engine;

/// <summary>A bar that the player sets with a finger.</summary>
public class Slider : Bar
{
    /// <summary>Moves along with the value.</summary>
    public Widget? Knob;

    /// <summary>How far a key moves it.</summary>
    public float KeyStep = 0.05f;

    /// <summary>The player lets go of it, or has moved it by a key.</summary>
    public readonly Notice Settled = new();

    TapArea? area;

    protected internal override void OnCreated()
    {
        base.OnCreated();
        area = Get<TapArea>();
        area?.Pressed.Add(this, Follow);
        area?.Dragged.Add(this, _ => Follow());
        area?.Released.Add(this, Settled.Send);
    }

    /// <summary>A key moves it so many steps.</summary>
    internal void Step(float steps)
    {
        Value += steps * KeyStep;
        Settled.Send();
    }

    void Follow()
    {
        if (!On) return;
        var place = area!.TouchPlace;
        Value = ValueAt((Upright ? place.Y : place.X) + Length / 2);
    }

    /// <summary>The value that a finger at this place along the bar means.</summary>
    protected virtual float ValueAt(float place) => place / Length;

    protected override void Refresh()
    {
        base.Refresh();
        if (Knob != null) PutAt(Knob.Object, Value * Length);
    }
}
