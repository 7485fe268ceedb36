using System.Numerics;

namespace Engine;

/// <summary>Places are three-dimensional: facing the other way is a half turn about the vertical axis.</summary>
public sealed partial class SceneObject
{
    Vector3 place, turn, scale = Vector3.One;
    Matrix4x4 toScene;
    bool stale = true;

    /// <summary>Changes whenever its place in the scene has changed since `ToScene` was last read.</summary>
    internal int Moves { get; private set; }

    public Vector3 Place
    {
        get => place;
        set { if (place != value && Finite.Accepts(this, "place", value)) { place = value; Moved(); } }
    }

    /// <summary>Degrees about the three axes, 0 to 360.</summary>
    public Vector3 Turn
    {
        get => turn;
        set
        {
            value = new(Round(value.X), Round(value.Y), Round(value.Z));
            if (turn != value && Finite.Accepts(this, "turn", value)) { turn = value; Moved(); }
        }
    }

    public Vector3 Scale
    {
        get => scale;
        set { if (scale != value && Finite.Accepts(this, "scale", value)) { scale = value; Moved(); } }
    }

    public Vector3 ScenePlace
    {
        get => ToScene.Translation;
        set => Place = Parent == null ? value : Vector3.Transform(value, Parent.FromScene);
    }

    public Vector3 SceneTurn
    {
        get => Parent == null ? turn : Angles(SceneRotation);
        set => Turn = Parent == null ? value : Angles(Quaternion.Inverse(Parent.SceneRotation) * Rotation(value));
    }

    public Vector3 SceneScale
    {
        get => Parent == null ? scale : scale * Parent.SceneScale;
        set
        {
            var above = Parent?.SceneScale ?? Vector3.One;
            Scale = new(Ratio(value.X, above.X), Ratio(value.Y, above.Y), Ratio(value.Z, above.Z));
        }
    }

    /// <summary>Leads from its own space to that of the scene.</summary>
    public ref readonly Matrix4x4 ToScene
    {
        get
        {
            if (!stale) return ref toScene;
            var own = Matrix4x4.CreateScale(scale);
            if (turn.Z != 0) own *= Matrix4x4.CreateRotationZ(turn.Z * Geometry.Degree);
            if (turn.X != 0) own *= Matrix4x4.CreateRotationX(turn.X * Geometry.Degree);
            if (turn.Y != 0) own *= HalfTurn(turn.Y);
            own.Translation = place;
            toScene = Parent == null ? own : own * Parent.ToScene;
            stale = false;
            return ref toScene;
        }
    }

    public Matrix4x4 FromScene => Matrix4x4.Invert(ToScene, out var back) ? back : Matrix4x4.Identity;

    /// <summary>True when it faces left: its own x runs against the scene's.</summary>
    public bool Mirrored => ToScene.M11 < 0;

    /// <summary>For templates.</summary>
    public SceneObject At(float x, float y, float z = 0)
    {
        Place = new(x, y, z);
        return this;
    }

    internal void Moved()
    {
        // A fresh object has fresh parents, so all that hangs below a stale one is stale already.
        if (stale) return;
        stale = true;
        Moves++;
        foreach (var child in children) child.Moved();
    }

    Quaternion SceneRotation => Parent == null ? Rotation(turn) : Parent.SceneRotation * Rotation(turn);

    // A half turn is exact, so that a fighter who turns around often never drifts in depth.
    static Matrix4x4 HalfTurn(float degrees) =>
        degrees == 180 ? Matrix4x4.CreateScale(-1, 1, -1) : Matrix4x4.CreateRotationY(degrees * Geometry.Degree);

    static Quaternion Rotation(Vector3 turn) =>
        Quaternion.CreateFromYawPitchRoll(turn.Y * Geometry.Degree, turn.X * Geometry.Degree, turn.Z * Geometry.Degree);

    static Vector3 Angles(Quaternion q)
    {
        var sin = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        var x = MathF.Asin(sin);
        var y = MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y));
        var z = MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        return new(Clean(x), Clean(y), Clean(z));
    }

    static float Clean(float radians) => Round(MathF.Round(radians / Geometry.Degree, 3));

    static float Round(float degrees)
    {
        degrees %= 360;
        return degrees < 0 ? degrees + 360 : degrees;
    }

    static float Ratio(float value, float by) => by == 0 ? value : value / by;
}
