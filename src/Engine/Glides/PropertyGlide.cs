/*
 * Carries a value from what `read` returns when the glide begins to a fixed end: `Show` in the
 * base class calls `Begin` once per run, then `Apply` for each new time.
 */
using System.Numerics;

namespace Engine;

/// <summary>Starts from the value that it finds when its time comes.</summary>
sealed class PropertyGlide(
    SceneObject target, Component? component, float seconds, Vector4 to, Func<Vector4> read, Action<Vector4> write)
    : Glide(target, seconds)
{
    Curve course = Curve.Out;
    Vector4 from;

    public override Glide Ease(Curve curve)
    {
        course = curve;
        return this;
    }

    internal override bool IsLost => base.IsLost || component is { Gone: true };

    private protected override void Begin() => from = read();

    /// <summary>
    /// A glide of no length takes the course at 1, which avoids dividing by zero.
    /// </summary>
    private protected override void Apply(double time) =>
        write(Vector4.Lerp(from, to, course.At(Seconds > 0 ? (float)(time / Seconds) : 1)));
}
