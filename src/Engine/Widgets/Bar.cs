namespace Engine;

/// <summary>Shows a share of a whole, 0 to 1. It lies across its object's place, from left to right or from bottom to top.</summary>
public class Bar() : Valued<float>(0)
{
    /// <summary>Of the part that fills.</summary>
    public float Length = 100;
    public bool Upright;
    public Widget? Fill;

    // Also turns what is no number into 0: a share of nothing.
    protected override float Fit(float value) => value > 0 ? Math.Min(value, 1) : 0;

    protected override void Refresh()
    {
        if (Fill == null) return;
        // A round end never gets narrower than it is high.
        var length = Value > 0 ? Math.Max(Value * Length, Upright ? Fill.Width : Fill.Height) : 0;
        if (Upright) Fill.Height = length;
        else Fill.Width = length;
        Fill.Pivot = Upright ? new(0.5f, 0) : new(0, 0.5f);
        PutAt(Fill.Object, 0);
        Fill.Object.On = length > 0;
    }

    /// <summary>Moves a part to a place along the bar.</summary>
    protected void PutAt(SceneObject part, float place)
    {
        place -= Length / 2;
        part.Place = Upright ? part.Place with { Y = place } : part.Place with { X = place };
    }
}
