using System.Numerics;

namespace Engine;

public abstract partial class Glide
{
    /// <summary>To a place under its parent.</summary>
    public static Glide Move(SceneObject target, Vector3 to, float seconds) =>
        new PropertyGlide(target, null, seconds, to.AsVector4(), () => target.Place.AsVector4(), v => target.Place = v.AsVector3());

    public static Glide Scale(SceneObject target, Vector3 to, float seconds) =>
        new PropertyGlide(target, null, seconds, to.AsVector4(), () => target.Scale.AsVector4(), v => target.Scale = v.AsVector3());

    public static Glide Scale(SceneObject target, float to, float seconds) => Scale(target, new Vector3(to), seconds);

    public static Glide Fade(Drawable target, float to, float seconds) =>
        new PropertyGlide(target.Object, target, seconds, new(to), () => new(target.Alpha), v => target.Alpha = v.X);

    /// <summary>Any number; it ends with its owner.</summary>
    public static Glide Value(Component owner, float from, float to, float seconds, Action<float> set) =>
        new PropertyGlide(owner.Object, owner, seconds, new(to), () => new(from), v => set(v.X));

    /// <summary>Swings the size by so much and back. Punches add up, so a second one during the first does no harm.</summary>
    public static Glide Punch(SceneObject target, float strength, float seconds)
    {
        var last = 1f;
        return new PropertyGlide(target, null, seconds, new(strength), () => default, v =>
        {
            var size = Math.Max(1 + v.X, 0.05f);
            target.Scale *= size / last;
            last = size;
        }).Ease(Curve.Swing);
    }

    /// <summary>Smoothly through places under its parent, from the first to the last, at an even speed; its x axis points ahead.</summary>
    public static Glide Path(SceneObject target, ReadOnlySpan<Vector3> points, float seconds)
    {
        var path = new SmoothPath(points);
        return new PropertyGlide(target, null, seconds, Vector4.One, () => default, v =>
        {
            (target.Place, var ahead) = path.At(v.X);
            target.Turn = new(0, 0, MathF.Atan2(ahead.Y, ahead.X) / Geometry.Degree);
        });
    }

    /// <summary>One after another.</summary>
    public static Glide Row(params ReadOnlySpan<Glide> parts) => new GlideGroup(parts, inRow: true);

    /// <summary>All at once; done with the longest.</summary>
    public static Glide Together(params ReadOnlySpan<Glide> parts) => new GlideGroup(parts, inRow: false);

    /// <summary>Ends all that move an object, where they are. No callback runs.</summary>
    public static void Stop(SceneObject target) => Application.State<Glides>().Stop(target, below: false);
}
