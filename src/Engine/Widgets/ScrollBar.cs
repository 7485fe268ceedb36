namespace Engine;

/// <summary>Tells how far a list is scrolled: 0 is its start, at the top or on the left.</summary>
public class ScrollBar : Slider
{
    const float ShortestKnob = 24;

    [Stored] float share = 1;

    /// <summary>The part of the list that is in view; its knob is as long.</summary>
    public float Share
    {
        get => share;
        set
        {
            var fitting = Fit(value);
            if (share == fitting) return;
            share = fitting;
            Refresh();
        }
    }

    float KnobLength => Math.Clamp(share * Length, Math.Min(ShortestKnob, Length), Length);

    protected override float ValueAt(float place)
    {
        var way = Length - KnobLength;
        if (way <= 0) return Value;
        var value = (place - KnobLength / 2) / way;
        return Upright ? 1 - value : value;
    }

    protected override void Refresh()
    {
        if (Knob == null) return;
        if (Upright) Knob.Height = KnobLength;
        else Knob.Width = KnobLength;
        var value = Upright ? 1 - Value : Value;
        PutAt(Knob.Object, KnobLength / 2 + value * (Length - KnobLength));
        Knob.Object.On = share < 1;
    }
}
